/*
 * GLSL sources as strings, in pairs of a corner and a pixel shader, for things, the sky and the
 * lake. Light, haze and the water's slopes are worked out per corner; the pixel shaders put the
 * results together. Things and the lake take their haze from AirTo, whose rgb is already
 * multiplied by its share, so it is used as colour * a + rgb. In the Picture block twelve vec4
 * follow the matrix, which makes 64 + 12 * 16 = 256 bytes under std140, and the buffer behind it
 * has to keep that order.
 */
#pragma once

// What the graphics card works out. Colours are red, green and blue from 0 to 1, places metres in
// the world, and whatever is "flat" comes from a triangle's last corner.
namespace shaders {

// Stands before all others.
inline constexpr const char* shared = R"(
layout(std140) uniform Picture {
  mat4 clip;     // from the world to the picture
  vec4 eye;      // with 1; or with 0, the way back to it, where all look in one direction
  vec4 light;    // the direction in which it shines; half the pixels that thin things keep
  vec4 bright;   // its colour
  vec4 shade;
  vec4 zenith;
  vec4 horizon;
  vec4 glow;     // around the sun
  vec4 sun;
  vec4 moon;
  vec4 water;
  vec4 air;      // haze for each metre, mist, the water's level, how bright the stars are
  vec4 size;     // half the picture's, in pixels; the waves' height, and their time in seconds
};

vec3 SkyTo(vec3 direction) {
  float height = max(direction.y, 0.0);
  vec3 colour = mix(horizon.rgb, zenith.rgb, 1.0 - exp(-3.2 * height));
  float near = max(dot(direction, sun.xyz), 0.0);
  near *= near;
  near *= near;
  return mix(colour, glow.rgb, near * near * 0.75 * exp(-2.5 * height));
}

// What the air before a place adds, and the share of the place's own colour that is left.
vec4 AirTo(vec3 place, float share) {
  const float mist_height = 14.0, mist_reach = 160.0;
  vec3 away = place * eye.w - eye.xyz;
  float far = length(away);
  float clear = exp(-far * air.x) *
                (1.0 - air.y * exp(-max(place.y - air.z, 0.0) / mist_height) *
                           (1.0 - exp(-far / mist_reach)));
  float hidden = (1.0 - clear) * share;
  return vec4(SkyTo(away / far) * hidden, 1.0 - hidden);
}
)";

// Models, lines and specks. WET is set for what reaches into the water, MIRROR for its reflection.
inline constexpr const char* thing_corners = R"(
layout(location = 0) in vec3 point;
layout(location = 1) in vec3 aside;   // from the middle line of a thin thing
layout(location = 2) in vec4 normal;  // with 1 where it glows, with -1 where both sides show
layout(location = 3) in vec4 colour;
layout(location = 4) in vec4 along;   // the way of that line
uniform vec4 thing[8];  // its axes, its place, the axes of its normals, its tint; the haze's share
flat out vec4 tone;
out vec4 haze;
out float deep;

// How far a way leads from here on the screen, in pixels at a distance of one metre.
vec2 OnScreen(vec3 way) {
  vec4 moved = clip * vec4(way, 0);
  return (moved.xy - gl_Position.xy * (moved.w / gl_Position.w)) * size.xy;
}

void main() {
  mat3 axes = mat3(thing[0].xyz, thing[1].xyz, thing[2].xyz);
  vec3 place = thing[3].xyz + axes * point;
  gl_Position = clip * vec4(place, 1);
  // Thin things stay as wide as a pixel across their way on the screen, or they would break up into
  // dots.
  if (aside != vec3(0)) {
    vec2 way = OnScreen(axes * along.xyz), across = normalize(vec2(-way.y, way.x));
    float wide = dot(OnScreen(axes * aside), across), least = light.w * gl_Position.w;
    if (abs(wide) < least)
      gl_Position.xy += across * ((wide < 0.0 ? -least : least) - wide) / size.xy;
  }

  vec3 out_of = normalize(mat3(thing[4].xyz, thing[5].xyz, thing[6].xyz) * normal.xyz);
  float facing = -dot(out_of, light.xyz);
  // A leaf is as bright as its brighter side: light shines through.
  if (normal.w < -0.5) facing = abs(facing);
  float lit = 0.5 + 0.5 * facing;
  tone = colour * thing[7];
  if (normal.w < 0.5) tone.rgb *= mix(shade.rgb, bright.rgb, lit * lit * (3.0 - 2.0 * lit));
  haze = AirTo(place, thing[0].w);
  deep = air.z - place.y;
}
)";

// The tone is flat over a triangle, while haze and depth change from pixel to pixel, so the
// waterline cuts through a triangle where it really runs. With MIRROR, whatever lies below the
// water's level is dropped, or it would show up in the reflection. With WET, the water's colour
// takes down / (down + 0.9) of the pixel: half at 0.9 metres, three quarters at 2.7, never quite
// all. Above the level down is 0 and nothing changes. This comes after the haze, so the water
// covers the haze as well.
inline constexpr const char* thing_pixels = R"(
flat in vec4 tone;
in vec4 haze;
in float deep;
out vec4 colour;

void main() {
#ifdef MIRROR
  if (deep > 0.0) discard;
#endif
  colour = vec4(tone.rgb * haze.a + haze.rgb, tone.a);
#ifdef WET
  const float sight = 0.9;  // metres down to where half of a thing's colour is left
  float down = max(deep, 0.0);
  colour.rgb = mix(colour.rgb, water.rgb, down / (down + sight));
#endif
}
)";

// The dome of the sky, and what shines on it.
inline constexpr const char* sky_corners = R"(
layout(location = 0) in vec3 direction;
layout(location = 1) in vec4 colour;  // its own, and how much of it covers the sky's
uniform float strength;
out vec3 tone;

void main() {
  gl_Position = (clip * vec4(direction, 0)).xyww;
  gl_PointSize = max(size.y / 200.0, 1.0);
  tone = mix(SkyTo(direction), colour.rgb, colour.a * strength);
}
)";

// Only passes on what the corners worked out, blended smoothly across a triangle of the dome. The
// corners turn the direction with a w of 0, so the eye's place has no effect and the dome stays
// around the viewer. Their xyww makes the depth 1, the far end, so a depth test has to let equal
// depths pass where the buffer was cleared to 1. Points come out as plain squares, a 200th of half
// the picture's height wide: 1.8 pixels at a height of 720, and at least 1.
inline constexpr const char* sky_pixels = R"(
in vec3 tone;
out vec4 colour;
void main() { colour = vec4(tone, 1); }
)";

// The water's surface lies flat, but each facet has a slope of its own, which turns aside what it
// mirrors.
inline constexpr const char* lake_corners = R"(
layout(location = 0) in vec2 point;
layout(location = 1) in vec2 middle;  // of the facet that ends here
uniform vec4 centre;
uniform mat3 shift;  // from a slope to the way by which the reflection moves, in the mirror
flat out vec2 moved;
flat out vec4 gleam;
out vec4 haze;
out float shine;

// The slopes that the waves have there.
vec2 Slope(vec2 at, float time) {
  vec3 wave = vec3(cos(at.x * 0.9 + at.y * 0.35 + time * 0.9),
                   cos(at.y * 1.3 - at.x * 0.5 + time * 1.2) * 0.7,
                   cos((at.x + at.y) * 2.3 - time * 1.7) * 0.35);
  return size.z * 0.5 * vec2(dot(wave, vec3(0.9, -0.5, 2.3)), dot(wave, vec3(0.35, 1.3, 2.3)));
}

// How much of a light in the sky this direction meets. Waves draw it out toward the viewer, so it
// reaches further up and down than to the sides.
float Glitter(vec3 back, vec3 from) {
  float aside = back.x * from.z - back.z * from.x, above = back.y - from.y;
  float met = dot(back, from) < 0.5 ? 0.0 : exp(-aside * aside * 160.0 - above * above * 40.0);
  return 0.85 * met * clamp(from.y * 20.0, 0.0, 1.0);
}

void main() {
  vec3 place = centre.xyz + vec3(point.x, 0, point.y);
  gl_Position = clip * vec4(place, 1);
  vec3 look = normalize(place * eye.w - eye.xyz);
  float flatly = clamp(1.0 + look.y, 0.0, 1.0);
  shine = 0.12 + 0.8 * pow(flatly, 5.0);
  haze = AirTo(place, 1.0);

  vec2 slope = Slope(centre.xz + middle, size.w);
  vec3 normal = normalize(vec3(-slope.x, 1, -slope.y));
  vec3 whole = centre.xyz + vec3(middle.x, 0, middle.y);
  vec3 back = reflect(normalize(whole * eye.w - eye.xyz), normal);
  moved = (shift * normal).xy;
  // Facets close by are so large that they would shine like broken glass.
  float away = eye.w > 0.0 ? clamp(distance(whole, eye.xyz) * 0.1 - 0.3, 0.0, 1.0) : 1.0;
  float from_sun = away * Glitter(back, sun.xyz), from_moon = away * Glitter(back, moon.xyz);
  const vec3 moonlight = vec3(0.62, 0.7, 0.82);
  gleam = vec4(mix(glow.rgb * from_sun, moonlight, from_moon),
               1.0 - (1.0 - from_sun) * (1.0 - from_moon));
}
)";

// Since size holds half the picture, gl_FragCoord * 0.5 / size runs from 0 to 1 across it, and
// moved shifts the mirror's image by one amount for a whole facet. The colour is already
// multiplied by its shares, so blending must add it as it is and keep 1 - alpha of what lies
// behind. With shine 0.5, gleam.a 0.2 and haze.a 0.5, rest is 0.4: the mirror gets 0.2, the gleam
// 0.1, the haze 0.5, and the alpha of 0.8 leaves 0.2 for the ground below.
inline constexpr const char* lake_pixels = R"(
flat in vec2 moved;
flat in vec4 gleam;
in vec4 haze;
in float shine;
uniform sampler2D mirror;
out vec4 colour;

void main() {
  vec3 above = texture(mirror, gl_FragCoord.xy * 0.5 / size.xy + moved).rgb;
  float rest = (1.0 - gleam.a) * haze.a;  // what neither gleam nor haze covers
  colour = vec4(above * (shine * rest) + gleam.rgb * haze.a + haze.rgb, 1.0 - (1.0 - shine) * rest);
}
)";

}  // namespace shaders
