/*
 * Keeps the title of every topic in one table, from which both the editor's options and the titles
 * shown for a circle are derived. The Record type makes the compiler demand an entry for each
 * CircleTopicFocus. Titles are translated once, when the module loads.
 */
import { t } from '@/core/i18n';
import type { CircleTopicFocus } from '@/graphql/schemaTypes.generated';

/** In the order in which an editor offers them. */
export const circleFocusItems: Record<CircleTopicFocus, { title: string }> = {
  GENERAL_FASTING: { title: t('00def8a0c0f2121b5918c09177b5b251', { defaultValue: 'General Fasting' }) },
  BEGINNER_FASTING: { title: t('a0999376a91fec9fdbdfab7c745e6ec5', { defaultValue: 'Beginner Fasting' }) },
  OMAD: { title: t('29d6c88e5fb2ab1d5648d45a0e72fd77', { defaultValue: 'OMAD' }) },
  FIVE_TWO: { title: t('dc676a1405114d4fecda3f21a08b17b5', { defaultValue: '5:2' }) },
  WEIGHT_LOSS: { title: t('bcdc01d83bfb31c85ec47efc0642304e', { defaultValue: 'Weight Loss' }) },
  NUTRITION: { title: t('cf6586f786c56ead1647fd78046397cd', { defaultValue: 'Nutrition' }) },
  EXERCISE: { title: t('ef8fb97d271d5d2e855498ac9a9b41b7', { defaultValue: 'Exercise' }) },
  SLEEP: { title: t('243924bfd56a682be235638b53961e09', { defaultValue: 'Sleep' }) },
  MINDFULNESS: { title: t('44be2a3f9cfc36a438b08e20c04edab4', { defaultValue: 'Mindfulness' }) },
  REVERSING_DIABETES: { title: t('17270a2ef307b206190f689ba8d195bd', { defaultValue: 'Reversing Diabetes' }) },
  HEALTHY_AGING: { title: t('554f11130936bea85c9f5d69c6103907', { defaultValue: 'Healthy Aging' }) },
  KETO: { title: t('5488661ab716f0990fb66dbd3633a6a5', { defaultValue: 'Keto' }) },
  FAITH_BASED_FASTING: { title: t('d178ca4066b8c80c9055a8a37e5b42ed', { defaultValue: 'Faith Based Fasting' }) },
  QUANTIFIED_SELF: { title: t('20053a58f66321cc834d0b4c4d25cd0a', { defaultValue: 'Quantified Self' }) },
  CANCER: { title: t('7463543d784aa59ca86359a50ef58c8e', { defaultValue: 'Cancer' }) },
  SCIENTIFIC_RESEARCH: { title: t('6190463d1a5d256fcac97abc5e361549', { defaultValue: 'Scientific Research' }) },
};

/**
 * Object.entries keeps the order in which these keys are written, so moving an entry in the table
 * moves its option. The first one is { value: 'GENERAL_FASTING', label: 'General Fasting' }.
 */
export const circleFocusOptions = Object.entries(circleFocusItems).map(([value, { title }]) => ({
  value,
  label: title,
}));

/** Leaves out the topics that a newer server has added. */
export const circleFocusTitles = (topics: readonly CircleTopicFocus[] | null | undefined) =>
  (topics ?? []).flatMap((topic) => {
    // The type promises a known topic, but the server's value is not checked against it at run
    // time, and reading title of a missing entry would throw. An unknown topic is logged and adds
    // nothing, so KETO followed by an unknown value gives just ['Keto'].
    if (Object.hasOwn(circleFocusItems, topic)) return circleFocusItems[topic].title;
    console.warn(`Unaccounted for value from the server, need to update client for topic focus value of ${topic}`);
    return [];
  });
