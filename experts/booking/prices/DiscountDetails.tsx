/*
 * Renders the explanation of a discount, either as a full panel with a header and a close button
 * or as the bare description. The panel contains the description component, which is exported
 * separately so that `useDiscountedRate` can slide it in without a panel. Neither keeps state:
 * whoever renders them decides when they are mounted, and the panel only reports through `onClose`
 * that it should go.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Animated, ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/buttons';
import { useDialogControls } from '../../widget/dialog';
import { Close } from '../../widget/display';
import { useTranslation } from '../../widget/text';
import { makeStyles, useTheme } from '../../widget/theme';

type EmojiProps = { symbol: string; label: string; size?: number };

/**
 * The wrapper is a single accessible image, so a screen reader announces the translated label
 * instead of its own name for the symbol.
 */
const Emoji = ({ symbol, label, size = 20 }: EmojiProps) => (
  <View accessible role="img" accessibilityLabel={label}>
    <Text style={{ fontSize: size }}>{symbol}</Text>
  </View>
);

const descriptionTestIds = { description: 'discount-details-description' };

/**
 * The style has the type of `Animated.View`, wider than a plain view style, because
 * `useDiscountedRate` passes animated values in it.
 */
type DescriptionProps = { description: string; style?: ComponentProps<typeof Animated.View>['style'] };

export const DiscountDetailsDescription = Object.assign(
  ({ description, style }: DescriptionProps) => {
    const { t } = useTranslation();
    const styles = useStyles();
    return (
      <Animated.View style={[styles.description, style]}>
        <Emoji symbol="🎉" label={t('hooray', { defaultValue: 'hooray' })} size={40} />
        <Text testID={descriptionTestIds.description} style={styles.text}>
          {description}
        </Text>
      </Animated.View>
    );
  },
  { testIds: descriptionTestIds },
);

type Props = {
  description: string;
  /**
   * Sits in the header beside the close button. `useExpertRate` passes a second rate without a
   * details handler, so no link appears inside the panel that it would open.
   */
  discountComponent: ReactNode;
  /**
   * Must unmount or hide the panel, which can't do so itself. It serves both the close button and
   * the dialog's controls.
   */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The content of the drawer that explains a discount. */
export function DiscountDetails({ description, discountComponent, onClose, style }: Props) {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  // Lets the Back button of a host's screen close the details too. It is registered for as long as
  // the panel is mounted.
  useDialogControls(false, onClose);
  // Only the description scrolls, so the close button stays in reach when the text is long.
  return (
    <View style={[styles.panel, style]}>
      <View style={styles.header}>
        {discountComponent}
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('close', { defaultValue: 'Close' })}
          hitSlop={12}
          onPress={onClose}
        >
          <Close size={20} color={palette.black.main} />
        </Touchable>
      </View>
      <ScrollView>
        <DiscountDetailsDescription description={description} />
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles(({ Dialog_padding, palette, spacing, typography }) => ({
  panel: { flex: 1, padding: Dialog_padding, gap: spacing(1), backgroundColor: palette.common.white },
  header: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  description: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  text: { ...typography.body2, flex: 1, color: palette.black.main },
}));
