/*
 * Describes the mindful pillar as data for the shared minutes screens: its entries, tiles, target,
 * limit, texts and routes. Texts that are translated or formatted are functions, so that they
 * follow the language at the time they are shown and not the one at import. Units differ between
 * the fields: `target` and `maximum` are in minutes, `quickAddSeconds` is in seconds.
 */
import { CommonImages } from '@/common/images';
import { CoachCategory } from '@/common/theme';
import { settings } from '@/core/config';
import { errors } from '@/core/errors';
import { numberFormatters } from '@/core/format';
import { t } from '@/core/i18n';
import { PillarTypes, ProcedureType, trackingPropertiesForProcedureType } from '@/graphql/coding';
import { SEARCH_MINDFUL_VARS } from '../catalogues';
import { mindfulMaxSeconds } from '../limits/pillarLimits';
import type { MinutesPillar } from '../minutes/minutesPillar';
import { RecentProcedureKeys } from '../recents/recentProcedures';
import { editMindfulRoute } from '../routes';

const images = CommonImages.tiles.pillarGraphics;

/**
 * The keys of `images` are the English titles of the types, because the grid of tiles looks an
 * image up by that title in every language. A type whose English title isn't a key here gets a
 * tile without an image.
 */
export const mindfulPillar: MinutesPillar = {
  pillar: PillarTypes.Mindful,
  procedureType: ProcedureType.Mindful,
  catalogue: SEARCH_MINDFUL_VARS,
  images: {
    Breathing: images.breathing,
    Meditating: images.meditation,
    Prayer: images.prayer,
    'Mindful Yoga': images.yoga,
  },
  target: 20,
  quickAddSeconds: 10 * 60,
  maximum: mindfulMaxSeconds / 60,
  // The same limit as `maximum`, but in hours: 7200 seconds would be 120 there and 2 here.
  maxWarning: () => numberFormatters.formatHours(mindfulMaxSeconds / 3600),
  recentsKey: RecentProcedureKeys.mindful,
  toastKey: 'mindful',
  tracking: trackingPropertiesForProcedureType(ProcedureType.Mindful),
  creationError: errors.ERROR_CREATING_MEDITATING,
  updateError: errors.ERROR_UPDATING_MEDITATING,
  editRoute: editMindfulRoute,
  recentsTitle: () => t('Add Recent Events'),
  remembersQuickAdds: true,
  learnMore: {
    subHeader: () => t('Mindfulness'),
    text: () =>
      t(
        'Mindfulness is the practice of noticing what happens in this moment, within you and around you, without judging it. It trains a calm and steady mind.\n\nPeople have practised it for centuries, in many cultures and traditions. Today it is also taught in hospitals, schools and workplaces.\n\nYou pay attention to your breath, your body, your thoughts and your feelings, and return to them whenever your mind wanders. With regular practice many people feel less stress, sleep better and concentrate more easily.',
      ),
    url: settings.pillarFaqs.mindfulness,
  },
  connect: {
    testID: 'connectMeditation',
    subtitle: () => t('Meditation Coaches'),
    category: CoachCategory.Mindful,
    sourceScreen: 'Mindful Pillar',
  },
};
