#pragma once

enum class LobbyMode { None, Lobby, Map };  // the camp at the lake, or the world map
