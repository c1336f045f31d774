import { CommonImages } from '@/common/images';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import type { MoodV2Fragment } from '@/graphql/mainApiFragments.generated';
import type { OfficialMoodType } from '@/graphql/schemaTypes.generated';
import type { Bitmap } from '@/platform/media/bitmap';

type MoodDisplay = { color: string; text: string; shortText: string; image?: Bitmap };

const { moods } = CommonImages;

const displays = (): Record<OfficialMoodType | 'custom', MoodDisplay> => ({
  custom: {
    color: AppColors.subtitleGray,
    image: moods.custom,
    text: t('07370fae8aa439fc3f24dd2a6a54db2d', { defaultValue: 'Create a custom mood' }),
    shortText: t('b314347d4f5040dacfbadb021eda3b2a', { defaultValue: 'My Mood' }),
  },
  AWESOME: {
    color: AppColors.mood.green,
    image: moods.awesome,
    text: t('9a576754ea836dc77c65f0be29c5ca18', { defaultValue: 'I Feel Awesome' }),
    shortText: t('d9673f3128fcfbd70d040f7dc18afbd8', { defaultValue: 'Awesome' }),
  },
  EUPHORIC: {
    color: AppColors.mood.blue,
    image: moods.euphoric,
    text: t('0822be0b82cb929bbdd30dae92805d5e', { defaultValue: 'I Feel Euphoric' }),
    shortText: t('955f66a627962993589996931a819c34', { defaultValue: 'Euphoric' }),
  },
  GOOD: {
    color: AppColors.mood.orange,
    image: moods.good,
    text: t('b5dc30a0e89743a95b7e503a7363f82a', { defaultValue: 'I Feel Good' }),
    shortText: t('0c6ad70beb3a7e76c3fc7adab7c46acc', { defaultValue: 'Good' }),
  },
  STARVING: {
    color: AppColors.mood.red,
    image: moods.starving,
    text: t('09b1035b18d79255bec205f162e524a3', { defaultValue: "I'm Starving" }),
    shortText: t('1231c8de2d0c9fc575946f4586cdd0e0', { defaultValue: 'Starving' }),
  },
  STRUGGLING: {
    color: AppColors.mood.purple,
    image: moods.struggling,
    text: t('f0d2dee4bf7b6651f921f21ae21ff65c', { defaultValue: "I'm Struggling" }),
    shortText: t('e0824d853c2c70952181a5c90d9de0fd', { defaultValue: 'Struggling' }),
  },
});

export const isCustomMood = (mood: MoodV2Fragment) => mood.__typename === 'CustomMood';

/** Also takes a mood that only a newer server knows, and gives it no texts and no image. */
export function moodV2Display(mood?: MoodV2Fragment | null): MoodDisplay {
  const kind = mood && (isCustomMood(mood) ? 'custom' : mood.moodType);
  return (kind && displays()[kind]) || { color: AppColors.mood.blue, text: '', shortText: '' };
}
