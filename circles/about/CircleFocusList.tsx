/*
 * Turns a circle's topic focuses into titles and draws each as a pill in a wrapping row, with a
 * fallback if no title results. The About page uses the titled variant, which keeps the default
 * fallback.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppColors, B2, Margin, P1, Padding } from '@/common/theme';
import { t } from '@/core/i18n';
import type { CircleTopicFocus } from '@/graphql/schemaTypes.generated';
import { circleFocusTitles } from '../model/circleFocusItems';
import { CircleAboutSection } from './CircleAboutSection';

export const Pill = ({ children }: PropsWithChildren) => (
  <View style={styles.pill}>
    <B2>{children}</B2>
  </View>
);

type Props = {
  circleFocuses: readonly CircleTopicFocus[];
  /**
   * Replaces the 'None selected' text. Passing null shows nothing, because the default applies to
   * undefined only.
   */
  fallback?: ReactNode;
  /** The content of an extra pill before the topics. */
  children?: ReactNode;
};

/**
 * The extra pill doesn't count as a topic: with children and no topics, both the pill and the
 * fallback appear.
 */
export function CircleFocusList({ circleFocuses, fallback = <NoneSelected />, children }: Props) {
  // Emptiness is judged by the titles and not by the focuses that came in. The titles also serve
  // as React keys, so they have to be distinct.
  const titles = circleFocusTitles(circleFocuses);
  return (
    <View style={styles.list}>
      {children ? <Pill>{children}</Pill> : null}
      {titles.length === 0 ? fallback : titles.map((title) => <Pill key={title}>{title}</Pill>)}
    </View>
  );
}

const NoneSelected = () => <P1>{t('None selected')}</P1>;

export const CircleFocusPreview = ({ circleFocuses }: Pick<Props, 'circleFocuses'>) => (
  <CircleAboutSection title={t('Circle Focus')}>
    <CircleFocusList circleFocuses={circleFocuses} />
  </CircleAboutSection>
);

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Margin.half },
  pill: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: AppColors.borderGray,
    borderRadius: 16,
    paddingHorizontal: Padding.medium,
    paddingVertical: Margin.mini,
  },
});
