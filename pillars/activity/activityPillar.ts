/*
 * Describes the activity pillar to the shared minutes screens: its catalogue, images, limits,
 * texts, errors and edit route. It holds data and small functions and no state. Texts for the user
 * are functions, so they are translated when shown and not when the module loads.
 */
import { CommonImages } from '@/common/images';
import { CoachCategory } from '@/common/theme';
import { settings } from '@/core/config';
import { errors } from '@/core/errors';
import { numberFormatters } from '@/core/format';
import { t } from '@/core/i18n';
import { PillarTypes, ProcedureType, trackingPropertiesForProcedureType } from '@/graphql/coding';
import { SEARCH_ACTIVITY_VARS } from '../catalogues';
import { activityMaxSeconds } from '../limits/pillarLimits';
import type { MinutesPillar } from '../minutes/minutesPillar';
import { RecentProcedureKeys } from '../recents/recentProcedures';
import { editActivityRoute } from '../routes';

const images = CommonImages.tiles.pillarGraphics;

/**
 * The units differ: `target` and `maximum` are in minutes, `quickAddSeconds` in seconds. A quick
 * add of 30 * 60 = 1800 seconds thus reaches the target of 30.
 */
export const activityPillar: MinutesPillar = {
  pillar: PillarTypes.Activity,
  procedureType: ProcedureType.Activity,
  catalogue: SEARCH_ACTIVITY_VARS,
  images: {
    Cardio: images.cardio,
    'Flexibility & Balance': images.flexibility,
    HIIT: images.hiit,
    'Strength Training': images.strength,
  },
  target: 30,
  quickAddSeconds: 30 * 60,
  maximum: activityMaxSeconds / 60,
  // Takes hours, while `maximum` is in minutes. A limit of 7200 seconds, for example, would give 2
  // here and 120 there.
  maxWarning: () => numberFormatters.formatHours(activityMaxSeconds / 3600),
  recentsKey: RecentProcedureKeys.activity,
  toastKey: 'activity',
  tracking: trackingPropertiesForProcedureType(ProcedureType.Activity),
  creationError: errors.ERROR_CREATING_ACTIVITY,
  updateError: errors.ERROR_UPDATING_ACTIVITY,
  editRoute: editActivityRoute,
  recentsTitle: () => t('Add Recent Activities'),
  learnMore: {
    subHeader: () => t('Activity'),
    // The English text is itself the key passed to `t`, so any edit to it also changes the key.
    // The blank lines separate paragraphs.
    text: () =>
      t(
        'Regular exercise lowers the risk of many diseases that come with age, among them heart disease, type 2 diabetes, several cancers and dementia.\n\nWhile you move, your muscles take up sugar from the blood and your heart learns to do the same work with fewer beats. Blood pressure, blood fats and inflammation fall over the following weeks.\n\nStrength matters as much as endurance. Muscle and bone that are used stay with you for longer, and protect you from falls.\n\nAim for at least 30 minutes of structured exercise a day, with a mix of aerobic and strength activities.',
      ),
    url: settings.pillarFaqs.activity,
  },
  sync: {
    subtitle: () => t('Sync Activities'),
    text: () => t('You can automatically sync your activity pillar data.'),
  },
  connect: {
    subtitle: () => t('Fitness Coaches'),
    category: CoachCategory.Activity,
    sourceScreen: 'Activity Pillar',
  },
};
