/** @jest-environment node */
import type { ApolloClient } from '@apollo/client';
import { codeSystems } from '@/core/config/codeSystems';
import { createClient } from '@/graphql/client';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import { getAllConsentsForUser, getAllSurveyResponsesForUser } from './todayTasks';

let cloud: AppCloud;
let client: ApolloClient;
beforeEach(async () => {
  cloud = await openCloud({ seed: 'twoProjects' });
  client = createClient();
});

test('the surveys of all projects are tasks, except internal ones', async () => {
  const [weekly] = cloud.data.surveyResponses.all();
  if (!weekly) throw new Error('The demo has no survey');
  // The copies keep the demo survey's project, which then holds 231 responses: three pages at 100
  // per page.
  for (let index = 0; index < 230; index += 1) {
    // The first ten copies are internal. The filter compares only the tag's system, so the code
    // could be any text.
    const tag = index < 10 ? [{ system: codeSystems.internalSurvey, code: 'yes' }] : [];
    cloud.data.surveyResponses.put({ ...weekly, id: `response-${index}`, meta: { tag } });
  }
  const surveys = await getAllSurveyResponsesForUser(client);
  // 230 copies minus 10 internal ones, plus the demo's own survey, make 221.
  expect(surveys).toHaveLength(221);
  expect(surveys[0]).toMatchObject({ account: 'lakeside', projectId: weekly.projectId, status: 'in-progress' });
  // Three pages of one project, and the empty one of the other.
  expect(cloud.requests(/\/responses/)).toHaveLength(4);
});

test("if one project's request fails, the other projects' tasks still load", async () => {
  const [study] = cloud.data.directives.where({ accountId: 'lakeside' });
  const [patient] = cloud.data.patients.where({ accountId: 'harbor' });
  if (!study || !patient) throw new Error('The demo has no second project');
  // The demo's directive is copied to a project of the other account, so that two accounts each
  // have a consent to load.
  cloud.data.directives.put({ ...study, id: 'night-shift', accountId: 'harbor', projectId: patient.projectId });

  // Sorted, so that the check doesn't depend on the order of the accounts.
  const accounts = async () => (await getAllConsentsForUser(client)).map(({ accountId }) => accountId).sort();
  expect(await accounts()).toEqual(['harbor', 'lakeside']);
  // The projects are requested in parallel and either one may get the single failure, so only the
  // number of remaining tasks is checked.
  cloud.mode('500', { match: '/consent', times: 1 });
  expect(await accounts()).toHaveLength(1);
});
