/*
 * Draws a section's title in one of two forms, chosen by the disabled flag: a level-three heading,
 * or a debounced button with a pencil icon. The press handler, the debounce time and the required
 * mark matter only for the button, while the text and test id apply to both.
 */
import { Image, StyleSheet } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { ControlImages } from '@/common/images';
import { AppColors, Margin, Subtitle1 } from '@/common/theme';
import { t } from '@/core/i18n';

type Props = {
  text: string;
  onPress?: () => void;
  /** A plain heading, as on the About page. */
  disabled?: boolean;
  /**
   * Turns a label such as 'Name' into 'Name (required)', in the button form only.
   */
  required?: boolean;
  /** In milliseconds. */
  debounceTime?: number;
  testID?: string;
};

/** The title of a circle's section. Unless it is disabled, pressing it opens the section's editor. */
export const CircleSectionLabel = ({
  text,
  onPress,
  disabled = false,
  required = false,
  debounceTime = 300,
  testID,
}: Props) =>
  disabled ? (
    <Subtitle1 role="heading" aria-level={3} testID={testID}>
      {text}
    </Subtitle1>
  ) : (
    <TouchableOpacityDebounced
      accessibilityRole="button"
      debounceTime={debounceTime}
      onPress={onPress}
      testID={testID}
      style={styles.button}
    >
      <Image source={ControlImages.buttons.zq.pencil} tintColor={AppColors.ovraBlue} style={styles.icon} />
      <Subtitle1 style={styles.text}>{required ? t('{{label}} (required)', { label: text }) : text}</Subtitle1>
    </TouchableOpacityDebounced>
  );

/**
 * The minimum height keeps the button easy to hit even though its icon is only 20 high. Shrinking
 * lets a long title wrap beside the icon and not overflow the row.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: Margin.half, minHeight: 44 },
  icon: { width: 20, height: 20 },
  text: { flexShrink: 1 },
});
