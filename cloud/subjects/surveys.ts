/*
 * Lists a user's surveys, shows their questions and stores the answers. Access rests on two
 * checks: mayRead ties a response to the project in the path and to a patient of the signed-in
 * user, and checkConsent refuses when an agreement of the project was declined. A survey itself
 * belongs to nobody, so it is shown through a response that the user may read. Texts are
 * translated on the way out, while the stored records stay as they are.
 */
import { isDeepStrictEqual } from 'node:util';
import { hasDeclinedConsent } from '@/auth/consent/consentForm';
import { Refusal, type Route, type SignedInCall, signedIn } from '../routes';
import type { SurveyItem, SurveyResponse } from '../rows';
import { translated } from '../texts';

/**
 * The patient must belong to this user in the account of the request, so the same user's patient
 * in another account does not count.
 */
const mayRead = ({ cloud, person, accountId, params }: SignedInCall, { patientId, projectId }: SurveyResponse) =>
  projectId === params.projectId &&
  cloud.store.patients.where({ id: patientId, userId: person.id, accountId }).length > 0;

/** Declining one of a project's agreements ends the access to its surveys, until the user accepts it after all. */
function checkConsent({ cloud, person, accountId, params: { projectId } }: SignedInCall) {
  if (hasDeclinedConsent(cloud.store.directives.where({ userId: person.id, accountId, projectId })))
    throw new Refusal(403, 'ConsentDeclined', 'You have declined an agreement of this project.');
}

function responseOf(call: SignedInCall): SurveyResponse {
  // Consent comes first, so after declining, even an id that does not exist gets 403 instead of
  // 404.
  checkConsent(call);
  const response = call.cloud.store.surveyResponses.get(call.params.responseId);
  // Someone else's response gets the same answer as a missing one, so the reply does not tell that
  // it exists.
  if (!response || !mayRead(call, response)) throw new Refusal(404, 'NotFound', 'There is no such survey');
  return response;
}

/** The answers are stored in English, whatever language the user has read them in. */
const shownItem = ({ item, option, ...rest }: SurveyItem): object => ({
  ...translated(rest),
  item: item?.map(shownItem),
  option: option?.map((value) => ({ value, text: translated(value) })),
});

/**
 * The survey and patient ids are taken out of the stored record and returned as references
 * instead.
 */
const shown = ({ cloud }: SignedInCall, { surveyId, patientId, ...response }: SurveyResponse) => ({
  ...response,
  resourceType: 'QuestionnaireResponse',
  questionnaire: { reference: surveyId, display: translated(cloud.store.surveys.get(surveyId)?.title) },
  surveyName: translated(cloud.store.surveys.get(surveyId)?.title),
  subject: { reference: `Patient/${patientId}` },
});

export const routes: Route[] = [
  signedIn('GET /v1/survey/projects/:projectId/responses', (call) => {
    const { query, cloud } = call;
    // A comma-separated list such as "a,b" matches either status; without the parameter, all
    // match.
    const statuses = query.get('status')?.split(',');
    const size = Number(query.get('pageSize') ?? 100);
    // The page token is the position of the next entry, as text. With 250 matches and the default
    // size, the tokens are "100" and then "200"; the third page has 50 entries and no token,
    // because 250 is not above 300.
    const start = Number(query.get('nextPageToken') ?? 0);
    const found = cloud.store.surveyResponses
      .all()
      .filter((response) => mayRead(call, response) && (!statuses || statuses.includes(response.status)));
    return {
      items: found.slice(start, start + size).map((response) => shown(call, response)),
      ...(found.length > start + size ? { nextPageToken: String(start + size) } : {}),
    };
  }),

  signedIn('GET /v1/survey/projects/:projectId/responses/:responseId', (call) => shown(call, responseOf(call))),

  signedIn('PATCH /v1/survey/projects/:projectId/responses/:responseId', (call) => {
    const response = responseOf(call);
    // Missing answers become an empty object, so they can be compared and stored like others.
    const answers = Object(call.fields.answers);
    // The same answers can arrive again, after a response that got lost.
    if (response.status === 'completed' && !isDeepStrictEqual(response.answers, answers))
      throw new Refusal(409, 'SurveyCompleted', 'You have already answered this survey.');
    // Answers that are sent again are simply stored once more, which changes nothing in them.
    return shown(call, call.cloud.store.surveyResponses.put({ ...response, status: 'completed', answers }));
  }),

  signedIn('GET /v1/survey/projects/:projectId/surveys/:surveyId', (call) => {
    checkConsent(call);
    const { surveys, surveyResponses } = call.cloud.store;
    const survey = surveys.get(call.params.surveyId);
    // One readable response to the survey is enough. If the survey does not exist, the next line
    // refuses, whatever this search finds.
    const isAssigned = surveyResponses.where({ surveyId: survey?.id }).some((response) => mayRead(call, response));
    if (!survey || !isAssigned) throw new Refusal(404, 'NotFound', 'There is no such survey');
    // The translated items come after the spread, so they replace the stored ones; shownItem also
    // goes through nested items.
    return { resourceType: 'Questionnaire', ...translated(survey), item: survey.item.map(shownItem) };
  }),
];
