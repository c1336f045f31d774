/*
 * Fills a store with payment accounts, circles, their admins and one invitation, by calling put on
 * its tables directly rather than returning a Seed. The constants hold the rows, and
 * addManagedCircles walks through them when it is given the tables. A circle is written before the
 * member rows that carry its id, and the invitation comes last because it names one of these
 * circles.
 */
import type { Circle, Rows } from '../rows';
import type { Tables } from '../store/table';
import { jonasId, mayaId } from './people';

/**
 * Turns on all four posting rights. The choir circle is the one that uses it.
 */
const everything = { topLevelPost: true, comment: true, includeImages: true, includeLinks: true };

/**
 * Spread first in each circle, so a field written after it wins: the skaters replace ownerId with
 * "left" and the trial replaces it with "hanna".
 */
const common: Pick<Circle, 'type' | 'ownerId' | 'topicFocus'> = {
  type: 'public',
  ownerId: mayaId,
  topicFocus: ['EXERCISE'],
};

/** Circles that Maya can edit, except the one that she may join only if she meets every kind of requirement. */
const circles: (Circle & { admins: string[] })[] = [
  {
    ...common,
    id: 'circle-swimmers',
    name: 'Lake Swimmers',
    description: 'Cold water, warm soup. It has a language and a place, but no forum settings.',
    preferredLanguage: 'fi',
    geographicalArea: 'Oulu, Finland',
    admins: [mayaId],
  },
  {
    ...common,
    id: 'circle-choir',
    name: 'The Walking Choir',
    description: 'We sing uphill. Nothing is posted here automatically.',
    forumSettings: { userSettings: everything, notificationSettings: { ovra: null } },
    admins: [mayaId],
  },
  {
    ...common,
    id: 'circle-gardeners',
    name: 'Balcony Gardeners',
    description: 'Tomatoes on the fourth floor. Jonas helps to run it, and Robin has been invited to.',
    admins: [mayaId, jonasId],
  },
  {
    ...common,
    id: 'circle-skaters',
    name: 'Sunday Skaters',
    description: 'Its owner has left the app, so Maya is the only admin.',
    ownerId: 'left',
    admins: [mayaId],
  },
  {
    ...common,
    id: 'circle-trial',
    name: 'The Long Trial',
    description: 'A study group that takes only members who meet every requirement.',
    ownerId: 'hanna',
    restrictions: {
      age: { min: 18, max: 45 },
      weight: { min: 80, max: 90, unit: 'kg' },
      biologicalSex: { allowed: ['female'] },
      race: { allowed: ['asian', 'white'] },
      occupation: { allowed: ['education_training_or_library_occupations'] },
      exercisePattern: { allowed: ['multiple_times_per_week', 'every_day'] },
      dietaryPattern: { allowed: ['vegan'] },
      familyConditions: { allowed: ['asthma'] },
      diagnosedConditions: { allowed: ['asthma'] },
      primaryHealthConcerns: { allowed: ['losing_weight'] },
    },
    admins: ['hanna'],
  },
];

/** Maya has none yet, so that she can go through the onboarding. */
const paymentsAccounts: Rows['paymentsAccounts'][] = [
  { id: 'payments-jonas', userId: jonasId, status: 'COMPLETE', lastFour: '4242' },
  { id: 'payments-priya', userId: 'priya', status: 'PENDING' },
  { id: 'payments-tomas', userId: 'tomas', status: 'RESTRICTED_SOON', lastFour: '1881' },
  { id: 'payments-hanna', userId: 'hanna', status: 'RESTRICTED' },
];

export function addManagedCircles(data: Tables) {
  for (const account of paymentsAccounts) data.paymentsAccounts.put(account);
  // The admins list belongs to this seed alone, so it is taken off here and does not end up in the
  // stored circle row.
  for (const { admins, ...circle } of circles) {
    const circleId = data.circles.put(circle).id;
    // The member id joins circle and user, as in "circle-gardeners jonas", which gives one row per
    // pair. Members come from admins and not from ownerId, so "left" gets no row, and the trial
    // has no row for Maya.
    for (const userId of admins)
      data.circleMembers.put({
        id: `${circleId} ${userId}`,
        circleId,
        userId,
        joinedAt: '2025-09-01T12:00:00.000Z',
        isAdmin: true,
      });
  }
  data.circleInvitations.put({
    id: 'invitation-gardeners',
    circleId: 'circle-gardeners',
    email: 'robin.hale@example.org',
    asAdmin: true,
  });
}
