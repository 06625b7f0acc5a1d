#pragma once

typedef struct _TTF_Font TTF_Font;

// The font of all texts, which has the letters of every language of the game. Its size is in
// pixels. A system without it is a Failure.
TTF_Font* FontAt(bool bold, int pixels);

// Each of these languages writes some Han letters in its own way. Texts drawn from now on follow
// this one.
enum class Letters { Japanese, Korean, Chinese };
void SetLetters(Letters letters);
