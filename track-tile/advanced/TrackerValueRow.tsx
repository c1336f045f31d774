/*
 * Draws one pressable row with a title and a subtitle on one side and a round picture on the
 * other. It only displays what it gets and passes the press on to the caller.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';

type Props = {
  title: string;
  subTitle: string;
  /**
   * Without an image, a white pencil on the tracker's colour fills the circle instead.
   */
  image?: ImageSourcePropType;
  color: string;
  /**
   * Rows draw their own bottom line, so a top line on each would double it between neighbours. Set
   * this where no line lies above the row, such as for the first one.
   */
  hasBorderTop: boolean;
  onPress: () => void;
};

/** A recorded value. Pressing it opens the editor. */
export function TrackerValueRow({ title, subTitle, image, color, hasBorderTop, onPress }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  return (
    <Touchable
      accessibilityRole="button"
      style={[styles.valueRow, hasBorderTop && { borderTopWidth: 1 }]}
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
          <Image source={image} style={styles.valueRowPicture} resizeMode="cover" />
        ) : (
          <Pencil size={20} color={colors.white} aria-hidden />
        )}
      </View>
    </Touchable>
  );
}

/**
 * A radius of 25 is half of the 50 wide image box, and the hidden overflow cuts the square picture
 * to that circle. The minimum height of 74 is the picture plus a padding of 12 above and below.
 */
const defaultStyles = {
  valueRow: {
    minHeight: 74,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  valueRowTexts: { flex: 1, gap: 3 },
  valueRowTitle: { fontSize: 17, color: colors.text },
  valueRowSubTitle: { fontSize: 14, color: colors.subText },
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
