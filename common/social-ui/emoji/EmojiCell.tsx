/*
 * Draws one emoji in a cell, which is a button when a press handler is given and a plain view
 * otherwise. The emoji itself appears as a picture, as a character in the device's font or as an
 * animated image, depending on `native` and the kind of emoji. The cell is memoised, so handlers
 * and styles must keep their identity for that to help.
 */
import { memo } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, fontWeight } from '@/common/theme/socialTokens';
import { settings } from '@/core/config';
import { Picture } from '@/platform/media/picture';
import { Touchable } from '@/platform/views/touchable';
import type { AuthSource } from '../attachments/attachmentTypes';
import { LoadingImage } from '../attachments/LoadingImage';
import { charOf, type EmojiRow, isAnimated, nameOf, pictureOf } from './emojiRows';

type Props = {
  data: EmojiRow;
  onPress?: (data: EmojiRow, event: GestureResponderEvent) => void;
  onLongPress?: (data: EmojiRow, event: GestureResponderEvent) => void;
  /** Renders the character in the device's emoji font instead of an image. */
  native?: boolean;
  size: number;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  authSource: AuthSource;
  environment: string;
};

/**
 * Handlers receive the emoji's row along with the event, so one function can serve a whole grid
 * without a closure per cell.
 */
export const EmojiCell = memo(function EmojiCell({ onPress, onLongPress, style, ...props }: Props) {
  const { data } = props;
  const cellStyle = [styles.cell, style];
  // Both handlers must be absent: a cell with only a long press is still a button.
  if (!onPress && !onLongPress)
    return (
      <View style={cellStyle}>
        <Emoji {...props} />
      </View>
    );
  return (
    <Touchable
      accessibilityRole="button"
      // Screen readers announce emoji characters by name, in the user's language.
      accessibilityLabel={isAnimated(data) ? data.lib.name.toLowerCase() : charOf(data)}
      onPress={onPress && ((event) => onPress(data, event))}
      onLongPress={onLongPress && ((event) => onLongPress(data, event))}
      style={cellStyle}
    >
      <Emoji {...props} />
    </Touchable>
  );
});

/**
 * The default for `native` is set here because `EmojiCell` passes the prop on untouched, so
 * leaving it out counts as true.
 */
function Emoji({ data, native = true, size, labelStyle, authSource, environment }: Props) {
  const picture = { width: size, height: size };
  if (!native) {
    // The `in` check comes first because `localImage` isn't on every kind of row. Without such an
    // image, the URL is built from the emoji's file or name.
    const image = 'localImage' in data && data.localImage;
    const name = isAnimated(data) ? nameOf(data) : data.lib.image;
    return <Picture source={image || { uri: `${settings.emojiPictures.characters}/${name}` }} style={picture} />;
  }
  // Font scaling is off for the character, so a larger system font can't push it out of a cell of
  // fixed size.
  if (!isAnimated(data))
    return (
      <Text allowFontScaling={false} style={[styles.label, { fontSize: size }, labelStyle]}>
        {charOf(data)}
      </Text>
    );
  // Turns the address for this environment into an image source. If `authSource` returns nothing,
  // the cell stays empty.
  const source = authSource(pictureOf(data, environment));
  return (
    source && (
      <LoadingImage
        source={source}
        resizeMode="contain"
        showHiddenImg={false}
        style={picture}
        containerStyle={styles.picture}
      />
    )
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center' },
  label: { fontWeight: fontWeight.bold, color: 'black' },
  picture: { backgroundColor: colors.white },
});
