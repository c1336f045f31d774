/*
 * Offers named variations of the demo data, each a function that changes the given tables in
 * place. Most are put together from small helpers that join or leave a project, replace the
 * wearables, invite somebody or propose an agreement. They expect tables that already hold the
 * demo rows, since several of them look up, copy or remove such rows. Row ids are composed from
 * user, account or project ids, and the same pattern has to be used wherever a row is written and
 * removed.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { agreements, CONSUMER_ACCOUNT_ID, consumerDatasetId } from '@/core/config/identifiers';
import type { Directive, Invitation, Notification, Person, Wearable } from '../rows';
import type { Tables } from '../store/table';
import { t } from '../texts';
import { day, hour } from '../times';
import { agreementForm, consentForm } from './agreements';
import { runningFast } from './fasts';
import { addManagedCircles } from './managedCircles';
import { mayaId } from './people';
import { harbor, lakeside, studyForm } from './projects';
import { connectedWearable } from './wearables';

/**
 * A negative number gives a time in the past. The clock is read at each call.
 */
const inDays = (days: number) => new Date(Date.now() + days * day).toISOString();

/** Makes Maya a participant of the second project; without a patient, its account can't be used. */
function joinHarbor({ memberships, patients }: Tables, hasPatient = true) {
  // The membership's id joins user and account with a space, the patient's with a hyphen.
  // leaveLakeside relies on the same two patterns.
  const { accountId } = harbor;
  memberships.put({ id: `${mayaId} ${accountId}`, userId: mayaId, accountId });
  if (hasPatient) patients.put({ id: `${mayaId}-${accountId}`, userId: mayaId, ...harbor });
}

function leaveLakeside({ memberships, patients }: Tables) {
  memberships.remove(`${mayaId} ${lakeside.accountId}`);
  patients.remove(`${mayaId}-${lakeside.accountId}`);
}

/** Replaces the demo's sources of health data. */
function connectOnly({ wearables }: Tables, sources: Wearable[]) {
  // Clears the rows of all users, not only those of Maya, so that the given sources are the only
  // ones left.
  for (const { id } of wearables.all()) wearables.remove(id);
  for (const source of sources) wearables.put(source);
}

/** Makes the project require a wearable. */
function requireWearable(data: Tables, state?: Partial<Wearable>) {
  // The project row is put back as a copy with the new requirement. Without an appConfig the
  // project stays as it is, but the wearables are replaced all the same.
  const { projects } = data;
  const project = projects.get(lakeside.projectId);
  if (project?.appConfig) {
    projects.put({ ...project, appConfig: { ...project.appConfig, wearables: [{ ehrType: 'fitbit' }] } });
  }
  // No state means that nothing is connected, so the requirement isn't met. A given state comes
  // last and overrides the defaults.
  connectOnly(
    data,
    state ? [connectedWearable('fitbit', { syncTypes: ['stepCount', 'sleepAnalysis'], ...state })] : [],
  );
}

/**
 * The given fields come last, so a caller can replace any default, such as the expiry. The message
 * takes id and code from the stored row, which keeps its link in step with such changes.
 */
function invite({ invitations, messages }: Tables, email: string, invitation: Partial<Invitation> = {}) {
  const { id, code } = invitations.put({
    id: `invitation-${email}`,
    email,
    ...harbor,
    code: 'HARBOR_2047',
    expiresAt: inDays(365),
    ...invitation,
  });
  messages.put({
    id: `message-${id}`,
    to: email,
    subject: t('Harbor Sleep Lab invites you'),
    text: t('You are invited to take part in Night Shift, a study about sleeping by day.'),
    link: new URLSearchParams({ invitationID: id, evc: code }).toString(),
    sentAt: inDays(-1),
  });
}

/**
 * The default id allows one proposal per project; a second one for the same project needs an id of
 * its own, as in fiveTasks. agreementForm is called even if another form is passed, so it has to
 * cope with every project id used here.
 */
const propose = ({ directives }: Tables, projectId: string, more: Partial<Directive> = {}) =>
  directives.put({
    id: `${mayaId}-${projectId}`,
    userId: mayaId,
    accountId: CONSUMER_ACCOUNT_ID,
    projectId,
    status: 'proposed',
    form: agreementForm(projectId),
    ...more,
  });

/** Repeats the demo's notifications. From the second page on, it adds types that the app doesn't list. */
function manyNotifications({ notifications }: Tables) {
  // Taken before the loop, so that only the original rows are repeated, in turn.
  const known = notifications.where({ userId: mayaId });
  const others: Partial<Notification>[] = [
    { __typename: 'UpdateLikeNotification', fullText: t('{{name}} liked your update'), values: { name: 'Kofi' } },
    {
      __typename: 'ReactionNotification',
      fullText: t('{{name}} reacted with {{type}}'),
      values: { name: 'Elena', type: '👏' },
      postId: 'post-2',
      notificationUserId: 'elena',
    },
  ];
  // Fills up to index 24. Of the indexes from 10 on, only multiples of 6 change their type: 12 / 6
  // % 2 = 0 makes a like, 18 gives 1 and makes a reaction, and 24 a like again.
  for (let index = known.length; index < 25; index += 1) {
    const time = new Date(Date.now() - (index + 2) * 7 * hour).toISOString();
    // If Maya has no notifications, index % 0 is NaN, there is nothing to copy, and the loop adds
    // no rows.
    const like = known[index % known.length];
    if (like)
      notifications.put({
        ...like,
        ...(index < 10 || index % 6 ? {} : others[(index / 6) % 2]),
        id: `notification-${index + 1}`,
        time,
      });
  }
}

/** Two consents, one survey of its own and two activities, one of which is a survey too. */
function fiveTasks(data: Tables) {
  const { accountId, projectId } = lakeside;
  const form = (id: string, title: string, text: string) => consentForm(id, '1', title, text, t('I agree'));
  propose(data, projectId, {
    id: 'consent-sleep-data',
    accountId,
    form: form(
      'form-sleep-data',
      t('Share your sleep data'),
      t('The study team would like to see how long you sleep.'),
    ),
  });
  propose(data, projectId, {
    id: 'consent-follow-up',
    accountId,
    form: form('form-follow-up', t('Follow-up studies'), t('We would like to tell you about later studies by e-mail.')),
  });
  // Without the weekly response or an open activity, only the two consents above are added.
  const response = data.surveyResponses.get('response-weekly');
  const [activity] = data.activities.where({ userId: mayaId, done: undefined });
  if (!response || !activity) return;
  // Response and activity point at each other: the tag holds the activity's id, and
  // surveyResponseId holds the response's. The response is a copy with a new id, so the weekly
  // survey remains a task of its own.
  const tag = [{ system: codeSystems.activitySlug, code: activity.id }];
  const { id } = data.surveyResponses.put({ ...response, id: 'response-activity', meta: { tag } });
  data.activities.put({
    id: activity.id,
    userId: mayaId,
    title: t('Look back on week two'),
    text: t('Tell us how it went.'),
    surveyResponseId: id,
  });
}

/** Turns Maya into a user who has just signed up. */
function forgetMaya(data: Tables) {
  // Health data and goals belong to the patient, everything in the second loop to the user, hence
  // two loops with different keys.
  const patientId = `${mayaId}-${CONSUMER_ACCOUNT_ID}`;
  for (const table of [data.observations, data.procedures, data.goals]) {
    for (const { id } of table.where({ patientId })) table.remove(id);
  }
  for (const table of [
    data.fasts,
    data.installs,
    data.notifications,
    data.enrollments,
    data.activities,
    data.installedApps,
    data.wearables,
  ]) {
    for (const { id } of table.where({ userId: mayaId })) table.remove(id);
  }
  // Puts the patient back under the same id with nothing but the ids that link it to user, account
  // and project.
  data.patients.put({ id: patientId, userId: mayaId, accountId: CONSUMER_ACCOUNT_ID, projectId: consumerDatasetId });
}

/**
 * Not in the demo's people until a seed adds it; the demo only has an invitation for this address.
 * The creation time is set once, when the module loads.
 */
const newcomer: Person = {
  id: 'robin',
  username: 'robin',
  email: 'robin.hale@example.org',
  confirmed: false,
  givenName: 'Robin',
  familyName: 'Hale',
  createdAt: inDays(0),
};

/** Everybody fasts except Maya. "Quiet Mornings" has 3 active fasters, and "Everyday Habits" 25. */
function othersFast({ people, fasts, circleMembers }: Tables) {
  // Added before the loop, so that the newcomer is among the people who get a fast.
  const { id: userId } = people.put({ ...newcomer, confirmed: true });
  circleMembers.put({ id: `circle-habits ${userId}`, circleId: 'circle-habits', userId, joinedAt: inDays(0) });
  for (const [index, person] of people.all().entries()) {
    // The starts lie an hour apart: the first person has fasted for 1 hour, the fifth for 5.
    fasts.put(runningFast(person.id, Date.now() - (index + 1) * hour));
  }
  // The loop has given Maya a fast too. Only the id matters here, so the start can be 0; taking it
  // from runningFast keeps the pattern in one place.
  fasts.remove(runningFast(mayaId, 0).id);
}

/** The data sets that a server can start with. Each modifies the demo data. */
export const seeds = {
  demo: (data) => invite(data, newcomer.email),
  newUser: forgetMaya,

  noResearchAccount: leaveLakeside,
  /** The account that can't be used comes first in the list. */
  accountWithoutPatient(data) {
    // Lakeside's rows are removed and put back after Harbor's, which is what moves Harbor to the
    // front. Harbor gets a membership but no patient.
    leaveLakeside(data);
    joinHarbor(data, false);
    data.memberships.put({ id: `${mayaId} ${lakeside.accountId}`, userId: mayaId, accountId: lakeside.accountId });
    data.patients.put({ id: `${mayaId}-${lakeside.accountId}`, userId: mayaId, ...lakeside });
  },
  twoProjects: (data) => joinHarbor(data),

  wearableMissing: (data) => requireWearable(data),
  wearableSyncing: (data) => requireWearable(data, { status: 'SYNCING', lastSync: inDays(0) }),
  wearableUnauthorized: (data) => requireWearable(data, { status: 'NEEDS_AUTHORIZATION' }),
  wearableFailing: (data) => requireWearable(data, { status: 'FAILURE', failureCode: 'API_RATE_LIMIT' }),
  // Both sources have the same type, so each gets its own id and name to stay a separate row.
  twoClinics: (data) =>
    connectOnly(data, [
      connectedWearable('hl7', { id: 'lakeside-clinic', name: 'Lakeside Clinic', syncTypes: ['immunization'] }),
      connectedWearable('hl7', { id: 'harbor-clinic', name: 'Harbor Clinic', syncTypes: ['bloodPressure'] }),
    ]),
  appleHealth: (data) =>
    connectOnly(data, [
      connectedWearable('healthKit', { syncTypes: ['bodyMass', 'sleepAnalysis', 'workout', 'immunization'] }),
    ]),

  manyNotifications,
  othersFast,
  managedCircles: addManagedCircles,
  fiveTasks,
  // Only rows that already have this flag are changed. The flags are copied rather than modified,
  // because the app's two rows share one object.
  partnerVideos({ flags }) {
    for (const row of flags.all())
      if ('lesMillsVideos' in row.flags) flags.put({ ...row, flags: { ...row.flags, lesMillsVideos: true } });
  },
  // Replaces both the consumer account and the default form, so the proposal belongs to the study.
  surveyWithConsent: (data) => propose(data, lakeside.projectId, { accountId: lakeside.accountId, form: studyForm }),

  licenceDue: (data) => propose(data, agreements.licence.id),
  // The two ids differ by their project, so both proposals stay open side by side.
  agreementsDue(data) {
    propose(data, agreements.licence.id);
    propose(data, agreements.privacy.id);
  },

  invitedMember: (data) => invite(data, data.people.get(mayaId)?.email ?? ''),
  // The past expiry overrides the default of a year from now.
  expiredInvitation: (data) => invite(data, newcomer.email, { expiresAt: inDays(-1) }),
  /** The account has no confirmation code until one is requested. */
  unconfirmedAccount: (data) => data.people.put(newcomer),
  expiredIdentity({ identities }) {
    const issuer = `/hosted/oidc/${lakeside.accountId}`;
    // With this id, the next sign-in at the organisation replaces the row.
    identities.put({ id: `${mayaId} ${issuer}`, userId: mayaId, issuer, expiresAt: inDays(-2) });
  },
} satisfies Record<string, (data: Tables) => unknown>;

/**
 * The seeds are checked with satisfies, which keeps their exact keys, so this is a union of the
 * names above and grows with each new seed.
 */
export type SeedName = keyof typeof seeds;
