import { t } from '@/core/i18n';

/** Translates the title of a food, activity or mindfulness item, which the server has only in English. */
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
