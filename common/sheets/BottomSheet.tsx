import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { onNativeDriver } from '@/platform/views/animation';
import { Modal } from '@/platform/views/modal';
import { Pressable } from '@/platform/views/touchable';
import { useDrag } from '@/platform/views/useDrag';

type Props = {
  /** Called for the backdrop, the back button and a swipe down. */
  onClose: () => void;
  accessibilityLabel?: string;
  /** How much of the sheet stays below the screen's edge. The sheet slides when this changes. */
  hiddenHeight?: number;
  /** Shown under the handle, and can be dragged like it. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

const slide = (offset: Animated.Value, toValue: number) =>
  Animated.timing(offset, { toValue, duration: 300, ...onNativeDriver });

/** A modal sheet that slides in when it mounts. */
export function BottomSheet({ onClose, accessibilityLabel, hiddenHeight = 0, header, style, testID, children }: Props) {
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [offset] = useState(() => new Animated.Value(height));
  useEffect(() => {
    const animation = slide(offset, hiddenHeight);
    animation.start();
    return animation.stop;
  }, [offset, hiddenHeight]);

  const dragging = useDrag({
    claims: () => true,
    onMove: ({ dy }) => offset.setValue(hiddenHeight + Math.max(dy, 0)),
    onEnd: ({ dy }) => (dy > 80 ? onClose() : slide(offset, hiddenHeight).start()),
  });

  return (
    <Modal
      transparent
      statusBarTranslucent
      hardwareAccelerated
      aria-label={accessibilityLabel}
      onRequestClose={onClose}
    >
      <KeyboardAvoidingView behavior="padding" testID={testID} style={styles.backdrop}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Close')}
          onPress={onClose}
          style={StyleSheet.absoluteFill}
        />
        <Animated.View
          style={[styles.sheet, { paddingBottom: insets.bottom }, style, { transform: [{ translateY: offset }] }]}
        >
          <View {...dragging} style={styles.grip}>
            <View style={styles.handle} />
            {header}
          </View>
          {children}
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: { borderTopStartRadius: 16, borderTopEndRadius: 16, backgroundColor: AppColors.white },
  // Dragging with a mouse should move the sheet, not select its text.
  grip: { minHeight: 24, userSelect: 'none' },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginVertical: 10,
    borderRadius: 2,
    backgroundColor: AppColors.mediumGray,
  },
});
