/*
 * Fills the space of a list or feed that has nothing to show with a centered image, a title and,
 * where the mode has them, a subtitle and a button. The mode selects an entry of `panels`, which
 * holds all the texts, so callers supply only the mode, the button's action and extra styles.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { AppColors, H5, Margin, P1, Padding, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';
import type { Bitmap } from '@/platform/media/bitmap';

/**
 * `Feed` is 0 and therefore falsy, so compare a mode with undefined and don't test it for truth.
 */
export const EmptyStateMode = { Feed: 0, FeedComments: 1, Circles: 2, FeedFilters: 3, Other: 4 } as const;
export type EmptyStateMode = (typeof EmptyStateMode)[keyof typeof EmptyStateMode];

/**
 * Only the title is required. Without an image the circle icon is shown, and without a subtitle or
 * call to action that element is left out.
 */
type Panel = { image?: Bitmap; title: string; subtitle?: string; callToAction?: string };

/**
 * The `Record` type makes a new mode fail to compile until it has a panel. `t` runs when the
 * module loads, not at each render.
 */
const panels: Record<EmptyStateMode, Panel> = {
  [EmptyStateMode.Feed]: {
    title: t('Your feed is empty'),
    subtitle: t('Join new Circles to get your feed going'),
    callToAction: t('Discover Circles'),
  },
  [EmptyStateMode.FeedComments]: {
    image: CommonImages.feed.commentsEmpty,
    title: t('Be the first to comment!'),
  },
  [EmptyStateMode.Circles]: {
    title: t('No Circles to display'),
    subtitle: t('Create or join a Circle to get started'),
  },
  [EmptyStateMode.FeedFilters]: {
    title: t('No filters available'),
  },
  [EmptyStateMode.Other]: { title: t('No content to display') },
};

type Props = {
  /**
   * Defaults to `Other`, the most general text.
   */
  mode?: EmptyStateMode;
  /** Called by the call to action. */
  onPress?: () => void;
  /**
   * Applied after the panel's own style, so it can override the padding or the centering.
   */
  style?: StyleProp<ViewStyle>;
};

export function EmptyState({ mode = EmptyStateMode.Other, onPress, style }: Props) {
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
