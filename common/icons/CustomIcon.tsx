import { Text } from 'react-native';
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

export type GlyphName = Exclude<CustomIconName, 'kwicon'>;

const codePoints = new Map(selection.icons.map(({ properties }) => [properties.name, properties.code]));

export const isGlyphName = (name: string): name is GlyphName => codePoints.has(name);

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
  const glyph = codePoints.get(name);
  return (
    <Text
      aria-hidden
      allowFontScaling={false}
      style={{
        fontFamily: selection.preferences.fontPref.metadata.fontFamily,
        fontSize: size,
        lineHeight: size,
        color: color ?? primaryColor,
      }}
    >
      {glyph && String.fromCodePoint(glyph)}
    </Text>
  );
}
