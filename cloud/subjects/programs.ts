/*
 * Reports a user's enrollments and activities, to the app through GraphQL and to the applets
 * through signed-in routes. Both rely on `activitiesOf`, so they agree on which activities are
 * done. The task list adds consents and surveys, and translates the texts on the way out.
 */
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import type { Context, Resolvers } from '../graphql';
import { Refusal, type Route, signedIn } from '../routes';
import { translated } from '../texts';
import { urlOf } from './files';

/**
 * An activity is done if it was marked so or if its linked survey response is completed. The
 * second case is worked out on each read and isn't written back to the activity.
 */
const activitiesOf = ({ cloud: { store }, person }: Context) =>
  store.activities.where({ userId: person.id }).map((activity) => ({
    ...activity,
    title: translated(activity.title),
    text: translated(activity.text),
    done: activity.done || store.surveyResponses.get(activity.surveyResponseId)?.status === 'completed',
  }));

export const resolvers: Resolvers = {
  Query: {
    getProgramEnrollments: (_: unknown, __: unknown, { cloud, person }: Context) =>
      cloud.store.enrollments.where({ userId: person.id }),
    getIncompleteActivitiesCount: (_: unknown, __: unknown, context: Context) =>
      activitiesOf(context).filter(({ done }) => !done).length,
  },
};

/** Everything that the wellness applet lists, across the user's research accounts. */
function tasksOf(context: Context) {
  const { cloud, person } = context;
  const { patients, directives, surveys, surveyResponses, educationContent } = cloud.store;
  // Drops the records of the consumer account, so consents and surveys come from the other
  // accounts alone. Activities aren't filtered this way.
  const isResearch = ({ accountId }: { accountId: string }) => accountId !== CONSUMER_ACCOUNT_ID;
  return {
    name: person.givenName,
    consents: directives
      .where({ userId: person.id })
      .filter(isResearch)
      .map((directive) => ({ ...directive, form: translated(directive.form) })),
    surveys: patients
      .where({ userId: person.id })
      .filter(isResearch)
      .flatMap(({ id: patientId, accountId }) =>
        surveyResponses.where({ patientId }).map(({ id, projectId, surveyId, status }) => ({
          id,
          accountId,
          projectId,
          title: translated(surveys.get(surveyId)?.title),
          done: status === 'completed',
        })),
      ),
    activities: activitiesOf(context).map((activity) => {
      // An activity whose content isn't found is still listed, with `content` undefined.
      const content = educationContent.get(activity.contentId);
      return {
        ...activity,
        content: content && { ...content, title: translated(content.title), url: urlOf(cloud, content.url) },
      };
    }),
  };
}

/** The applets' own backend. The app never calls it. */
export const routes: Route[] = [
  signedIn('GET /v1/personal-wellness/tasks', tasksOf),
  signedIn('PUT /v1/personal-wellness/activities/:id/done', ({ cloud, person, params }) => {
    const activity = cloud.store.activities.get(params.id);
    // A missing activity and somebody else's get the same 404, so the answer doesn't reveal that
    // an id exists.
    if (activity?.userId !== person.id) throw new Refusal(404, 'NotFound', 'There is no such activity');
    // Marking an activity twice changes nothing further.
    cloud.store.activities.put({ ...activity, done: true });
  }),
];
