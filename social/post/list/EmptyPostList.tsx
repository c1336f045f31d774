/*
 * Shows an icon, a title and an optional subtitle, centred in a column, where a list has no posts.
 */
import SpeechBubbleIcon from 'lucide-react-native/icons/message-square';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { AppColors } from '@/common/theme';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';

type Props = {
  title: string;
  /**
   * If missing or empty, its text isn't rendered at all, so the column adds no gap for it.
   */
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
};

export const EmptyPostList = ({ title, subtitle, subtitleStyle }: Props) => (
  <View style={styles.column}>
    <SpeechBubbleIcon size={24} color={AppColors.errorGray} />
    <Text style={styles.title}>{title}</Text>
    {!!subtitle && <Text style={[styles.subtitle, subtitleStyle]}>{subtitle}</Text>}
  </View>
);

/**
 * `as const` keeps 'center' a literal type. As a plain string it wouldn't fit the `textAlign` of a
 * style.
 */
const text = { fontWeight: fontWeight.medium, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing._2 },
  title: { ...text, fontSize: fontSize.lg, color: colors.text2 },
  subtitle: { ...text, fontSize: fontSize.xs, lineHeight: 16, color: colors.text3 },
});
