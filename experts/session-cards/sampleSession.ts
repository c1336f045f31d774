/*
 * Provides a single session and a series built from it. They start in 2099, so they count as
 * bookable unless a caller overrides the start or the places.
 */
import type { SessionData } from './session';

/** For the kit and the tests. */
export const sampleSession: SessionData = {
  id: 'session-shopping-list',
  title: 'One Shopping List, Five Dinners',
  description: 'We plan a week of dinners together. You leave with a list, a plan and fewer leftovers.',
  startTime: '2099-05-04T10:30:00Z',
  imageUrl: null,
  expert: { name: 'Priya Raman', image: null },
  pricing: { totalCost: 1500, discount: null },
  seriesParts: null,
  openSpots: 5,
  tags: [{ id: 'skill:zq:nutrition' }, { id: 'skill:other' }],
};

/**
 * The first part falls on the inherited start time, and the one free place brings out the singular
 * label.
 */
export const sampleSeries: SessionData = {
  ...sampleSession,
  id: 'session-more-plants',
  title: 'More Plants in Three Weeks',
  pricing: { totalCost: 4500, discount: { discountedCost: 3000 } },
  seriesParts: ['04', '11', '18'].map((day) => ({ date: `2099-05-${day}T10:30:00Z` })),
  openSpots: 1,
};
