/*
 * Supplies the icons of the widget, some from a library and some drawn here. The library icons for
 * contact methods pass through a wrapper that fills in size and colour, so callers only name what
 * differs.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import PhoneIcon from 'lucide-react-native/icons/phone';
import VideoIcon from 'lucide-react-native/icons/video';
import X from 'lucide-react-native/icons/x';
import type { ComponentType } from 'react';
import Svg, { G, Path, type SvgProps } from 'react-native-svg';
import { theme, useTheme } from '../theme';

export type IconProps = { size?: number; color?: string };

/**
 * The theme is read at render time, so the default colour follows the theme in use. Only null or
 * undefined leads to that default.
 */
const themed = (Icon: ComponentType<IconProps>) =>
  function ThemedIcon({ size = 18, color }: IconProps) {
    const { palette } = useTheme();
    return <Icon size={size} color={color ?? palette.primary.main} />;
  };

export const Video = themed(VideoIcon);
export const Phone = themed(PhoneIcon);
export const Schedule = themed(CalendarDays);

/**
 * Its default grey comes from the imported `theme` and not from the hook, so a provider's palette
 * doesn't change it.
 */
export const Close = ({ size = 24, color = theme.palette.grey[400] }: IconProps) => <X size={size} color={color} />;

/** A person with a speech bubble, for an expert without a picture. It fits into the circle that cuts pictures. */
export function AvatarIcon({ size = 65 }: { size?: number }) {
  // The dots in the bubble are lines of length .01, visible only through their round caps. The
  // head is an arc that ends .01 beside its start, since an arc that ends exactly where it starts
  // isn't drawn.
  return (
    <Svg width={size} height={size} viewBox="0 0 102 99" aria-hidden>
      <G fill="none" stroke={useTheme().palette.grey.icon} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M40 31a11.5 11.5 0 1 0 .01 0zM17 82c0-14 9-23 23-23s23 9 23 23z" />
        <Path d="M62 18h17a6 6 0 0 1 6 6v9a6 6 0 0 1-6 6H69l-8 7v-7a6 6 0 0 1-5-6v-9a6 6 0 0 1 6-6z" />
        <Path d="M63.5 28.5h.01M70.5 28.5h.01M77.5 28.5h.01" strokeWidth={3} />
      </G>
    </Svg>
  );
}

/** The mark of the expert service. */
export const Tovrik = (props: SvgProps) => (
  <Svg viewBox="-16.5 0 256 256" role="img" aria-label="Tovrik" {...props}>
    <Path
      fill="#6BBE46"
      d="M111 24c58 0 101 37 101 86s-43 86-101 86c-9 0-18-1-26-3l-47 34c-5 4-11 0-10-6l7-45C16 160 10 137 10 110c0-49 43-86 101-86zM66 78a10 10 0 0 0 0 20h34v62a11 11 0 0 0 22 0V98h34a10 10 0 0 0 0-20z"
    />
  </Svg>
);
