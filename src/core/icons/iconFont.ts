import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';

export type FontGlyph = keyof typeof MaterialCommunityIcons.glyphMap;
