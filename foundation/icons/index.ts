// Loading this list runs none of the icons: each glyph's module runs when the icon is first shown.
export * from './common';
export * from './controls';
export * from './drawn';
export * from './files';
export * from './menus';
export * from './orders';
export * from './shares';
export * from './signs';
export type { IconProps } from './icon';
