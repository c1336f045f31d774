/*
 * Holds the rules, images and texts of the nutrition pillar in one object, and the help texts on
 * serving sizes. The screen, its tiles and its graph all read that object, so they agree on the
 * target and the categories. Several texts are functions, which translate when they are called and
 * not when the module is loaded.
 */
import { CommonImages } from '@/common/images';
import { CoachCategory } from '@/common/theme';
import { settings } from '@/core/config';
import { errors } from '@/core/errors';
import { t } from '@/core/i18n';
import { NutritionType, ObservationType, PillarTypes, trackingPropertiesForObservationType } from '@/graphql/coding';
import type { Bitmap } from '@/platform/media/bitmap';
import type { DayRules } from '../entries/useEntryChanges';
import { nutritionMaxServings } from '../limits/pillarLimits';
import type { PillarInfo } from '../sections/AboutPillar';

/** How many servings a quick add has. */
export const defaultServings = 1;

const images = CommonImages.tiles.pillarGraphics;

/**
 * The target is a goal that a day may exceed, while the maximum is the limit for a day: the screen
 * tests reach 25 servings against a target of 5. Images are keyed by English title, and the type
 * is partial because a category may have none.
 */
export const nutritionPillar: DayRules & PillarInfo & { images: Partial<Record<string, Bitmap>> } = {
  pillar: PillarTypes.Nutrition,
  images: { Fruits: images.fruits, Vegetables: images.vegetables, 'Nuts/Seeds/Oils': images.nuts },
  target: 5,
  maximum: nutritionMaxServings,
  // `count` selects the singular or the plural form. The screen tests expect "25 servings" in the
  // warning.
  maxWarning: () =>
    t('1a1b39cd7d707c46c927495a984095cd', {
      count: nutritionMaxServings,
      defaultValue_one: '{{count}} serving',
      defaultValue_other: '{{count}} servings',
    }),
  toastKey: 'nutrition',
  creationError: errors.ERROR_CREATING_NUTRITION,
  updateError: errors.ERROR_UPDATING_NUTRITION,
  tracking: trackingPropertiesForObservationType(ObservationType.Nutrition),
  learnMore: {
    subHeader: () => t('Healthy Plants'),
    text: () =>
      t(
        'A diet lacking in fruit, vegetable and other plant intake is one of the leading causes of early onset disease. Eating at least five servings of certain healthy plants every day helps to protect you against diabetes, heart disease, stroke, cancer, Alzheimer’s and other diseases.\n\nThe foods in this list are a curated choice of fruits, vegetables, nuts, seeds and oils that are worth eating every day. There are other good foods, and you can eat those besides.\n\nIn 2019, a study across nearly 200 countries found that eating too little healthy plant food is responsible for more deaths than any other risk, tobacco included.\n\nSo don’t count the calories of these plants. Just eat more of them.',
      ),
    url: settings.pillarFaqs.nutrition,
  },
  connect: {
    testID: 'connectNutrition',
    subtitle: () => t('Nutrition Coaches'),
    category: CoachCategory.Nutrition,
    sourceScreen: 'Nutrition Pillar',
  },
};

/** How much one serving is. */
export function getHelpText(type: NutritionType) {
  // Fruit and vegetables share one measure, while nuts, seeds and oils need two in one text.
  switch (type) {
    case NutritionType.Vegetable:
    case NutritionType.Fruit:
      return t('1 serving = 1 cup');
    case NutritionType.NutsSeeds:
      return t('1 serving:\nNuts and Seeds = 1/3 cup\nOils = 1 teaspoon');
    // Other types have no help text, so callers must cope with undefined.
    default:
      return undefined;
  }
}
