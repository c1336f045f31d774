/*
 * Collects the user's tasks from research projects, which are consents and survey responses, and
 * counts the open ones together with unfinished programme activities. Both loaders first read the
 * projects from the accounts query, then ask all projects in parallel and flatten the answers into
 * one list. Each project's fetch catches its own failure, so it costs only tasks of that project.
 * A failure of the accounts query isn't caught here and rejects the whole call.
 */
import type { ApolloClient } from '@apollo/client';
import { type ConsentForm, fetchConsentDirectives } from '@/auth';
import { type PatientMapping, patientMappingsOf } from '@/common/contexts';
import { CONSUMER_ACCOUNT_ID, codeSystems } from '@/core/config';
import { errorClient, reducedFailure } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { GetAccountsQueryDocument, GetIncompleteActivitiesCountDocument } from '@/graphql/mainApiDocuments.generated';

/** A consent that a project requests. */
export type ConsentTask = Omit<PatientMapping, 'patientId'> & {
  id: string;
  directiveId: string;
  status: string;
  form?: ConsentForm;
};

/** The user's response to a survey, as the survey service returns it. */
type SurveyResponse = { id: string; status: string; meta?: { tag?: { system?: string; code?: string }[] } };
export type SurveyTask = SurveyResponse & { account: string; accountName: string; projectId: string };

export type TodayTask = ConsentTask | SurveyTask;

/**
 * The key alone proves nothing: `fetchConsents` sets `form` on every consent, with the value
 * undefined if the directive has none. A consent without a form is therefore not counted as open,
 * as it has no `meta` either.
 */
export const isConsentTask = (task: TodayTask): task is ConsentTask => 'form' in task && Boolean(task.form);

/** A survey that belongs to a programme activity is left out: the count of activities includes it. */
export const countOpenTasks = (newTasks: TodayTask[], incompleteActivitiesCount: number) =>
  newTasks.filter((task) => isConsentTask(task) || isStandaloneSurvey(task)).length + incompleteActivitiesCount;

/**
 * A `meta` without tags counts as standalone, because `some` is then skipped and the negated
 * undefined is true.
 */
const isStandaloneSurvey = (task: TodayTask) =>
  'meta' in task && task.meta && !task.meta.tag?.some(({ system }) => system === codeSystems.activitySlug);

type FetchPolicy = 'network-only' | 'cache-first';

/** The research projects in which the user takes part. */
export async function getAllPatientMappingsForUser(
  client: ApolloClient,
  fetchPolicy: FetchPolicy = 'network-only',
): Promise<PatientMapping[]> {
  // By default the cache is not read, so a project joined since the last load is found. With
  // 'cache-first', a caller reuses accounts that are already loaded.
  const { data } = await client.query({ query: GetAccountsQueryDocument, fetchPolicy });
  // One account can contribute several projects, hence `flatMap`. The consumer account is dropped
  // before that, so no project request is made for it.
  return (data?.accounts ?? []).filter(({ id }) => id !== CONSUMER_ACCOUNT_ID).flatMap(patientMappingsOf);
}

export async function getAllConsentsForUser(
  client: ApolloClient,
  mappingsPolicy?: FetchPolicy,
): Promise<ConsentTask[]> {
  const mappings = await getAllPatientMappingsForUser(client, mappingsPolicy);
  // The result follows the order of the mappings, whichever response arrives first.
  return (await Promise.all(mappings.map(fetchConsents))).flat();
}

async function fetchConsents({ accountId, accountName, projectId }: PatientMapping): Promise<ConsentTask[]> {
  try {
    const directives = await fetchConsentDirectives(projectId, accountId);
    return directives.map(({ id, status, form }) => ({
      id,
      directiveId: id,
      status,
      form,
      accountId,
      accountName,
      projectId,
    }));
  } catch (failure) {
    errorClient.notify(failure);
    return [];
  }
}

export async function getAllSurveyResponsesForUser(
  client: ApolloClient,
  mappingsPolicy?: FetchPolicy,
): Promise<SurveyTask[]> {
  const mappings = await getAllPatientMappingsForUser(client, mappingsPolicy);
  return (await Promise.all(mappings.map(fetchSurveys))).flat();
}

/**
 * Only the tag's system decides, not its code. A response without tags is not internal.
 */
const isInternal = ({ meta }: SurveyResponse) =>
  meta?.tag?.some(({ system }) => system === codeSystems.internalSurvey) ?? false;

/** If a page fails, the surveys from the earlier pages are still returned. */
async function fetchSurveys({ accountId, accountName, projectId, patientId }: PatientMapping): Promise<SurveyTask[]> {
  const surveys: SurveyTask[] = [];
  // Undefined for the first request. The loop tests the token after each page, so even a project
  // without surveys costs one request.
  let nextPageToken: string | undefined;
  try {
    do {
      const { data } = await restApiClient.client.get<{ items?: SurveyResponse[]; nextPageToken?: string }>(
        `/survey/projects/${encodeURIComponent(projectId)}/responses`,
        {
          headers: { 'Norvale-Account': accountId },
          params: {
            author: patientId,
            patientId,
            includeSurveyName: true,
            pageSize: 100,
            status: 'in-progress,completed',
            nextPageToken,
          },
        },
      );
      // Internal responses are removed after paging and still take up room in a page. A page can
      // therefore add fewer than 100 tasks, or none, and the loop still goes on if there is a
      // token.
      const tasks = (data.items ?? []).filter((response) => !isInternal(response));
      // The project's fields come last and win over fields of the same name in the response. The
      // account ID is called `account` here but `accountId` in a consent, so code that filters
      // both must treat them separately.
      surveys.push(...tasks.map((response) => ({ ...response, projectId, account: accountId, accountName })));
      nextPageToken = data.nextPageToken;
    } while (nextPageToken);
  } catch (failure) {
    console.warn('Error fetching surveys: ', reducedFailure(failure));
  }
  return surveys;
}

export async function getIncompleteProgramActivities(client: ApolloClient) {
  // A failure is not caught here but reaches the caller; only a missing count becomes 0.
  const { data } = await client.query({ query: GetIncompleteActivitiesCountDocument, fetchPolicy: 'network-only' });
  return data?.getIncompleteActivitiesCount ?? 0;
}
