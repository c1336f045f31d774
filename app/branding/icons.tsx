/*
 * Draws the app's built-in icons as SVG components and lists them by the name under which a brand
 * refers to them. `drawing` takes the shapes once and returns a component that gets its colour and
 * size at rendering. With a width alone the icon is square: a width of 30 also gives a height of
 * 30. Paths and dot centres serve as React keys, so neither may repeat within an icon.
 */
import { Circle, Path, Svg } from 'react-native-svg';
import { BrandColors, type BrandIcon } from '@/common/brand';

/** Builds an icon in the shared style: a 24-unit grid and rounded strokes of width 2. `dots` are [x, y, radius]. */
const drawing =
  (paths: string[], dots: [number, number, number][] = []): BrandIcon =>
  ({ color = BrandColors.text.dark, width = 24, height = width }) => (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
    >
      {paths.map((path) => (
        <Path key={path} d={path} />
      ))}
      {dots.map(([x, y, radius]) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={radius} />
      ))}
    </Svg>
  );

/**
 * Shared by the tab bar and the plain `notifications` entry, so both change together.
 */
const bell = drawing(['M6 10a6 6 0 0 1 12 0c0 5 2 6 2 7H4c0-1 2-2 2-7Z', 'M10 20.5a2.2 2.2 0 0 0 4 0']);

/**
 * Coordinates must stay inside the 24 by 24 view box, with room for half the stroke. A project's
 * override replaces a whole drawing with a string.
 */
export const icons = {
  'tab-bar-home': drawing([
    'M4 11 12 4l8 7',
    'M6 9.5V19a1 1 0 0 0 1 1h10a1 1 0 0 0 1-1V9.5',
    'M10 20v-5a2 2 0 0 1 4 0v5',
  ]),
  'tab-bar-notifications': bell,
  'tab-bar-settings': drawing(
    ['M4 7h7', 'M17 7h3', 'M4 17h3', 'M13 17h7'],
    [
      [14, 7, 3],
      [10, 17, 3],
    ],
  ),
  'today-tile': drawing([
    'M5 5h14a1 1 0 0 1 1 1v13a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V6a1 1 0 0 1 1-1Z',
    'M8 3v4',
    'M16 3v4',
    'm8.5 13.5 2.5 2.5 4.5-5',
  ]),
  'support-tile': drawing([
    'M4 13a8 8 0 0 1 16 0',
    'M4 13h2a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1Z',
    'M20 13h-2a1 1 0 0 0-1 1v4a1 1 0 0 0 1 1h1a1 1 0 0 0 1-1Z',
    'M19 19c0 1.5-2 2.5-5 2.5',
  ]),
  'default-circle': drawing(
    ['M3 19c0-3.3 2.7-5 6-5s6 1.7 6 5', 'M16 14.2c3 .2 5 1.8 5 4.8', 'M15.5 5.2a3 3 0 0 1 0 5.6'],
    [[9, 8, 3]],
  ),
  'connect-tile': drawing([
    'M4 6a1 1 0 0 1 1-1h14a1 1 0 0 1 1 1v9a1 1 0 0 1-1 1h-7l-5 4v-4H5a1 1 0 0 1-1-1Z',
    'M8.5 9.5h7',
    'M8.5 12.5h4',
  ]),
  'tile-select-arrow': drawing(['m9 5 7 7-7 7']),
  'pillars-add-data-button-icon': drawing(['M12 5v14', 'M5 12h14']),
  'navigate-away': drawing(['M14 4h6v6', 'm20 4-9 9', 'M18 14v5a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1h5']),
  notifications: bell,
};
