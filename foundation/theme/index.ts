export { fonts, openSans, ubuntu } from './fonts';
export { makeStyles, PaletteProvider, useColors } from './makeStyles';
export { palettes, type Palette } from './palettes';
export { COLUMN, RoomProvider, DIALOG, useRoom } from './room';
export {
  boxed,
  bubble,
  centred,
  chip,
  dashed,
  disc,
  edged,
  floating,
  lineAbove,
  lineBelow,
  outlined,
  row,
  tag,
} from './shapes';
export { normalize, SCREEN_HEIGHT, SCREEN_WIDTH } from './scaling';
