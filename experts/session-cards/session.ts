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
  /** The parts of a series. */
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

/** The tags that a card shows. */
export const VISIBLE_TAG_NAMES: Record<string, (() => string) | undefined> = {
  [MOBILE_TOVRIK_TAGS.activity]: () => t('ecfc2dffe568c10a67dbc6d3724cfde2', { defaultValue: 'Activity' }),
  [MOBILE_TOVRIK_TAGS.fasting]: () => t('fasting-header-title', { defaultValue: 'Fasting' }),
  [MOBILE_TOVRIK_TAGS.meditation]: () => t('3ed75f7ff7027c6b702b53ed33913cb7', { defaultValue: 'Meditation' }),
  [MOBILE_TOVRIK_TAGS.nutrition]: () => t('cf6586f786c56ead1647fd78046397cd', { defaultValue: 'Nutrition' }),
  [MOBILE_TOVRIK_TAGS.sleep]: () => t('243924bfd56a682be235638b53961e09', { defaultValue: 'Sleep' }),
  [MOBILE_TOVRIK_TAGS.mentalhealth]: () => t('mental-health-skill-pill-label', { defaultValue: 'Mental Health' }),
};
