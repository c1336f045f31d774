/*
 * Draws a circle's name over its picture. The order matters, as later layers cover earlier ones:
 * the picture, a gradient across the whole header, then a band at the bottom with a gradient of
 * its own and the name.
 */
import { StyleSheet, View } from 'react-native';
import { H3, Padding } from '@/common/theme';
import type { Bitmap } from '@/platform/media/bitmap';
import { LinearGradient } from '@/platform/views/gradient';
import { shade } from '../header/shade';
import { CircleImage } from './CircleImage';

type Props = { name: string; image: { uri: string } | Bitmap };

/** The gradients keep the white name readable on any picture. */
export const CircleAboutHeader = ({ name, image }: Props) => (
  <View style={styles.header}>
    <CircleImage circleImageUri={image} />
    <LinearGradient colors={[shade(0), shade(0.4)]} locations={[0.3, 1]} style={StyleSheet.absoluteFill} />
    <LinearGradient colors={[shade(0), shade(0.1), shade(0.5)]} style={styles.band}>
      <H3 onDark role="heading" aria-level={2} style={styles.name}>
        {name}
      </H3>
    </LinearGradient>
  </View>
);

/**
 * A minimum instead of a fixed height lets the header grow with a long name.
 */
const styles = StyleSheet.create({
  header: { minHeight: 240, justifyContent: 'flex-end' },
  band: { padding: Padding.standard },
  name: { fontWeight: 'bold' },
});
