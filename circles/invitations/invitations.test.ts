/*
 * Runs the invitation functions against a simulated server, with fakes that record shared contents
 * and shown dialogs. The first group covers creating and sharing links, the second accepting and
 * rejecting, including the loading of the circle that goes on after `acceptInvite` has resolved.
 * That is why some checks poll with `waitFor` instead of reading once.
 */
import { ApolloClient, ApolloLink } from '@apollo/client';
import { waitFor } from '@testing-library/react';
import { of } from 'rxjs';
import { createCache } from '@/graphql/cache';
import { GetAccountsQuery } from '@/graphql/sharedQueries';
import * as sharing from '@/platform/device/share.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { openComponent } from '@/testing';
import { MyCirclesQueryDocument } from '../membership/membership.generated';
import { selectCircles } from '../membership/myCircles';
import { addInvitedCircleToMyCircles } from './addInvitedCircleToMyCircles';
import { circleInviteLinks, createCircleInviteLinks } from './circleInviteLinks';
import { GetOrgTilesDocument } from './invitations.generated';
import { organizationInviteAccepted$ } from './organizationInviteAccepted';
import { acceptInvite, rejectInvite } from './respondToInvite';
import { getCircleInviteGeneratedLink, shareCircleInvite } from './shareCircleInvite';

const { sharedContents } = sharing;
const myCircles = { query: MyCirclesQueryDocument, variables: { userId: 'demo' } };
/**
 * Reads the query string as an object, so a link ending in `?circleId=7` gives `{ circleId: '7' }`
 * and the order of the parameters does not matter.
 */
const paramsOf = (url = '') => Object.fromEntries(new URL(url).searchParams);

describe('inviting', () => {
  test("a link carries the id of the server's invitation", async () => {
    const { client, cloud } = await openComponent(null);
    await shareCircleInvite({ client, circleId: 'circle-early' });
    const { url } = await getCircleInviteGeneratedLink({ client, circleId: 'circle-plants' });
    // Sharing came first, so its link must carry the first stored id and the generated link the
    // second.
    expect([sharedContents[0]?.url, url].map(paramsOf)).toEqual(
      cloud.data.circleInvitations.where({ userId: undefined }).map(({ id }) => ({ invitationID: id })),
    );
    // One entry, because generating a link shares nothing. The message ends with the title, as
    // `shareLink` joins the two.
    expect(sharedContents).toMatchObject([
      {
        title: 'Join my fasting Circle!',
        message: "I've been using the OVRA app to track my Intermittent Fasting. Join my fasting Circle!",
      },
    ]);
    expect(shownDialogs).toEqual([]);
  });

  test('a refused invitation rejects and shares nothing', async () => {
    const { client } = await openComponent(null);
    await expect(
      shareCircleInvite({ client, circleId: 'circle-lakeside', owningAccountId: 'lakeside' }),
    ).rejects.toThrow('Not allowed');
    expect(sharedContents).toEqual([]);
  });

  test('a version 2 link names the circle, and the user is told if it was only copied', async () => {
    const share = jest.spyOn(sharing, 'share').mockResolvedValueOnce('copied');
    // The ampersand shows that the name is escaped: unescaped, the parameter would end after
    // 'Run'.
    await circleInviteLinks.showShareSheetV2('7', 'Run & Rest');
    expect(paramsOf(share.mock.lastCall?.[0].url)).toEqual({
      circleId: '7',
      circleName: 'Run & Rest',
      isV2Invitation: 'true',
    });
    expect(shownDialogs).toMatchObject([{ title: 'Invitation copied' }]);
  });

  test('a federal environment creates no links', async () => {
    // The exported `circleInviteLinks` was fixed at import, so the test asks the factory for the
    // other set.
    const links = createCircleInviteLinks(true);
    await links.showShareSheet('1');
    expect([await links.getInviteUrl('1'), await links.getInviteUrlV2('7', 'Runners')]).toEqual([{ url: '' }, '']);
    expect(shownDialogs.map(({ title }) => title)).toEqual(Array(3).fill('Not available'));
    expect(sharedContents).toEqual([]);
  });
});

describe('responding', () => {
  beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

  async function open(asAdmin = false) {
    const { client, cloud } = await openComponent(null);
    const { id } = cloud.data.circleInvitations.put({
      id: 'invitation',
      circleId: 'circle-sauna',
      userId: 'demo',
      asAdmin,
    });
    // `lastCircle` reads only the cache, so the list must be loaded first.
    await client.query(myCircles);
    return { client, cloud, id, lastCircle: () => selectCircles({ data: client.readQuery(myCircles) }).at(-1)?.id };
  }

  // The last column is how many requests for the circle fail before one succeeds.
  test.each([
    ['CircleInviteResult', false, 1],
    ['AdminInviteResult', true, 0],
  ])('after %s the circle goes last in the list', async (__typename, asAdmin, failures) => {
    const { client, cloud, id, lastCircle } = await open(asAdmin);
    if (failures) cloud.mode('500', { match: 'GetPrivateCircleQuery', times: failures });
    expect(await acceptInvite({ client, id })).toMatchObject({ __typename });
    // After one failure the next try waits 1000 ms, which alone uses up the default timeout of
    // `waitFor`.
    await waitFor(() => expect(lastCircle()).toBe('circle-sauna'), { timeout: 4000 });
    expect(shownDialogs).toEqual([]);
    expect(await acceptInvite({ client, id })).toMatchObject({ __typename: 'InvitationAlreadyAccepted' });
  });

  test('a rejected invitation no longer exists', async () => {
    const { client, id } = await open();
    expect(await rejectInvite({ client, id })).toMatchObject({ result: true });
    expect(await acceptInvite({ client, id })).toEqual({
      __typename: 'InviteDoesNotExist',
      message: expect.any(String),
    });
  });

  test('three tries without a circle end in an alert', async () => {
    const { client, cloud } = await open();
    await addInvitedCircleToMyCircles(client, 'unknown');
    // Matches `tries`. Two pauses of a second lie between the requests, so this test takes at
    // least about two seconds.
    expect(cloud.requests('GetPrivateCircleQuery')).toHaveLength(3);
    expect(shownDialogs).toMatchObject([{ title: 'Error Joining Circle', message: 'Please try again later.' }]);
  });

  test('the tries end silently when another user signs in', async () => {
    const { client, cloud } = await open();
    const tries = addInvitedCircleToMyCircles(client, 'unknown');
    // The session must change after the first request has gone out, or the test would not show
    // that the later tries are dropped.
    await waitFor(() => expect(cloud.requests('GetPrivateCircleQuery')).toHaveLength(1));
    cloud.openSession('jonas');
    await tries;
    expect(cloud.requests('GetPrivateCircleQuery')).toHaveLength(1);
    expect(shownDialogs).toEqual([]);
  });

  test("an organisation's invitation adds its account once, and is announced each time", async () => {
    const own = { __typename: 'PatientMapping', patientId: 'patient', datasetId: 'study', sourceAccountId: 'harbor' };
    // The tiles query selects these fields too. If one were absent, the cached result would be
    // incomplete and `readQuery` would return null.
    const unset = {
      owner: null,
      logo: null,
      description: null,
      features: null,
      primaryCircle: null,
      accountSettings: null,
    };
    const account = {
      __typename: 'Account',
      id: 'harbor',
      name: 'Harbor',
      products: ['QD', 'ZQ'],
      patientMappings: [own],
      ...unset,
    };
    // The stand-in has no invitations of this kind.
    const link = new ApolloLink(() => of({ data: { acceptInvitation: { __typename: 'OrgInviteResult', account } } }));
    const client = new ApolloClient({ cache: createCache(), link });
    const announced = jest.fn();
    // A plain `Subject` does not replay, so the subscription has to exist before the first
    // acceptance.
    const subscription = organizationInviteAccepted$.subscribe(announced);

    await acceptInvite({ client, id: '1' });
    // The two default products come first and the set drops the second 'ZQ', so QD, ZQ becomes ZQ,
    // ZRT, QD.
    expect(client.readQuery({ query: GetOrgTilesDocument })?.accounts).toMatchObject([
      { products: ['ZQ', 'ZRT', 'QD'] },
    ]);
    expect(client.readQuery({ query: GetAccountsQuery })?.accounts).toMatchObject([
      { patientMappings: [own, { sourceAccountId: 'norvaleovra' }] },
    ]);
    await acceptInvite({ client, id: '2' });
    subscription.unsubscribe();
    // The second acceptance finds the id in the cache and adds nothing, but the announcement does
    // not depend on that check.
    expect(client.readQuery({ query: GetAccountsQuery })?.accounts).toHaveLength(1);
    expect(announced).toHaveBeenCalledTimes(2);
  });
});
