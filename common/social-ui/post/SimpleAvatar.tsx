/*
 * Shows a picture as a circle by giving a square a corner radius of half its side, so a size of 32
 * gets a radius of 16. The margins go on the container and don't reduce that size.
 */
import { StyleSheet } from 'react-native';
import { spacing } from '@/common/theme/socialTokens';
import { LoadingImage } from '../attachments/LoadingImage';

type Props = {
  picture: string;
  size: number;
};

export const SimpleAvatar = ({ picture, size }: Props) => (
  <LoadingImage
    source={{ uri: picture }}
    showHiddenImg={false}
    style={{ width: size, height: size, borderRadius: size / 2 }}
    containerStyle={styles.container}
  />
);

const styles = StyleSheet.create({ container: { marginEnd: spacing._2, marginVertical: spacing._1 } });
