/*
 * Lists the experiments as data for the experiment hook: each entry ties a feature flag to the
 * names that analytics receives for the experiment and its two variants. An entry without an
 * `enablement` gets the hook's default, half of the users.
 */
import { Feature } from '@/core/features';
import { Enablement, type Experiment } from './useFeatureBasedExperiment';

/**
 * `satisfies` checks each entry but keeps the exact keys, so a misspelt experiment name fails to
 * compile.
 */
export const experiments = {
  skipInitialQuestion: {
    feature: Feature.tovrikSkipInitialQuestionAppTest,
    experimentName: 'Tovrik Widget Initial Question Skipping',
    enabledVariantName: 'Tovrik Widget - Skip Initial Question',
    disabledVariantName: 'Tovrik Widget - Show Initial Question',
  },
  groupSessionRating: {
    feature: Feature.tovrikGroupSessionRatingAppTest,
    experimentName: 'Group Session Rating',
    enabledVariantName: 'Group Session Rating Shown',
    disabledVariantName: 'Group Session Rating Not Shown',
  },
  moneyBackGuarantee: {
    feature: Feature.tovrikMoneyBackGuaranteeAppTest,
    experimentName: 'Money Back Guarantee',
    enabledVariantName: 'Money Back Guarantee Shown',
    disabledVariantName: 'Money Back Guarantee Not Shown',
    enablement: Enablement.NINTY_PERCENT,
  },
} satisfies Record<string, Experiment>;
