/*
 * Maps each topic that a circle can focus on to its title, and derives from that one table both
 * the choices for an editor and the titles to display.
 */
import { t } from '@/core/i18n';
import type { CircleTopicFocus } from '@/graphql/schemaTypes.generated';

/** In the order in which an editor offers them. */
export const circleFocusItems: Record<CircleTopicFocus, { title: string }> = {
  GENERAL_FASTING: { title: t('General Fasting') },
  BEGINNER_FASTING: { title: t('Beginner Fasting') },
  OMAD: { title: t('OMAD') },
  FIVE_TWO: { title: t('5:2') },
  WEIGHT_LOSS: { title: t('Weight Loss') },
  NUTRITION: { title: t('Nutrition') },
  EXERCISE: { title: t('Exercise') },
  SLEEP: { title: t('Sleep') },
  MINDFULNESS: { title: t('Mindfulness') },
  REVERSING_DIABETES: { title: t('Reversing Diabetes') },
  HEALTHY_AGING: { title: t('Healthy Aging') },
  KETO: { title: t('Keto') },
  FAITH_BASED_FASTING: { title: t('Faith Based Fasting') },
  QUANTIFIED_SELF: { title: t('Quantified Self') },
  CANCER: { title: t('Cancer') },
  SCIENTIFIC_RESEARCH: { title: t('Scientific Research') },
};

/**
 * Keeps the order of the table, since string keys like these are listed in the order of insertion.
 */
export const circleFocusOptions = Object.entries(circleFocusItems).map(([value, { title }]) => ({
  value,
  label: title,
}));

/** Leaves out the topics that a newer server has added. */
export const circleFocusTitles = (topics: readonly CircleTopicFocus[] | null | undefined) =>
  (topics ?? []).flatMap((topic) => {
    // Only the table's own keys count, so a name such as `toString`, which every object inherits,
    // isn't taken for a topic. With SLEEP and an unknown topic the result is just the title of
    // SLEEP, because `flatMap` drops the empty array.
    if (Object.hasOwn(circleFocusItems, topic)) return circleFocusItems[topic].title;
    console.warn(`Unaccounted for value from the server, need to update client for topic focus value of ${topic}`);
    return [];
  });
