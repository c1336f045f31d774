import { t } from '@/core/i18n';

/** Translates the title of a food, activity or mindfulness item, which the server has only in English. */
export function getInternationalizedTitleByType(text: string | null | undefined): string {
  switch (text) {
    case 'Sleep':
      return t('243924bfd56a682be235638b53961e09', { defaultValue: 'Sleep' });
    case 'Vegetables':
      return t('5d02dbfaa091187a8f81eedc045de39f', { defaultValue: 'Vegetables' });
    case 'Nuts/Seeds':
      return t('38146cfb5c6af78ceca9089f3b4677d1', { defaultValue: 'Nuts/Seeds' });
    case 'Starchy':
      return t('c5f7aba02c638bc06774e3244babbd32', { defaultValue: 'Starchy' });
    case 'Fruits':
      return t('a36ef47851e2b0fce36c1148d152749a', { defaultValue: 'Fruits' });
    case 'Breathing':
      return t('bd287902a5fab6250f112d5312368348', { defaultValue: 'Breathing' });
    case 'Meditating':
      return t('20dc9ab8d6601f6b0489ecab6f979729', { defaultValue: 'Meditating' });
    case 'Yoga':
      return t('8be1c94fdc10945f5704322b08faa2a2', { defaultValue: 'Yoga' });
    case 'Prayer':
      return t('10a51ece9386182d96378516741203f6', { defaultValue: 'Prayer' });
    case 'Guided Meditations':
      return t('0d3aba3833747b1374dd331af372802a', { defaultValue: 'Guided Meditations' });
    case 'Mindful Yoga':
      return t('77eace35223a5c705e280870881879bb', { defaultValue: 'Mindful Yoga' });
    case 'Flexibility & Balance':
      return t('ea9e5a751fcb4a13e87db199ae995a55', { defaultValue: 'Flexibility & Balance' });
    case 'Strength Training':
      return t('37b5c5f86d2580c16257b583fceceb90', { defaultValue: 'Strength Training' });
    case 'Cardio':
      return t('f16b620fd09d68daceefad78891b4dbd', { defaultValue: 'Cardio' });
    case 'Nuts/Seeds/Oils':
      return t('bd6e4ec5a930bfeabf8030f92d93bc36', { defaultValue: 'Nuts/Seeds/Oils' });
    case 'HIIT':
      return t('a1a62c9e7acdfca79f35413d02294b56', { defaultValue: 'HIIT' });
    default:
      return text ?? '';
  }
}
