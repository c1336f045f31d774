/*
 * Shows the post card in its three booking states, plus a discounted series.
 */
import { sampleSeries, sampleSession } from './sampleSession';
import type { SessionData } from './session';
import { TovrikSessionPostCard } from './TovrikSessionPostCard';

const card = (session: SessionData) => <TovrikSessionPostCard session={session} onPress={() => undefined} />;

/**
 * The ended sample still has five free places, so its past start alone closes it.
 */
export default {
  single: card(sampleSession),
  'series with a discount': card(sampleSeries),
  full: card({ ...sampleSession, openSpots: 0 }),
  ended: card({ ...sampleSession, startTime: '2020-01-01T10:00:00.000Z' }),
};
