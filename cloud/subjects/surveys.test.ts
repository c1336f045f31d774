/*
 * Tests the survey endpoints over HTTP against a cloud started for each test, and looks into its
 * store to see what a request really changed. One test follows an agreement from declined to
 * accepted, the other sends answers repeatedly.
 */
import axios from 'axios';
import { lakeside } from '../seeds/projects';
import { startCloud, type TestCloud } from '../testing';

let cloud: TestCloud;
beforeEach(async () => {
  cloud = await startCloud();
});
afterEach(() => cloud.close());

const project = `/survey/projects/${lakeside.projectId}`;

/**
 * A function, because the origin and the token exist only after beforeEach has started the cloud.
 */
const connect = () =>
  axios.create({
    baseURL: `${cloud.origin}/v1`,
    // Makes axios return refusals such as 403 and 409 as ordinary responses, so the tests can
    // compare their status instead of catching errors.
    validateStatus: () => true,
    headers: { Authorization: `Bearer ${cloud.signIn().accessToken}`, 'Norvale-Account': lakeside.accountId },
  });

test('declining an agreement of the project closes its surveys until the agreement is accepted', async () => {
  const [agreement] = cloud.data.directives.where({ userId: cloud.signIn().userId, ...lakeside });
  const http = connect();
  const decide = (status: string) => http.patch(`/consent/directives/me/${agreement?.id}`, { status });
  // Two reads and one write, sent one after the other, so the expected lists follow this order.
  const statuses = async () => {
    const responses = [
      await http.get(`${project}/responses/response-weekly`),
      await http.get(`${project}/surveys/survey-weekly`),
      await http.patch(`${project}/responses/response-weekly`, { answers: { mood: 'Good' } }),
    ];
    return responses.map(({ status }) => status);
  };

  await decide('rejected');
  expect(await statuses()).toEqual([403, 403, 403]);
  // The refused write must not have stored its answers either.
  expect(cloud.data.surveyResponses.get('response-weekly')).not.toHaveProperty('answers');
  await decide('active');
  expect(await statuses()).toEqual([200, 200, 200]);
});

test('answers can be sent again, but not replaced by others', async () => {
  const http = connect();
  const send = async (mood: string) =>
    (await http.patch(`${project}/responses/response-weekly`, { answers: { mood } })).status;
  // The awaits run from left to right, so "Bad" arrives when "Good" is already stored.
  expect([await send('Good'), await send('Good'), await send('Bad')]).toEqual([200, 200, 409]);
  expect(cloud.data.surveyResponses.get('response-weekly')).toMatchObject({ answers: { mood: 'Good' } });
});
