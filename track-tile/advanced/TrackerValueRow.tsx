import Pencil from 'lucide-react-native/icons/pencil';
import { Image, Pressable, View } from 'react-native';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import type { KindImage } from './codeImage';

type Props = {
  title: string;
  subTitle: string;
  image: KindImage;
  color: string;
  hasBorderTop: boolean;
  onPress: () => void;
};

/** A recorded value, which opens for changes. */
export function TrackerValueRow({ title, subTitle, image, color, hasBorderTop, onPress }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.valueRow, hasBorderTop && { borderTopWidth: 1 }, pressed && { opacity: 0.5 }]}
      onPress={onPress}
    >
      <View style={styles.valueRowTexts}>
        <Text variant="semibold" style={styles.valueRowTitle}>
          {title}
        </Text>
        <Text style={styles.valueRowSubTitle}>{subTitle}</Text>
      </View>
      <View style={[styles.valueRowImage, { backgroundColor: color }]}>
        {image ? (
          <Image
            source={typeof image === 'string' ? { uri: image } : image}
            style={styles.valueRowPicture}
            resizeMode="cover"
          />
        ) : (
          <Pencil size={20} color="#FFFFFF" aria-hidden />
        )}
      </View>
    </Pressable>
  );
}

const defaultStyles = {
  valueRow: {
    minHeight: 74,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: '#E4E7EA',
  },
  valueRowTexts: { flex: 1, gap: 3 },
  valueRowTitle: { fontSize: 17, color: '#262C32' },
  valueRowSubTitle: { fontSize: 14, color: '#637585' },
  valueRowImage: {
    width: 50,
    height: 50,
    borderRadius: 25,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  valueRowPicture: { width: 50, height: 50 },
} as const;
