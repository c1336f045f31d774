import { t } from '@/core/i18n';

/** The English titles, by code, of the items that have an image. The server titles them in the user's language. */
const englishTitles = new Map([
  ['food-1', 'Fruits'],
  ['food-2', 'Nuts/Seeds/Oils'],
  ['food-4', 'Vegetables'],
  ['act-1', 'Cardio'],
  ['act-2', 'Flexibility & Balance'],
  ['act-3', 'HIIT'],
  ['act-4', 'Strength Training'],
  ['003', 'Meditating'],
  ['006', 'Mindful Yoga'],
  ['007', 'Breathing'],
  ['008', 'Prayer'],
  // The tracker itself, because sleep has no items.
  ['5d9e8c30-7a44-4b1c-8a55-2f6b9d1e0004', 'Sleep'],
]);

/** Finds an item's image in every language. An item with another code is recognised only by an English title. */
export const englishTitleOf = ({ code, display }: { code?: string | null; display?: string | null }) =>
  englishTitles.get(code ?? '') ?? display ?? '';

/** Translates the title of a food, activity or mindfulness item, unless the server has done so already. */
export function getInternationalizedTitleByType(text: string | null | undefined): string {
  switch (text) {
    case 'Sleep':
      return t('Sleep');
    case 'Vegetables':
      return t('Vegetables');
    case 'Nuts/Seeds':
      return t('Nuts/Seeds');
    case 'Starchy':
      return t('Starchy');
    case 'Fruits':
      return t('Fruits');
    case 'Breathing':
      return t('Breathing');
    case 'Meditating':
      return t('Meditating');
    case 'Yoga':
      return t('Yoga');
    case 'Prayer':
      return t('Prayer');
    case 'Guided Meditations':
      return t('Guided Meditations');
    case 'Mindful Yoga':
      return t('Mindful Yoga');
    case 'Flexibility & Balance':
      return t('Flexibility & Balance');
    case 'Strength Training':
      return t('Strength Training');
    case 'Cardio':
      return t('Cardio');
    case 'Nuts/Seeds/Oils':
      return t('Nuts/Seeds/Oils');
    case 'HIIT':
      return t('HIIT');
    default:
      return text ?? '';
  }
}
