import { t } from '@/core/i18n';

/** What the cards show of a group session. Amounts are in cents. */
export type SessionData = {
  id: string;
  title: string | null;
  description: string | null;
  startTime: string | null;
  imageUrl: string | null;
  expert: { name: string | null; image: { url: string | null } | null } | null;
  pricing: { totalCost: number | null; discount: { discountedCost: number | null } | null } | null;
  seriesParts: readonly { date: string | null }[] | null;
  openSpots: number | null;
  tags: readonly { id: string }[] | null;
};

/** Why a session can't be booked any more, or 'open'. */
export function bookingStateOf({ startTime, openSpots }: Pick<SessionData, 'startTime' | 'openSpots'>, now: Date) {
  if (startTime && new Date(startTime) < now) return 'ended';
  return openSpots === 0 ? 'full' : 'open';
}

/** The expert service's skill tags of the app's pillars. */
export const MOBILE_TOVRIK_TAGS = {
  activity: 'skill:zq:activity',
  fasting: 'skill:zq:fasting',
  meditation: 'skill:zq:meditation',
  nutrition: 'skill:zq:nutrition',
  sleep: 'skill:zq:sleep',
  mentalhealth: 'skill:zq:mentalhealth',
} as const;

export const VISIBLE_TAG_NAMES: Record<string, (() => string) | undefined> = {
  [MOBILE_TOVRIK_TAGS.activity]: () => t('Activity'),
  [MOBILE_TOVRIK_TAGS.fasting]: () => t('fasting-header-title', { defaultValue: 'Fasting' }),
  [MOBILE_TOVRIK_TAGS.meditation]: () => t('Meditation'),
  [MOBILE_TOVRIK_TAGS.nutrition]: () => t('Nutrition'),
  [MOBILE_TOVRIK_TAGS.sleep]: () => t('Sleep'),
  [MOBILE_TOVRIK_TAGS.mentalhealth]: () => t('mental-health-skill-pill-label', { defaultValue: 'Mental Health' }),
};
