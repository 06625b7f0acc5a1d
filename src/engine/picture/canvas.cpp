#include "engine/picture/canvas.hpp"
struct Canvas::Cache {};
Canvas::Canvas(SDL_Renderer* renderer) : renderer_(renderer) {}
Canvas::~Canvas() = default;
void Canvas::Box(const Spot&, Vec2, const BoxLook&) {}
void Canvas::Sprite(const Spot&, Vec2, std::string_view, Colour, float, Fill) {}
void Canvas::Text(const Spot&, std::string_view, const TextLook&) {}
void Canvas::Clip(const Spot&, Vec2) {}
void Canvas::Unclip() {}
