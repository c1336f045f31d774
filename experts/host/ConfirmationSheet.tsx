/*
 * Slides a sheet up from the bottom edge over a dimmed backdrop, and keeps it mounted until it has
 * slid out again. The caller owns isVisible, and the sheet only reports presses: it stays open
 * until the caller changes that prop. Internally, isShown says whether the modal is mounted, and
 * one animated value from 0 (hidden) to 1 (open) drives both the position and the backdrop.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppColors, Margin, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';
import { onNativeDriver } from '@/platform/views/animation';
import { Modal } from '@/platform/views/modal';
import { Pressable } from '@/platform/views/touchable';
import { BORDER_RADIUS, dialogTextColor } from './DialogButton';

type Props = {
  isVisible: boolean;
  title: string;
  children?: ReactNode;
  confirmTitle?: string;
  /** The buttons' names for screen readers. */
  confirmLabel?: string;
  /**
   * Called on each press of the confirm button. The sheet doesn't hide itself afterwards.
   */
  onConfirm: () => void;
  cancelTitle?: string;
  cancelLabel?: string;
  /**
   * Called for the cancel button, for a press on the backdrop and for the platform's own request
   * to close, such as Android's back button.
   */
  onCancel: () => void;
};

/** A bottom sheet with a title, some content, and buttons to confirm or cancel. */
export function ConfirmationSheet({ isVisible, title, children, onConfirm, onCancel, ...labels }: Props) {
  const { height } = useWindowDimensions();
  const [isShown, setIsShown] = useState(isVisible);
  // Set during the render, so that React renders again at once with the modal mounted. The
  // opposite change must not happen here, because the sheet would vanish without its closing
  // animation.
  if (isVisible && !isShown) setIsShown(true);

  // Created once and kept for the component's life. It starts at 0 even if the sheet is visible
  // from the start, so that one slides in too.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: 300,
      easing: Easing.inOut(Easing.quad),
      ...onNativeDriver,
    });
    // Unmounts only after a completed closing animation. If the sheet is shown again halfway, the
    // cleanup stops this animation, finished is false, and the modal stays mounted while the next
    // animation continues from the value reached.
    animation.start(({ finished }) => {
      if (finished && !isVisible) setIsShown(false);
    });
    return animation.stop;
  }, [isVisible, progress]);

  if (!isShown) return null;
  // Moves the sheet down by a whole window height when hidden, which is enough for any sheet that
  // fits the window. With a height of 800 and a progress of 0.25, it is 600 below its place and
  // the backdrop's opacity is 0.1.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.4] });
  return (
    <Modal transparent statusBarTranslucent aria-label={title} onRequestClose={onCancel}>
      <View style={styles.window}>
        <Animated.View style={[styles.backdrop, { opacity }]}>
          <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={onCancel} style={styles.fill} />
        </Animated.View>
        <Animated.View style={{ transform: [{ translateY }] }}>
          <View style={styles.block}>
            <Header label={title} />
            {children}
            <ConfirmButton
              label={labels.confirmTitle ?? t('confirm-action-button', { defaultValue: 'Confirm' })}
              accessibilityLabel={labels.confirmLabel}
              onPress={onConfirm}
            />
          </View>
          <CancelButton
            label={labels.cancelTitle ?? t('cancel-destructive-action-button', { defaultValue: 'Cancel' })}
            accessibilityLabel={labels.cancelLabel}
            onPress={onCancel}
          />
        </Animated.View>
      </View>
    </Modal>
  );
}

const Header = ({ label }: { label: string }) => (
  <View style={headerStyles.header}>
    <Text role="heading" style={headerStyles.label}>
      {label}
    </Text>
  </View>
);

type ButtonProps = { label: string; accessibilityLabel?: string; onPress: () => void };

const ConfirmButton = ({ label, ...props }: ButtonProps) => (
  <Pressable
    {...props}
    accessibilityRole="button"
    style={({ pressed }) => [confirmButtonStyles.button, pressed && styles.pressed]}
  >
    <Text style={confirmButtonStyles.label}>{label}</Text>
  </Pressable>
);

/**
 * The bottom margin is the larger of the safe area inset and Margin.half, not their sum. With an
 * inset of 0 the button still keeps its distance from the edge.
 */
function CancelButton({ label, ...props }: ButtonProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Pressable
      {...props}
      accessibilityRole="button"
      style={({ pressed }) => [
        cancelButtonStyles.button,
        { marginBottom: Math.max(bottom, Margin.half) },
        pressed && styles.pressed,
      ]}
    >
      <Text style={cancelButtonStyles.label}>{label}</Text>
    </Pressable>
  );
}

const headerStyles = StyleSheet.create({
  header: { padding: Margin.standard, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: AppColors.mediumGray },
  label: { ...textStyles.regular, ...textStyles.caption, color: AppColors.subtitleGray, textAlign: 'center' },
});

const confirmButtonStyles = StyleSheet.create({
  button: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: AppColors.mediumGray,
  },
  label: { ...textStyles.regular, ...textStyles.body, color: dialogTextColor },
});

const cancelButtonStyles = StyleSheet.create({
  button: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: Margin.half,
    borderRadius: BORDER_RADIUS,
    backgroundColor: AppColors.white,
  },
  label: { ...textStyles.bold, ...textStyles.body, color: dialogTextColor },
});

/**
 * The window aligns the sheet to the bottom and clips it while it is moved down. The backdrop is
 * positioned absolutely, so it takes no room in that layout. The pressed style comes last in the
 * buttons' style lists, because it has to replace the cancel button's white background.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: AppColors.black },
  fill: { flex: 1 },
  block: { margin: Margin.half, borderRadius: BORDER_RADIUS, overflow: 'hidden', backgroundColor: AppColors.white },
  pressed: { backgroundColor: AppColors.tableCellGrey },
});
