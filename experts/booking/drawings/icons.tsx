/*
 * Draws single-colour SVG icons that take a size and a colour, with defaults per icon. The paths
 * use the units of a fixed viewBox, so `size` scales the stroke widths along with the shapes. Each
 * Svg is aria-hidden, so a control that contains nothing but an icon needs a label of its own.
 */
import Svg, { Circle, G, Path } from 'react-native-svg';
import type { IconProps } from '../../widget/display';
import { theme } from '../../widget/theme';

/**
 * Read once at module load and not through a hook, so this default stays the same whatever theme
 * the surrounding components use.
 */
const black = theme.palette.black[900];
/**
 * Works on a Path or on a G, whose children inherit it. The round caps also turn strokes of length
 * 0.01, such as `v.01` in Info, into visible dots.
 */
const stroked = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * At the default size the 2-unit stroke is about 3.4 wide (2 * 24 / 14).
 */
export const ChevronLeft = ({ size = 24, color = black }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 14 14" aria-hidden>
    <Path {...stroked} stroke={color} strokeWidth={2} d="M9 2L4 7l5 5" />
  </Svg>
);

export const ChevronRight = ({ size = 24, color = black }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 14 14" aria-hidden>
    <Path {...stroked} stroke={color} strokeWidth={2} d="M5 2l5 5l-5 5" />
  </Svg>
);

/**
 * Radius 9 plus half the stroke width reaches 10, exactly the edge of the viewBox, so a thicker
 * ring would be clipped.
 */
export const RadioOff = ({ size = 24, color = black }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 20 20" aria-hidden>
    <Circle cx={10} cy={10} r={9} fill="none" stroke={color} strokeWidth={2} />
  </Svg>
);

/**
 * Repeats the ring of RadioOff, so the outline does not move when the choice changes.
 */
export const RadioOn = ({ size = 24, color = black }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 20 20" aria-hidden>
    <Circle cx={10} cy={10} r={9} fill="none" stroke={color} strokeWidth={2} />
    <Circle cx={10} cy={10} r={5} fill={color} />
  </Svg>
);

/**
 * White by default, so it needs a darker background.
 */
export const Info = ({ size = 15, color = 'white' }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 15 15" aria-hidden>
    <G {...stroked} stroke={color} strokeWidth={1.3}>
      <Circle cx={7.5} cy={7.5} r={6.5} />
      <Path d="M7.5 7v3.7M7.5 4.5v.01" />
    </G>
  </Svg>
);

/** A clock with a chat bubble, for a day without free times. */
export const NoTimeSlot = ({ size = 100, color = theme.palette.grey.icon }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 100 100" aria-hidden>
    <G {...stroked} stroke={color} strokeWidth={3}>
      <Path d="M57 88a40 40 0 1 1 30-33" />
      <Path d="M48 26v23l-14 9M48 13v5M13 49h5M48 80v4M78 49h5" />
      <Path d="M64 62h25a6 6 0 0 1 6 6v13a6 6 0 0 1-6 6H77l-9 8v-8h-4a6 6 0 0 1-6-6V68a6 6 0 0 1 6-6z" />
      <Path strokeWidth={4} d="M69 75h.01M76.5 75h.01M84 75h.01" />
    </G>
  </Svg>
);

/** A coin with a circling arrow. */
export const MoneyBackCoin = ({ size = 13, color = black }: IconProps) => (
  <Svg width={size} height={(size * 14) / 13} viewBox="0 0 13 14" aria-hidden>
    <G {...stroked} stroke={color} strokeWidth={1.1}>
      <Path d="M2.2 4A5.6 5.6 0 1 1 1 8M1.8 1.5l.3 2.7l2.7-.3" />
      <Path d="M8.2 5.3c-.4-.6-1-.8-1.7-.8c-1 0-1.7.5-1.7 1.3c0 1.8 3.5.8 3.5 2.7c0 .8-.8 1.3-1.8 1.3c-.8 0-1.5-.3-1.8-.9M6.5 3.6v7" />
    </G>
  </Svg>
);
