/*
 * Draws an expert's picture in a circle, alone or in an overlapping row. `Avatar` adds the online
 * mark and a name around the circle, while `AvatarStack` places bare circles by absolute position.
 * Both leave the choice between picture and placeholder to the same inner component, which treats
 * a null or empty `src` as no picture.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Picture, type PictureProps } from '@/platform/media/picture';
import { useTranslation } from '../text';
import { makeStyles } from '../theme';
import { AvatarIcon } from './icons';

interface ImageProps extends Omit<PictureProps, 'source' | 'style'> {
  src?: string | null;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** An expert's picture as a circle, or a placeholder. */
function AvatarImage({ src, size, style, testID, ...props }: ImageProps) {
  // Comes after the caller's style, so that `size` alone decides the dimensions. The placeholder
  // also loses any border that the caller asked for.
  const circle: ViewStyle = { width: size, height: size, borderRadius: size / 2, overflow: 'hidden' };
  return (
    <View testID={testID} style={[style, circle, !src && { borderWidth: 0 }]}>
      {src ? (
        <Picture {...props} source={{ uri: src }} style={{ width: '100%', height: '100%' }} />
      ) : (
        <AvatarIcon size={size} />
      )}
    </View>
  );
}

/** Marks an expert who is online, at the right of the picture's top edge. */
function AvailabilityBubble({ size }: { size: number }) {
  const { t } = useTranslation();
  // The bubble is 15 wide and starts 11.25 before the picture's end, so it sticks out by 3.75: at
  // size 65 it reaches from 53.75 to 68.75. Its padding of 2 leaves a white ring around the core
  // of 11.
  const styles = useStyles();
  return (
    <View
      testID="availability-bubble"
      role="img"
      accessibilityLabel={t('onlineNow', { defaultValue: 'Online now' })}
      style={[styles.bubble, { start: size - 11.25 }]}
    >
      <View style={styles.bubbleCore} />
    </View>
  );
}

interface AvatarProps extends ImageProps {
  available?: boolean;
  /** Shown under the picture. */
  nameLabel?: string | null;
}

/**
 * The bubble is a sibling of the image and not its child, because the circle hides what overflows
 * it.
 */
export function Avatar({ available, nameLabel, ...props }: AvatarProps) {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      <View>
        <AvatarImage {...props} />
        {available && <AvailabilityBubble size={props.size} />}
      </View>
      {nameLabel ? <Text style={styles.nameLabel}>{nameLabel}</Text> : null}
    </View>
  );
}

/** Overlapping pictures, the first at the end of the row and lowest. */
export function AvatarStack({ src, size }: { src: string[]; size: number }) {
  // Each further picture adds half its size to the row. Three at 48 need 48 + 48 = 96, with
  // offsets of 0, 24 and 48 from the end. Later ones are drawn over earlier ones. The urls serve
  // as keys, so each may occur only once.
  const styles = useStyles();
  return (
    <View style={{ height: size, width: size + (size * (src.length - 1)) / 2 }}>
      {src.map((url, index) => (
        <View key={url} style={[styles.stacked, { end: (size * index) / 2 }]}>
          <AvatarImage src={url} size={size} style={styles.ringed} />
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ palette, typography }) => ({
  column: { alignItems: 'center' },
  nameLabel: { ...typography.body, ...typography.fontWeightBold, fontSize: 14, textAlign: 'center' },
  bubble: {
    position: 'absolute',
    top: 0,
    width: 15,
    height: 15,
    padding: 2,
    borderRadius: 7.5,
    backgroundColor: 'white',
  },
  bubbleCore: { width: 11, height: 11, borderRadius: 5.5, backgroundColor: palette.green[500] },
  stacked: { position: 'absolute', top: 0 },
  ringed: { borderWidth: 2, borderColor: 'white' },
}));
