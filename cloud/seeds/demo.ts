import { agreements, CONSUMER_ACCOUNT_ID, consumerDatasetId } from '@/core/config/identifiers';
import type { AppConfig, Directive, Patient, Person, Seed } from '../rows';
import { agreementForm } from './agreements';
import { flags } from './flags';
import { habitRecords } from './habits';
import { jonas, maya } from './people';
import { projectTrackers } from './trackers';

export const lakeside = { accountId: 'lakeside', projectId: '3f8a6c1d-90b2-4e57-a1c4-7d2e5b9f6a01' };

export const everyTile: AppConfig = {
  homeTab: {
    tiles: ['pillarsTile', 'trackTile'],
    trackTileSettings: { title: 'My Trackers', useAccountFhirStore: false },
    pillarSettings: { useAccountFhirStore: false, advancedScreenTrackers: [] },
  },
  wearables: [],
  brand: { id: 'doderaz-outcomes' },
};

const patient = (person: Person, accountId: string, projectId: string): Patient => ({
  id: `${person.id}-${accountId}`,
  userId: person.id,
  accountId,
  projectId,
});

const accepted = (person: Person): Directive[] =>
  Object.values(agreements).map(({ id: projectId }) => ({
    id: `${person.id}-${projectId}`,
    userId: person.id,
    accountId: CONSUMER_ACCOUNT_ID,
    projectId,
    status: 'active',
    form: agreementForm(projectId),
  }));

/** Two people who take part in the same study. */
export function demo(now: Date): Seed {
  const people = [maya, jonas];
  const trackers = projectTrackers(lakeside.projectId);
  const accountIds = [CONSUMER_ACCOUNT_ID, lakeside.accountId];
  return {
    people,
    accounts: [
      { id: CONSUMER_ACCOUNT_ID, name: 'Norvale', description: 'Your own health records', products: ['ZRT'] },
      {
        id: lakeside.accountId,
        name: 'Lakeside Health Research',
        description: 'Everyday Wellness Study: how small habits change how we feel.',
        products: ['ZRT', 'QD'],
      },
    ],
    memberships: people.flatMap(({ id: userId }) =>
      accountIds.map((accountId) => ({ id: `${userId} ${accountId}`, userId, accountId })),
    ),
    projects: [
      { id: lakeside.projectId, accountId: lakeside.accountId, name: 'Everyday Wellness Study', appConfig: everyTile },
    ],
    patients: people.flatMap((person) => [
      patient(person, CONSUMER_ACCOUNT_ID, consumerDatasetId),
      patient(person, lakeside.accountId, lakeside.projectId),
    ]),
    trackers,
    forms: Object.values(agreements).map(({ id: projectId }) => ({ id: projectId, form: agreementForm(projectId) })),
    directives: people.flatMap(accepted),
    flags,
    ...habitRecords(
      trackers,
      { userId: maya.id, patientId: `${maya.id}-${CONSUMER_ACCOUNT_ID}`, accountId: lakeside.accountId },
      now,
    ),
  };
}
