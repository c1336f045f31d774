import { receiveLink } from '@/platform/device/links.fake';

/** The phone's variant. Jest would resolve the name without an extension to the fake. */
const { onInvitationLink }: typeof import('./deferredLinks') = require('./deferredLinks.ts');

test.each(['https://app.test/?', 'kw-qd://open?'])('%s opens an invitation', (start) => {
  const listener = jest.fn();
  onInvitationLink(listener);
  receiveLink(`${start}confirm-signup&username=ana&code=123456`);
  receiveLink(`${start}invitationID=12&evc=a%2Bb`);
  expect(listener.mock.calls).toEqual([
    [{ params: { invitationID: '12', evc: 'a+b' }, isClicked: true, clickTimestamp: expect.any(Number) }],
  ]);
});
