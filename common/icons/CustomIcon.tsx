import { Text } from 'react-native';
import { useCurrentTheme } from '@/common/theme';

export enum CustomIconName {
  add_circle_outline = 'add_circle_outline',
  remove_circle_outline = 'remove_circle_outline',
  ovrapoints_novice = 'ovrapoints_novice',
  ovrapoints_student = 'ovrapoints_student',
  ovrapoints_achiever = 'ovrapoints_achiever',
  ovrapoints_apprentice = 'ovrapoints_apprentice',
  ovrapoints_master = 'ovrapoints_master',
  ovrapoints_guru = 'ovrapoints_guru',
  /** No glyph: a header button with this name shows its own picture. */
  kwicon = 'kwicon',
}

export type GlyphName = Exclude<`${CustomIconName}`, 'kwicon'>;

/** Code points of the app's icon font. */
const glyphs: Record<GlyphName, number> = {
  add_circle_outline: 0xe900,
  remove_circle_outline: 0xe901,
  ovrapoints_guru: 0xe902,
  ovrapoints_master: 0xe903,
  ovrapoints_achiever: 0xe904,
  ovrapoints_apprentice: 0xe905,
  ovrapoints_student: 0xe906,
  ovrapoints_novice: 0xe907,
};

export const isGlyphName = (name: string): name is GlyphName => Object.hasOwn(glyphs, name);

export enum IconSize {
  small = 16,
  medium = 25,
  large = 34,
}

interface Props {
  name: GlyphName;
  size?: number;
  color?: string;
}

export function CustomIcon({ name, size = IconSize.small, color }: Props) {
  const { primaryColor } = useCurrentTheme();
  return (
    <Text
      aria-hidden
      allowFontScaling={false}
      style={{ fontFamily: 'zqicons', fontSize: size, lineHeight: size, color: color ?? primaryColor }}
    >
      {String.fromCodePoint(glyphs[name])}
    </Text>
  );
}
