/*
 * Draws its signs by hand as SVG, with the same props as the other icons. Coordinates belong to
 * the viewBox, so width and height scale a drawing without changing its numbers. The shared Svg
 * wrapper puts KEPT before the caller's style, which can therefore override it. Toggles and
 * wallets come from functions that fix the varying part and return a component; the last export
 * hands a bitmap to `placed` instead.
 */
import SvgView, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import generalDocument from '../../src/assets/illustrations/illustration-general-document.png';
import { placed } from '../images/drawing';
import { palettes } from '../theme/palettes';
import { KEPT, type IconProps } from './icon';

const { secondary, secondaryDisabled, secondaryBlack, container, border, danger, text } =
  palettes.default;

const Svg = ({ style, ...svg }: SvgProps) => <SvgView {...svg} style={[KEPT, style]} />;

// Signs that the icon set doesn't have: form controls, the drag line and a plain letter G.

function toggle(track: string, knob: number) {
  // A `color` prop repaints the track; the knob keeps the container colour.
  return function Icon({ color = track, width = 40, height = 24, style }: IconProps) {
    return (
      <Svg width={width} height={height} viewBox="0 0 40 24" style={style}>
        <Rect width={40} height={24} rx={12} fill={color} />
        <Circle cx={knob} cy={12} r={9} fill={container} />
      </Svg>
    );
  };
}

/**
 * The knob's centre sets the state: at 12 with radius 9 it spans 3 to 21, a gap of 3 from the left
 * edge. At 28 it spans 19 to 37, the same gap from the right edge of 40.
 */
export const IconToggle = toggle(secondaryBlack, 12);
export const IconToggleActive = toggle(secondary, 28);
export const IconToggleActiveDisabled = toggle(secondaryDisabled, 28);

/**
 * The ring's stroke reaches 8.75 + 0.75 = 9.5 from the centre, just inside the box's half of 10. A
 * larger radius or stroke would be cut off at the edges.
 */
export function IconRadio({ color = secondary, width = 20, height = 20, style }: IconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 20 20" style={style}>
      <Circle cx={10} cy={10} r={8.75} fill="none" stroke={color} strokeWidth={1.5} />
      <Circle cx={10} cy={10} r={5} fill={color} />
    </Svg>
  );
}

/**
 * Has the same ring as IconRadio, so swapping the two moves nothing. Its inside is painted in the
 * container colour, where the active one lets the background through.
 */
export function IconRadioInactive({ color = border, width = 20, height = 20, style }: IconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 20 20" style={style}>
      <Circle cx={10} cy={10} r={8.75} fill={container} stroke={color} strokeWidth={1.5} />
    </Svg>
  );
}

export function IconCheckboxActive({
  color = secondary,
  width = 20,
  height = 20,
  style,
}: IconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 20 20" style={style}>
      <Rect x={1} y={1} width={18} height={18} rx={4} fill={color} />
      <Path
        d="M5.5 10.2l3 3 6-6.2"
        fill="none"
        stroke={container}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * The corner radius is half the height, which makes the ends round. The drawing keeps its
 * proportions: a width of 96 at height 4 centres the same 48 long bar instead of stretching it.
 */
export function IconLine({ color = secondaryBlack, width = 48, height = 4, style }: IconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 48 4" style={style}>
      <Rect width={48} height={4} rx={2} fill={color} />
    </Svg>
  );
}

/**
 * One stroke makes the letter: an arc of radius 8.5 runs from the upper right round the left side
 * to the middle right, then a line goes back to the centre.
 */
export function IconGoogle({ color = text, width = 24, height = 24, style }: IconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" style={style}>
      <Path
        d="M18.4 6.4A8.5 8.5 0 1 0 20.5 12H12.5"
        fill="none"
        stroke={color}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** The wallet with a small round sign at its corner. */
function markedWallet(own: string, sign: string) {
  // `sign` is path data in the wallet's own 24 by 24 coordinates and has to sit around (18, 17),
  // the centre of the badge. `color` paints wallet and badge; the sign keeps the container colour.
  return function Icon({ color = own, width = 28, height = 28, style }: IconProps) {
    // `as const` keeps 'round' a literal type, which the line cap and join props ask for. The sign
    // spreads this too and then sets its own stroke and width, so those have to come after the
    // spread.
    const line = {
      stroke: color,
      strokeWidth: 2,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    } as const;
    return (
      <Svg width={width} height={height} viewBox="0 0 24 24" style={style}>
        <Path
          d="M3 5v14a2 2 0 0 0 2 2h15a1 1 0 0 0 1-1V8a1 1 0 0 0-1-1H5a2 2 0 0 1 0-4h13a1 1 0 0 1 1 1v3"
          fill={color}
          fillOpacity={0.12}
          {...line}
        />
        <Circle cx={18} cy={17} r={6} fill={color} stroke={container} strokeWidth={1.5} />
        <Path d={sign} fill="none" {...line} stroke={container} strokeWidth={1.75} />
      </Svg>
    );
  };
}

/**
 * Both arms are 5 long and cross at (18, 17), which centres the plus in the badge of radius 6.
 */
export const IconWalletAdd = markedWallet(secondary, 'M18 14.5v5M15.5 17h5');
export const IconWalletRemove = markedWallet(danger, 'M16.2 15.2l3.6 3.6M19.8 15.2l-3.6 3.6');
export const IconWalletTime = markedWallet(secondary, 'M18 13.8v3.4l2.2 1.3');

/** A full picture that the screens take from the icons. */
export const IconGeneralDocument = placed(() => generalDocument, 300, 180);
