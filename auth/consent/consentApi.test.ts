/*
 * Tests how a project's directives turn into the consents that are due, when an agreement counts
 * as declined, and which account is chosen as the source of copied data. The two REST methods are
 * replaced by spies, and each test that fetches sets the replies it needs. The last two tests call
 * pure functions and need no replies.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { restApiClient } from '@/core/rest';
import { detectDataReplicationAccounts, fetchRequiredConsents, NORVALE_FHIR_SOURCE_SYSTEM } from './consentApi';
import { hasDeclinedConsent } from './consentForm';

const form = { id: 'form', title: 'Study', version: '1' };
const response = <Data>(data: Data) => ({ data }) as AxiosResponse<Data>;
/**
 * The status has to sit on the response, because that is where a missing form (404) is told from
 * other failures.
 */
const refusal = (status: number) =>
  new AxiosError('refused', undefined, undefined, undefined, { status } as AxiosResponse);

const directives = jest.spyOn(restApiClient, 'getConsentDirectives');
const defaultForm = jest.spyOn(restApiClient, 'getDefaultConsent');
// A reset drops the replies as well as the recorded calls, so one test's answers can't leak into
// the next.
beforeEach(() => jest.resetAllMocks());

test('only proposed directives are due', async () => {
  directives.mockResolvedValue(
    response({
      items: [
        { id: 'old', status: 'active', form },
        { id: 'new', status: 'proposed', form },
      ],
    }),
  );
  await expect(fetchRequiredConsents('study', 'lab')).resolves.toEqual([
    { form, projectId: 'study', directiveId: 'new' },
  ]);
  // The default form is meant for users with no directives at all, and here there are two.
  expect(defaultForm).not.toHaveBeenCalled();
});

test('a user without a directive must accept the default form, if there is one', async () => {
  directives.mockResolvedValue(response({ items: [] }));
  defaultForm.mockResolvedValueOnce(response(form));
  await expect(fetchRequiredConsents('study', 'lab')).resolves.toEqual([{ form, projectId: 'study' }]);
  defaultForm.mockRejectedValueOnce(refusal(404));
  await expect(fetchRequiredConsents('study', 'lab')).resolves.toEqual([]);
});

test('a failed request is not treated as "nothing due"', async () => {
  directives.mockResolvedValue(response({ items: [] }));
  defaultForm.mockRejectedValue(refusal(500));
  await expect(fetchRequiredConsents('study', 'lab')).rejects.toThrow('refused');
});

// Answers are in order of creation, each a form id and a status. With "study rejected", "study
// active" the later status replaces the earlier one, which leaves no refusal; with "data active"
// second, the refusal of "study" remains.
test.each([
  ['declined', ['study rejected'], true],
  ['declined, but another one accepted', ['study rejected', 'data active'], true],
  ['declined, then proposed again and accepted', ['study rejected', 'study active'], false],
  ['accepted, but its new version declined', ['study active', 'study rejected'], true],
])('an agreement is %s', (_, answers, hasDeclined) => {
  const directives = answers.map((answer, index) => {
    const [id = '', status = ''] = answer.split(' ');
    return { id: String(index), status, form: { id } };
  });
  expect(hasDeclinedConsent(directives)).toBe(hasDeclined);
});

// The denied provision is dropped, the one without a class adds nothing, "x" belongs to another
// system and the empty code is falsy, which leaves "first" ahead of "second".
test('the first source that is permitted and has a code is copied into the account', () => {
  const source = (code: string) => ({ system: NORVALE_FHIR_SOURCE_SYSTEM, code });
  const directive = {
    except: [
      { type: 'deny', class: [source('denied')] },
      { type: 'permit' },
      { type: 'permit', class: [{ system: 'other', code: 'x' }, source(''), source('first'), source('second')] },
    ],
  };
  const destinationAccountId = 'lab';
  expect(detectDataReplicationAccounts({ destinationAccountId, directive })).toEqual({
    source: 'first',
    destination: 'lab',
  });
  expect(detectDataReplicationAccounts({ destinationAccountId, directive: {} })).toBeUndefined();
});
