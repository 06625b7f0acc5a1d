#pragma once

#include <memory>
#include <pugixml.hpp>
#include <span>

#include "engine/world/mesh.hpp"

struct LayoutFile;

// Makes the mesh of a <model> from the shapes within it:
//
//   <model>
//     <prism radius="0.15" height="1" colour="6B4A33"/>
//     <lathe at="0 0.8 0" points="1.1 0  0.3 1.6" sides="7" colour="3F6B4A"/>
//     <lathe at="0 2.1 0" points="0.8 0  0 1.9" sides="7" colour="4A7A54"/>
//   </model>
//
// One unit is a metre; y goes up, z away from the viewer. A shape stands on its place. What they
// are made of:
//
//   <box size="width height depth"/>     top="0.8" leaves so much of its width and depth at the top
//   <prism radius="1" height="2"/>       sides="6"; top="0.5" is the radius at the top, 0 a cone
//   <lathe points="r y  r y ..."/>       a shape turned about the vertical, from the bottom up;
//                                        sides="8", rough="0.2": how uneven it is; open="60"
//                                        leaves out so many degrees in front
//   <plate points="x y  x y ..."/>       a flat piece seen from both sides: a fin, a leaf, a wing
//   <strip points="x y  x y ..."/>       the same as a band: its points go to and fro between edges
//   <hull rings="x high low width ..."/> a body along x, a fish or a boat, by its cross-sections
//   <thread to="x y z" sag="0.3"/>       a line from its place to another; width="0.004"
//   <hills size="length height depth"/>  land with a ridge along it, its edge below its place;
//                                        cells="20 8", rough="0.4": how uneven it is, seed="1",
//                                        steep="3" rises so much faster, to a flat top
//   <ridge points="x z  x z ..."/>       the same land bent along a line; size="height width"
//
// and what puts them together:
//
//   <part at="0 1 0">shapes</part>       shapes moved together
//   <row count="8" step="0.6 0 0">...    the same again and again, each a step further; with
//                                        bend="0 0 20" each is turned against the one before,
//                                        with grow="0.9" smaller
//   <scatter count="30" area="40 12">... here and there, on the ground made so far, but never lower
//                                        than its own place; size="0.7 1.2" from the smallest to
//                                        the largest, apart="1.5" keeps a distance, seed="1"
//
// A hull's sections are cut into rows="0.3 0.7" of the way from top to bottom, and each row into
// two triangles: faces="aabbcc aabbbc" tells their colours, "a" being the first of colour="...". It
// is open at its ends, unless they are points.
//
// "part", "row" and "scatter" also take of="3DObj/Nature/Pine": the shapes of another file, which
// has to begin with a model. tint="E8702A F2A22E" colours their grey faces, each time with one of
// these.
//
// All of them take at="x y z", turn="x y z" in degrees, scale="2" or scale="x y z", and:
//
//   colour="8A6242 7E5A3C"   several colours: a lathe's from the bottom up, those of hills by
//                            height, those of a strip in turn, the pieces of all others by chance
//   vary="0.06"              how much lighter or darker single faces are
//   ground="yes"             scattered things stand on it
//   floor="yes"              lies flat under everything, over the floors before it: a lake on a map
//   glows="yes"              keeps its colour in the dark
//
// A mistake is reported with its file and line. A part that can't be had shows as a pink box.
std::shared_ptr<const Mesh> MakeMesh(const LayoutFile& file, pugi::xml_node model);

std::span<const char* const> ShapeNames();  // the elements that are shapes, not objects
