/*
 * Draws single-colour glyphs as SVG from the outlines in `selection.json`. The outlines are
 * indexed by name once, when the module loads, and both the component and `isGlyphName` look them
 * up there.
 */
import Svg, { Path } from 'react-native-svg';
import { useCurrentTheme } from '@/common/theme';
import selection from './selection.json';

export const CustomIconName = {
  add_circle_outline: 'add_circle_outline',
  remove_circle_outline: 'remove_circle_outline',
  ovrapoints_novice: 'ovrapoints_novice',
  ovrapoints_student: 'ovrapoints_student',
  ovrapoints_achiever: 'ovrapoints_achiever',
  ovrapoints_apprentice: 'ovrapoints_apprentice',
  ovrapoints_master: 'ovrapoints_master',
  ovrapoints_guru: 'ovrapoints_guru',
  /** Not a glyph: a header button with this name shows its `icon` image. */
  kwicon: 'kwicon',
} as const;
export type CustomIconName = (typeof CustomIconName)[keyof typeof CustomIconName];

/**
 * Leaves out `kwicon`, so the compiler rejects it as the name of a `CustomIcon`, which would have
 * no outline to draw.
 */
export type GlyphName = Exclude<CustomIconName, 'kwicon'>;

/**
 * A glyph can consist of several paths. Joined into one string, they are drawn by a single `Path`
 * in one colour.
 */
const outlines = new Map(selection.icons.map(({ icon, properties }) => [properties.name, icon.paths.join('')]));

export const isGlyphName = (name: string): name is GlyphName => outlines.has(name);

export const IconSize = {
  small: 16,
  medium: 25,
  large: 34,
} as const;

type Props = {
  name: GlyphName;
  size?: number;
  color?: string;
};

export function CustomIcon({ name, size = IconSize.small, color }: Props) {
  const { primaryColor } = useCurrentTheme();
  return (
    <Svg aria-hidden width={size} height={size} viewBox={`0 0 ${selection.height} ${selection.height}`}>
      <Path d={outlines.get(name)} fill={color ?? primaryColor} />
    </Svg>
  );
}
