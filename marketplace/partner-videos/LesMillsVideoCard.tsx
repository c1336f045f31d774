/*
 * Lays out a partner video as a row, with a picture beside its title, facts and description, and
 * offers a placeholder of the same shape. The raw tags and duration pass through the helpers in
 * `partnerVideo`, which return undefined when there is nothing to show.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingImage, LoadingText } from '@/common/loading';
import { AppColors, B2, B3, H5, Margin, Padding } from '@/common/theme';
import type { LesMillsVideoFragment } from '../partnerVideos.generated';
import { durationText, intensityBadge } from './partnerVideo';

/**
 * Null thumbnails remove the picture, and the texts take the full width. An empty array still
 * keeps the 120-wide picture area, with an undefined uri.
 */
export function LesMillsVideoCard({ item }: { item: LesMillsVideoFragment }) {
  // An intensity without a known colour still gets a badge text, but is drawn as plain text: no
  // background, no padding and no `onDark`.
  const badge = intensityBadge(item.tags?.intensity);
  // A duration of 0 comes back as undefined, which matters below: a bare 0 rendered directly
  // inside a View is an error in React Native.
  const duration = durationText(item.duration);
  return (
    <View style={styles.card}>
      {item.thumbnails && (
        <LoadingImage
          source={{ uri: item.thumbnails[0]?.small ?? undefined }}
          resizeMode="cover"
          containerStyle={styles.picture}
        />
      )}
      <View style={styles.texts}>
        <H5 numberOfLines={2}>{item.title}</H5>
        <View style={styles.facts}>
          {badge && (
            <B2 onDark={Boolean(badge.color)} style={badge.color && [styles.badge, { backgroundColor: badge.color }]}>
              {badge.text}
            </B2>
          )}
          {duration && <B3>{duration}</B3>}
        </View>
        <B3 numberOfLines={2}>{item.description}</B3>
      </View>
    </View>
  );
}

/**
 * Uses the loaded card's styles, so the row keeps its minimum height and picture width when the
 * data arrives.
 */
export const LoadingLesMillsVideoCard = () => (
  <View style={styles.card}>
    <LoadingImage loading containerStyle={styles.picture} />
    <View style={styles.texts}>
      <LoadingText loading />
      <LoadingText loading loadingStyle={styles.shortLine} />
      <LoadingText loading />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 112,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: AppColors.border.gray,
    borderRadius: 10,
    backgroundColor: AppColors.white,
  },
  picture: { width: 120 },
  texts: { flex: 1, gap: Margin.mini, padding: Padding.medium },
  facts: { flexDirection: 'row', alignItems: 'center', gap: Margin.half },
  badge: { paddingHorizontal: Padding.half, borderRadius: 4, overflow: 'hidden' },
  shortLine: { width: '50%' },
});
