/*
 * Checks the payment step from its parts up to the whole. The button texts, price summaries and
 * link templates are tested as plain functions, and the consent within a small parent that holds
 * its state. The last tests drive the step inside a wizard, with a fake card provider whose
 * responses they control, to see when the button is enabled and what a failed or late request
 * does.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { settings } from '@/core/config';
import { i18nInstance } from '@/core/i18n';
import { openedLinks } from '@/platform/device/links.fake';
import { cardProvider } from '@/platform/views/cardField.fake';
import { passTapGuard } from '@/testing/passTapGuard';
import { widgetTextsIn } from '@/testing/widgetTexts';
import { type AnalyticsRecord, AnalyticsWrapper } from '../../widget/analytics';
import { ConsentType } from '../../widget/consentType';
import { ConnectFormSteps, ErrorStep, nameOfStep, useConnectForm } from '../../widget/dialog';
import { sampleExpert } from '../../widget/presentations/sampleWidget';
import { ConversationType, getInitialState } from '../../widget/state';
import { ConnectFormPayment } from './ConnectFormPayment';
import { Consent } from './Consent';
import { getFooterButtonText } from './footerButtonText';
import { runsOf } from './linkTemplate';
import { priceSummary } from './priceSummary';

// The language belongs to the shared i18n instance, so a test in Spanish would otherwise affect
// the next one.
afterEach(async () => void (await i18nInstance.changeLanguage('en')));

const { callNow, scheduleCall, videoNow, groupCall } = ConversationType;

const expert = { ...sampleExpert, pricing: { costPerMinute: 150, stripePublishableKey: 'pk_omar' } };

// A group call keeps "Submit" even on its last step, as its type is checked before anything else.
test.each([
  [groupCall, true, 'Submit'],
  [videoNow, false, 'Next'],
  [callNow, true, 'Connect Now'],
  [scheduleCall, true, 'Schedule Now'],
])('the button of a %s, of which it is the last step: %s, reads "%s"', async (type, isLastStep, text) => {
  const { t } = await widgetTextsIn('en-US');
  expect(getFooterButtonText(t, type, isLastStep)).toBe(text);
});

/**
 * Takes cents and minutes, and is spread into a pricing.
 */
const discount = (discountedCostPerMinute: number, discountedMinutes: number) => ({
  discount: { discountedCostPerMinute, discountedMinutes, description: null },
});

// The rows cover a plain price, a free start, a discount and another locale. In the third, 150
// minutes exceed the limit of 120 for minutes, so they read as 150 / 60 = 2.5 hours. In the last,
// 1050 cents become 10,50 with a decimal comma.
test.each([
  ['en-US', { costPerMinute: 150 }, ['$1.50/min', '']],
  ['en-US', { costPerMinute: 150, ...discount(0, 30) }, ['FREE!*', '*FREE! - first 30min\n*$1.50/min - after 30min']],
  [
    'en-US',
    { costPerMinute: 200, ...discount(100, 150) },
    ['$1.00/min*', '*$1.00/min - first 2.5 hours\n*$2.00/min - after 2.5 hours'],
  ],
  ['es', { costPerMinute: 1050 }, ['$10,50 USD/min', '']],
])('in %s, a price of %j reads %j', async (tag, pricing, [header, subtitle]) => {
  // The call is scheduled, but the expert has no no-show fee, so the disclaimer's title must not
  // name an amount.
  const booking = { expert: { ...expert, pricing }, isScheduled: true, date: '2026-05-04T16:00:00Z' };
  expect(priceSummary(booking, await widgetTextsIn(tag))).toMatchObject({
    priceHeader: header,
    priceSubtitle: subtitle,
    disclaimers: [{ title: expect.not.stringContaining('$') }],
  });
});

test('a scheduled call can have a no-show fee, with or without a price', async () => {
  const texts = await widgetTextsIn('en-US');
  // With a price of 0, the discount has no effect: the header is "FREE!" without an asterisk, and
  // the subtitle has no discount terms.
  const free = { ...expert, noShowFee: 2500, pricing: { costPerMinute: 0, ...discount(0, 30) } };
  // Made from local time, so that the expected 4:30 PM holds in any time zone. The pattern leaves
  // the zone's name open for the same reason.
  const date = new Date(2026, 4, 4, 16, 30).toISOString();
  expect(priceSummary({ expert: free, isScheduled: true, date }, texts)).toMatchObject({
    priceHeader: 'FREE!',
    priceSubtitle: '$25.00 No-Show Fee',
    itemDescription: expect.stringMatching(/^With Omar Sayegh\n05\/04\/2026\n4:30 PM \S+$/),
    disclaimers: [{ title: '$25.00 No-Show Fee', message: expect.stringContaining('if you do not attend') }],
  });
  // The same expert without an appointment: nobody can miss the call, so the fee disappears from
  // both the subtitle and the disclaimer.
  expect(priceSummary({ expert: free, isScheduled: false, date }, texts)).toMatchObject({
    priceSubtitle: '',
    disclaimers: [{ title: 'Card Authorization' }],
  });
  // With both a discount and a fee, the fee comes last, below the two lines of the discount.
  const paid = { ...free, pricing: { costPerMinute: 200, ...discount(100, 15) } };
  expect(priceSummary({ expert: paid, isScheduled: true, date }, texts)).toMatchObject({
    priceSubtitle: '*$1.00/min - first 15min\n*$2.00/min - after 15min\n$25.00 No-Show Fee',
    disclaimers: [{ title: '$25.00 No-Show Fee' }],
  });
});

// The rows check a URL for each name, one URL for all, names without a URL, and a marker that is
// never closed. `toString` is there because every object inherits a property of that name, which
// must not be taken for a URL.
test.each([
  ['{{a}}One{{/a}} and {{b}}two{{/b}}', { a: '/1', b: '/2' }, ['One=/1', ' and ', 'two=/2']],
  ['Any {{name}}name{{/name}}', '/1', ['Any ', 'name=/1']],
  ['{{a}}No URL{{/a}}, {{toString}}none{{/toString}}', {}, ['No URL', ', ', 'none']],
  ['{{a}}Open {{b}}two{{/b}}', { a: '/1', b: '/2' }, ['{{a}}Open ', 'two=/2']],
])('the links of "%s"', (template, target, runs) => {
  // Writes a link as `text=href`, so a link that wrongly became plain text, or the reverse, fails
  // the comparison.
  expect(runsOf(template, target).map(({ text, href }) => (href === undefined ? text : `${text}=${href}`))).toEqual(
    runs,
  );
});

type ConsentProps = Partial<Parameters<typeof Consent>[0]>;

/**
 * Stands in for the confirmation screen: the consent starts as false, and "agreed" appears once it
 * is given.
 */
function Agreement(props: ConsentProps) {
  const [doesAgree, setDoesAgree] = useState(false);
  return (
    <>
      <Consent buttonText="Next" doesAgree={doesAgree} onDoesAgreeChange={setDoesAgree} {...props} />
      {doesAgree && 'agreed'}
    </>
  );
}

const cdn = settings.expertService['connect-prod-us'].cdn;

// Each row has a title, a language, the props, the full sentence and the URL expected for each
// link's name. In the Spanish row, `es-MX` leads to the pages under `es`.
test.each<[string, string, ConsentProps, string, Record<string, string>]>([
  [
    'the default wording',
    'en',
    {},
    "By clicking Next, you're agreeing to our EULA and consent to the use and disclosure of your information as described in our Privacy Policy",
    { EULA: `${cdn}/language/en/eula/index.html`, 'Privacy Policy': `${cdn}/language/en/privacy-policy/index.html` },
  ],
  [
    'the default wording in Spanish',
    'es-MX',
    {},
    'Al tocar Next, aceptas nuestro EULA y das tu consentimiento para el uso y la divulgación de tu información como se describe en nuestra Política de privacidad',
    { 'Política de privacidad': `${cdn}/language/es/privacy-policy/index.html` },
  ],
  [
    'a business of choice',
    'en',
    { type: ConsentType.oem },
    "I accept that info collected by this app will be transferred to the business I've elected to interact with. More information, including how to opt out.",
    { 'More information, including how to opt out.': `${cdn}/language/en/privacy-policy/index.html` },
  ],
  [
    'terms of the expert service',
    'en',
    {
      type: ConsentType.oem,
      termsOfServiceText: 'I agree to the {{x}}terms{{/x}}.',
      termsOfServiceLink: 'https://terms.example/a',
    },
    'I agree to the terms.',
    { terms: 'https://terms.example/a' },
  ],
])('%s', async (_, tag, props, sentence, links) => {
  // Called for its side effect of switching the language, which has to happen before rendering.
  await widgetTextsIn(tag);
  render(<Agreement {...props} />);
  expect(screen.getByTestId('consent-text-root').textContent).toBe(sentence);
  const box = screen.queryByRole('checkbox', { name: sentence });
  // Only the rows that expect a checkbox set `type`, so its presence in the props tells the two
  // kinds apart.
  expect(Boolean(box)).toBe('type' in props);
  if (box) {
    expect(screen.queryByText('agreed')).toBeNull();
    fireEvent.click(box);
  }
  // Reached by both kinds: after the click where there is a checkbox, and without one where the
  // consent is implied.
  expect(screen.queryByText('agreed')).not.toBeNull();
  for (const [name, url] of Object.entries(links)) {
    fireEvent.click(screen.getByRole('link', { name }));
    expect(openedLinks.at(-1)).toBe(url);
  }
});

const steps = [ConnectFormSteps.ContactInformation, ConnectFormSteps.Payment, ConnectFormSteps.PreCallSteps];
/**
 * The button reads "Connect Now" in these tests although the wizard has a step after the payment:
 * its text depends on `preCallSteps` in this state, not on the wizard's steps.
 */
const widgetState = { ...getInitialState({ account: 'a' }), expertiseSourceData: expert };

/** The payment step between two others, with the card token that the booking holds. */
function Wizard({ consentType }: { consentType?: ConsentType }) {
  const [token, setToken] = useState<string>();
  // One more step follows, so `PreCallSteps` isn't the end of the wizard.
  const { error, setError, wizardState } = useConnectForm([...steps, ConnectFormSteps.CallStatus]);
  const step = steps[wizardState.currentStep];
  // The error replaces the payment step, which is thereby unmounted. After a retry it starts
  // afresh, with an empty card field.
  if (error !== undefined) return <ErrorStep onRetry={() => setError(undefined)} />;
  return (
    <>
      <output>{`${nameOfStep(step)} ${token}`}</output>
      <button type="button" onClick={wizardState.goToPrevStep}>
        Back
      </button>
      <button type="button" onClick={wizardState.goToNextStep}>
        Forward
      </button>
      {step === ConnectFormSteps.Payment && (
        <ConnectFormPayment
          widgetState={widgetState}
          wizardState={wizardState}
          consentType={consentType}
          scheduledDate="2026-05-04T16:00:00Z"
          onTokenCreated={setToken}
          handleError={setError}
        />
      )}
    </>
  );
}

const press = (name: string) => {
  passTapGuard();
  fireEvent.click(screen.getByRole('button', { name }));
};
const card = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Credit Card' });
const enterCard = (number: string) => fireEvent.change(card(), { target: { value: number } });
const state = () => screen.getByRole('status').textContent;
/**
 * Accepts either way of marking a button as disabled, the ARIA state or the HTML attribute.
 */
const isDisabled = () => screen.getByRole('button', { name: 'Connect Now' }).matches('[aria-disabled=true], :disabled');

/**
 * Goes forward once, from the contact information to the payment. The returned array keeps filling
 * while the test runs, so it can be inspected later.
 */
function openPayment(consentType?: ConsentType) {
  const records: AnalyticsRecord[] = [];
  render(
    <AnalyticsWrapper onAnalyticsEvent={(record) => records.push(record)}>
      <Wizard consentType={consentType} />
    </AnalyticsWrapper>,
  );
  press('Forward');
  return records;
}

test('the step waits for a valid card and the consent, and moves on with a token', async () => {
  // The spy lets the fake provider answer as usual and only records the calls.
  const createToken = jest.spyOn(cardProvider, 'createToken');
  openPayment(ConsentType.oem);
  enterCard('4242424242424242');
  // The card is valid, but the `oem` type needs the checkbox as well.
  expect(isDisabled()).toBe(true);
  fireEvent.click(screen.getByRole('checkbox'));
  expect(isDisabled()).toBe(false);
  // One digit short, which has to disable the button again despite the consent.
  enterCard('424242424242424');
  expect(isDisabled()).toBe(true);

  enterCard('4242424242424242');
  press('Connect Now');
  // Still disabled while the request is running, which prevents a second token for the same card.
  expect(isDisabled()).toBe(true);
  await screen.findByText('PreCallSteps tok_local_0_test');
  expect(createToken.mock.calls).toEqual([[{ number: '4242424242424242', publishableKey: 'pk_omar' }]]);
});

// A rejection and an empty response must look the same to the user; only the error recorded for
// analytics differs.
test.each([
  ['fails', () => Promise.reject(new Error('Card network')), 'Card network'],
  ['brings no token', async () => undefined, 'No error or token was returned from createToken'],
])('after a request that %s, the user can enter the card again', async (_, createToken, message) => {
  cardProvider.createToken = createToken;
  const records = openPayment();
  enterCard('4242424242424242');
  press('Connect Now');
  fireEvent.click(await screen.findByRole('button', { name: 'Retry' }));
  // No token was stored, and the card has to be entered again.
  expect([state(), card().value]).toEqual(['Payment undefined', '']);
  expect(records).toContainEqual(
    expect.objectContaining({
      action: 'error',
      error: new Error(message),
      message: 'There was an error while processing payment information',
    }),
  );
});

test('a response for a step that the user has left changes nothing', async () => {
  // Holds a function for each request that settles it, so the test decides when and in which order
  // the responses arrive.
  const requests: ((token: string | Error) => Promise<void>)[] = [];
  cardProvider.createToken = () =>
    new Promise((resolve, reject) => {
      // `act` applies the resulting state updates before the test goes on.
      requests.push((result) => act(async () => (typeof result === 'string' ? resolve(result) : reject(result))));
    });
  openPayment();
  const submit = () => {
    enterCard('4242424242424242');
    press('Connect Now');
  };
  // Leaves the step twice during a request and returns. Each return mounts a new payment step,
  // which is why `submit` enters the card again.
  for (let times = 0; times < 2; times += 1) {
    submit();
    press('Back');
    press('Forward');
  }
  submit();
  // One late success and one late failure: neither may store a token, move the wizard or show an
  // error while the third request is pending.
  await requests[0]?.('first');
  await requests[1]?.(new Error('Late'));
  expect(state()).toBe('Payment undefined');
  // The request of the step that is still open counts as usual.
  await requests[2]?.('last');
  expect(state()).toBe('PreCallSteps last');
});
