/*
 * Renders a centered panel for a place with nothing to show: an image, a title and, where the mode
 * has them, a subtitle and a button. The mode picks the texts from a fixed table, and the caller
 * supplies just the button's handler and extra styles.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { AppColors, H5, Margin, P1, Padding, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';
import type { Bitmap } from '@/platform/media/bitmap';

/**
 * Feed is 0 and therefore falsy. Compare a mode with these constants and don't test it for truth,
 * or Feed would be taken for no mode.
 */
export const EmptyStateMode = { Feed: 0, FeedComments: 1, Circles: 2, FeedFilters: 3, Other: 4 } as const;
/**
 * The union of the values above, 0 to 4, under the same name as the object.
 */
export type EmptyStateMode = (typeof EmptyStateMode)[keyof typeof EmptyStateMode];

type Panel = { image?: Bitmap; title: string; subtitle?: string; callToAction?: string };

/**
 * The Record type demands a panel for each mode, so a new mode doesn't compile without one. The
 * texts are translated once, when the module loads.
 */
const panels: Record<EmptyStateMode, Panel> = {
  [EmptyStateMode.Feed]: {
    title: t('03d8d419f626fb31e64d34a061104792', { defaultValue: 'Your feed is empty' }),
    subtitle: t('cf376b1c70a9bbe24e5407574f3cda64', { defaultValue: 'Join new Circles to get your feed going' }),
    callToAction: t('a6e64e3d1c76d385a3d3be10382afe6d', { defaultValue: 'Discover Circles' }),
  },
  [EmptyStateMode.FeedComments]: {
    image: CommonImages.feed.commentsEmpty,
    title: t('a7af48a650a0f5b24291f8904fda0ce1', { defaultValue: 'Be the first to comment!' }),
  },
  [EmptyStateMode.Circles]: {
    title: t('44f7d3cbb1051744af555e4564e01ce4', { defaultValue: 'No Circles to display' }),
    subtitle: t('2aa043f38935c73b78f5c6062b81de2b', { defaultValue: 'Create or join a Circle to get started' }),
  },
  [EmptyStateMode.FeedFilters]: {
    title: t('508e0b8946ad88b30e6766a799dd258c', { defaultValue: 'No filters available' }),
  },
  [EmptyStateMode.Other]: { title: t('3089e8be59dcc8d0d7eb633a142f1372', { defaultValue: 'No content to display' }) },
};

type Props = {
  mode?: EmptyStateMode;
  /** Called by the call to action. */
  onPress?: () => void;
  /**
   * Comes after the panel's own style, so it can override values such as `flex: 1`.
   */
  style?: StyleProp<ViewStyle>;
};

export function EmptyState({ mode = EmptyStateMode.Other, onPress, style }: Props) {
  // A panel without an image gets the circle icon: Feed shows it, while FeedComments has its own
  // picture.
  const { image = CommonImages.circles.circleIcon, title, subtitle, callToAction } = panels[mode];
  return (
    <View testID="EmptyState" style={[styles.panel, style]}>
      <Image source={image} resizeMode="contain" style={styles.image} />
      <H5 style={textStyles.centerAlign}>{title}</H5>
      {subtitle && <P1 style={styles.subtitle}>{subtitle}</P1>}
      {callToAction && (
        <ZQButton
          testID="call-to-action"
          type={ZQButtonType.text}
          size={ZQButtonSize.lg}
          tintColor={AppColors.ovraBlue}
          title={callToAction}
          onPress={onPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Margin.half, padding: Padding.large },
  image: { width: 80, height: 80, marginBottom: Margin.half },
  subtitle: { color: AppColors.text.gray, textAlign: 'center' },
});
