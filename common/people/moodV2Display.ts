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
    text: t('Create a custom mood'),
    shortText: t('My Mood'),
  },
  AWESOME: {
    color: AppColors.mood.green,
    image: moods.awesome,
    text: t('I Feel Awesome'),
    shortText: t('Awesome'),
  },
  EUPHORIC: {
    color: AppColors.mood.blue,
    image: moods.euphoric,
    text: t('I Feel Euphoric'),
    shortText: t('Euphoric'),
  },
  GOOD: {
    color: AppColors.mood.orange,
    image: moods.good,
    text: t('I Feel Good'),
    shortText: t('Good'),
  },
  STARVING: {
    color: AppColors.mood.red,
    image: moods.starving,
    text: t("I'm Starving"),
    shortText: t('Starving'),
  },
  STRUGGLING: {
    color: AppColors.mood.purple,
    image: moods.struggling,
    text: t("I'm Struggling"),
    shortText: t('Struggling'),
  },
});

export const isCustomMood = (mood: MoodV2Fragment) => mood.__typename === 'CustomMood';

/** A mood that this version of the app doesn't know gets no texts and no image. */
export function moodV2Display(mood?: MoodV2Fragment | null): MoodDisplay {
  const kind = mood && (isCustomMood(mood) ? 'custom' : mood.moodType);
  return (kind && displays()[kind]) || { color: AppColors.mood.blue, text: '', shortText: '' };
}
