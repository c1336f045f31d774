/*
 * Builds the complete demo data for a given moment from the smaller seeds. What people record day
 * by day comes from dailyRecords, which is separate so that the demo can be continued at a later
 * time with its first start unchanged. The demo function adds accounts, patients, agreements and
 * the rest, then passes the result through withPosts and finally withChallenges. Patients,
 * trackers and agreements don't depend on the time, while goals, fasts and enrollments are dated
 * back from it.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { agreements, CONSUMER_ACCOUNT_ID, consumerDatasetId } from '@/core/config/identifiers';
import type { Directive, Patient, Person, Seed } from '../rows';
import { day } from '../times';
import { agreementForm } from './agreements';
import { withChallenges } from './challenges';
import { educationContent, partnerVideos } from './education';
import { expertService } from './experts';
import { nightlyFasts } from './fasts';
import { flags } from './flags';
import { habitRecords } from './habits';
import { answerCoding, healthProfile } from './healthProfile';
import { marketplace } from './marketplace';
import { jonasId, mayaId, people } from './people';
import { pillarRecords } from './pillars';
import { withPosts } from './posts';
import { harbor, lakeside, projects, studyForm } from './projects';
import { social } from './social';
import { surveys } from './surveys';
import { projectTrackers } from './trackers';
import { connectedWearable } from './wearables';

/**
 * Handed out in turn by a person's position: the fifth person lives in Duluth again.
 */
const homes = [
  { country: 'USA', state: 'Minnesota', city: 'Duluth', postalCode: '55802' },
  { country: 'CAN', state: 'Ontario', city: 'Toronto', postalCode: 'M5V 2T6' },
  { country: 'DEU', state: 'Bavaria', city: 'Munich', postalCode: '80331' },
  { country: 'USA', state: 'Oregon', city: 'Portland', postalCode: '97201' },
];

/**
 * The values vary with the position and not at random, so that each build gives the same patient.
 * For index 5, the year is 1968 + 35 % 30 = 1973 and the month 5 % 9 + 1 = 6, which makes
 * 1973-06-14. The month stays between 1 and 9, as the fixed zero in front of it needs. The id
 * joins user and account, and the goals and habits below spell out the same form to refer to
 * Maya's patient.
 */
const consumerPatient = ({ id: userId }: Person, index: number): Patient => ({
  id: `${userId}-${CONSUMER_ACCOUNT_ID}`,
  userId,
  accountId: CONSUMER_ACCOUNT_ID,
  projectId: consumerDatasetId,
  birthDate: `${1968 + ((index * 7) % 30)}-0${(index % 9) + 1}-14`,
  gender: index % 2 ? 'male' : 'female',
  address: [{ use: 'home', ...homes[index % homes.length] }],
  extension: [
    {
      url: codeSystems.hl7Race,
      valueCodeableConcept: answerCoding('abc8b043-a744-44cf-baf1-4bd8735ade5a', `00${(index % 6) + 1}0`),
    },
  ],
  privacy: {
    DEMOGRAPHIC: index % 4 === 3 ? 'PRIVATE' : 'PUBLIC',
    HEALTH_HISTORY: 'PRIVATE',
    LIFESTYLE: 'PUBLIC',
    PILLARS: 'PUBLIC',
    PROGRESS_GRAPHS: 'PRIVATE',
  },
});

/**
 * Gives a person one active directive for each agreement. Its form comes from the same
 * agreementForm call as the row in forms.
 */
const accepted = ({ id: userId }: Person): Directive[] =>
  Object.values(agreements).map(({ id: projectId }) => ({
    id: `${userId}-${projectId}`,
    userId,
    accountId: CONSUMER_ACCOUNT_ID,
    projectId,
    status: 'active',
    form: agreementForm(projectId),
  }));

/** Maya's charts need a month. Every test builds this data, so the others have less. */
const daysOfRecords = (index: number) => (index === 0 ? 30 : 14 - Math.floor(index / 3));

/**
 * The id contains the account as well, because Maya and Jonas are members of two accounts.
 */
const inAccount = (accountId: string, userIds: string[]) =>
  userIds.map((userId) => ({ id: `${userId} ${accountId}`, userId, accountId }));

/**
 * Built once, so that the habit records and the stored trackers refer to the same rows.
 */
const trackers = projectTrackers(lakeside.projectId, harbor.projectId);
/**
 * The order counts beyond this list: dailyRecords gives the first patient 30 days of records, the
 * second 14 - 0 = 14 and the twenty-fifth 14 - 8 = 6.
 */
const patients = people.map(consumerPatient);

/** What everybody has recorded in the past weeks. A day has the same amounts at every later start. */
export function dailyRecords(now: Date, firstStart: Date) {
  const habits = habitRecords(
    trackers,
    { userId: mayaId, patientId: `${mayaId}-${CONSUMER_ACCOUNT_ID}`, accountId: lakeside.accountId },
    now,
    firstStart,
  );
  // The last five are as eager as the first five, so a leaderboard has members with equal points.
  const pillars = patients.map(({ id }, index) => pillarRecords(id, now, firstStart, daysOfRecords(index), index % 20));
  // continueDemo lays these lists over those of demo under the same names. Its comparison
  // therefore leaves out the health profile, which demo adds to the observations itself.
  return {
    installs: habits.installs,
    observations: [...habits.observations, ...pillars.flatMap(({ observations }) => observations)],
    procedures: [...habits.procedures, ...pillars.flatMap(({ procedures }) => procedures)],
  };
}

/** Twenty-five people; Maya and Jonas take part in the same study. */
export function demo(now: Date): Seed {
  // These two get a second membership, a second patient and a directive in the study's account,
  // next to their consumer ones.
  const participants = [mayaId, jonasId];
  // With both times equal, this is a first start.
  const { installs, observations, procedures } = dailyRecords(now, now);
  // Later keys replace earlier ones of the same name, so a list with two sources has to be joined
  // by hand, as the observations are. The health profile goes to the first patient alone.
  const seed = withPosts(now, {
    ...projects,
    ...social(now),
    ...surveys(lakeside.accountId, lakeside.projectId),
    ...expertService(now),
    people,
    memberships: [
      ...inAccount(
        CONSUMER_ACCOUNT_ID,
        people.map(({ id }) => id),
      ),
      ...inAccount(lakeside.accountId, participants),
    ],
    patients: [
      ...patients,
      ...participants.map((userId) => ({ id: `${userId}-${lakeside.accountId}`, userId, ...lakeside })),
    ],
    trackers,
    installs,
    observations: [...observations, ...patients.slice(0, 1).flatMap((patient) => healthProfile(patient, now))],
    procedures,
    goals: [
      {
        id: `${mayaId}-weight-goal`,
        accountId: CONSUMER_ACCOUNT_ID,
        patientId: `${mayaId}-${CONSUMER_ACCOUNT_ID}`,
        startDate: new Date(now.getTime() - 20 * day).toISOString(),
        target: {
          measure: { coding: [{ system: codeSystems.loinc, code: '29463-7', display: 'Body weight' }] },
          detailQuantity: { value: 66, unit: 'kg', system: codeSystems.ucum, code: 'kg' },
        },
      },
    ],
    fasts: [...nightlyFasts(mayaId, now), ...nightlyFasts('tomas', now, 10), ...nightlyFasts('amara', now, 10)],
    forms: Object.values(agreements).map(({ id }) => ({ id, form: agreementForm(id) })),
    directives: [
      ...people.flatMap(accepted),
      ...participants.map(
        (userId): Directive => ({
          id: `${userId}-${lakeside.projectId}`,
          userId,
          ...lakeside,
          status: 'active',
          form: studyForm,
        }),
      ),
    ],
    wearables: [connectedWearable('googleFit', { syncTypes: ['stepCount', 'workout', 'bodyMass'] })],
    flags,
    educationContent: educationContent(now),
    partnerVideos,
    ...marketplace,
    enrollments: [
      {
        id: `${mayaId}-better-sleep`,
        userId: mayaId,
        account: lakeside.accountId,
        project: lakeside.projectId,
        patientId: `${mayaId}-${lakeside.accountId}`,
        programSlug: 'better-sleep-in-four-weeks',
        status: 'active',
        creationDate: new Date(now.getTime() - 12 * day).toISOString(),
        enrollmentScheduledTime: new Date(now.getTime() - 11 * day).toISOString(),
      },
    ],
  });
  // Comes last because it appends to the circles, members and invitations that the seed has by
  // then.
  return withChallenges(now, seed);
}
