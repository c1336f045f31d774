/*
 * Draws a section's title, marked as a level two heading for screen readers, with an optional link
 * beside it.
 */
import { StyleSheet, View } from 'react-native';
import { LinkButton } from '@/common/buttons';
import { AppColors, fontSizes, Margin, Padding, Title, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';

type Props = {
  title: string;
  /** The props of the "See All" link. */
  seeAll?: { accessibilityLabel: string; accessibilityHint?: string; testID: string; onPress: () => void };
};

/**
 * The visible text is the same "See All" in each section, so the accessibility label has to say
 * what is meant. `title` comes after the spread and so can't be overridden by `seeAll`.
 */
export const SectionHeading = ({ title, seeAll }: Props) => (
  <View style={styles.row}>
    <Title role="heading" aria-level={2} style={styles.title}>
      {title}
    </Title>
    {seeAll && <LinkButton {...seeAll} title={t('See All')} textStyle={styles.link} />}
  </View>
);

/**
 * The title takes the free width, which pushes the link to the far edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.medium,
    padding: Padding.standard,
    paddingBottom: Padding.half,
  },
  title: { flex: 1 },
  link: { ...textStyles.semibold, fontSize: fontSizes.large, color: AppColors.textDarkerBlue },
});
