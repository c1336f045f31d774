/*
 * Shows an emoji keyboard in a bottom sheet sized to the window. Props that concern the keyboard
 * are picked out and passed to `EmojiInput`, and the rest, such as `onClose`, go to the sheet.
 * Choosing an emoji only calls `onEmojiSelected`, so the caller has to close the sheet.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomSheet } from '@/common/sheets';
import { EmojiInput, spacing } from '@/common/social-ui';
import { APIConfig } from '@/core/config';
import { t } from '@/core/i18n';
import { authSource } from '../authSource';

type Keyboard = ComponentProps<typeof EmojiInput>;

interface Props extends Pick<Keyboard, 'onEmojiSelected' | 'showAnimatedEmojis' | 'filterFunctions'> {
  frequentlyUsedEmojiArray?: readonly string[];
  /**
   * `categoryLabelTextStyle` is a plain colour here and is wrapped in a style object for the
   * keyboard.
   */
  emojiKeyboardColors?: Pick<
    Keyboard,
    'keyboardBackgroundColor' | 'categoryUnhighlightedColor' | 'categoryHighlightColor' | 'categoryBackgroundColor'
  > & { categoryLabelTextStyle?: string };
  onClose: () => void;
  testID?: string;
}

/**
 * Kept outside the component so that the default is the same array on every render.
 */
const heart = ['heart'];

export function EmojiPickerModal({
  onEmojiSelected,
  showAnimatedEmojis = false,
  filterFunctions,
  frequentlyUsedEmojiArray = heart,
  emojiKeyboardColors: { categoryLabelTextStyle: labelColor, ...keyboardColors } = {},
  ...sheet
}: Props) {
  const { height } = useWindowDimensions();
  // Short windows give the keyboard a larger share: a height of 667 yields about 371, while 844
  // yields about 338. `filterFunctions` has no effect while animated emojis are shown.
  return (
    <BottomSheet {...sheet} accessibilityLabel={t('Choose a reaction')}>
      <View style={[styles.keyboard, { height: height / (height <= 667 ? 1.8 : 2.5) }]}>
        <EmojiInput
          {...keyboardColors}
          width={300}
          environment={APIConfig.environment}
          authSource={authSource}
          categoryLabelTextStyle={labelColor ? { color: labelColor } : undefined}
          defaultFrequentlyUsedEmoji={frequentlyUsedEmojiArray}
          showAnimatedEmojis={showAnimatedEmojis}
          filterFunctions={showAnimatedEmojis ? undefined : filterFunctions}
          onEmojiSelected={onEmojiSelected}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ keyboard: { alignItems: 'center', marginBottom: spacing._4 } });
