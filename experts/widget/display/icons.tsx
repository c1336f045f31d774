import CalendarDays from 'lucide-react-native/icons/calendar-days';
import PhoneIcon from 'lucide-react-native/icons/phone';
import VideoIcon from 'lucide-react-native/icons/video';
import X from 'lucide-react-native/icons/x';
import type { ComponentType } from 'react';
import Svg, { G, Path, type SvgProps } from 'react-native-svg';
import { theme, useTheme } from '../theme';

export type IconProps = { size?: number; color?: string };

const themed = (Icon: ComponentType<IconProps>) =>
  function ThemedIcon({ size = 18, color }: IconProps) {
    const { palette } = useTheme();
    return <Icon size={size} color={color ?? palette.primary.main} />;
  };

export const Video = themed(VideoIcon);
export const Phone = themed(PhoneIcon);
export const Schedule = themed(CalendarDays);

export const Close = ({ size = 24, color = theme.palette.grey[400] }: IconProps) => <X size={size} color={color} />;

/** A person with a speech bubble, for an expert without a picture. */
export function AvatarIcon({ size = 65 }: { size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 102 99" aria-hidden>
      <G fill="none" stroke={useTheme().palette.grey.icon} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M46 27a15 15 0 1 0 .01 0zM18 87c0-17 12-29 28-29s28 12 28 29z" />
        <Path d="M66 12h20a7 7 0 0 1 7 7v10a7 7 0 0 1-7 7h-9l-8 8v-8h-3a7 7 0 0 1-5-3" />
        <Path d="M71 24h.01M78 24h.01M85 24h.01" strokeWidth={3} />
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
