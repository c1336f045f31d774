/*
 * Tests what the widget does in a web page: its texts, analytics, experiment frame and theme. The
 * analytics and the frame both work through the global `ga` of the window, which each test sets up
 * in its own way.
 */
import { act, renderHook } from '@testing-library/react';
import i18next from 'i18next';
import type { ReactNode } from 'react';
import { settings } from '@/core/config';
import { buildErrorData, buildEventData } from '../analytics';
import { EnvironmentProvider } from '../client';
import { useOptimizeIframe, variantsMessage } from './experimentFrame';
import { gaTrackerName, getAnalyticsTracker, stubGoogleAnalytics } from './webAnalytics';
import { createTheme } from './webTheme';
import { getWebTranslationOptions } from './webTranslations';

/**
 * `Object` returns the window itself, here with a type that lets the tests set and delete `ga`.
 */
const page: { ga?: unknown } = Object(window);
beforeEach(() => {
  // A `ga` left over from another test would be reused by `stubGoogleAnalytics`, together with its
  // queue.
  delete page.ga;
});

test('the widget brings its texts to a browser in Mexican Spanish', async () => {
  const languages = ['es-MX', 'en'];
  const i18n = i18next.createInstance();
  await i18n.init({ ...getWebTranslationOptions({ languages, language: 'en' }), lng: languages[0] });
  expect([i18n.t('invalidEmail'), i18n.t('endCall', { ns: 'tk-common-ui' })]).toEqual([
    'Correo electrónico no válido',
    'Finalizar la llamada',
  ]);
  expect(getWebTranslationOptions({ languages: ['wo'], language: 'en' }).postProcess).toEqual(['pseudo']);
});

test("the page's analytics get events, with the expert only in the widget's own tracker", () => {
  const send = (tracker?: string) => getAnalyticsTracker(tracker);
  // The number 7 must arrive as the text "7", and the empty session id must add no `dimension3`.
  const event = buildEventData({ eventAction: 'press', metadata: { expertId: 7, groupSessionId: '' } });
  // The page has no `ga` yet, so this event is dropped, not kept for later. With the error ignored
  // as well, only two of the four calls reach the queue.
  send()(event);
  stubGoogleAnalytics();
  send()(event);
  send(gaTrackerName)(event);
  send()(buildErrorData({ error: 'no', message: 'failed' }));
  const fields = { eventCategory: 'ConnectWidget', eventAction: 'press' };
  expect(page.ga).toHaveProperty('q', [
    ['send', 'event', fields],
    ['norvaleConnectWidget.send', 'event', { ...fields, dimension2: '7' }],
  ]);
});

test('the experiment frame learns the client id once, and only its own messages count', () => {
  const tracker = { get: () => 'client-1' };
  // This `ga` runs its callback at once, so the client id is known before the frame is ready and
  // has to wait for `windowReady`.
  page.ga = Object.assign((ready: () => void) => ready(), { getByName: () => tracker });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <EnvironmentProvider target="norvale-dev">{children}</EnvironmentProvider>
  );
  const { result, unmount } = renderHook(useOptimizeIframe, { wrapper });
  const frame = document.querySelector<HTMLIFrameElement>('#connect-iframe');
  if (!frame?.contentWindow) throw new Error('There is no frame');
  // The spy can be set this late because nothing is posted before the frame has reported that it
  // is ready.
  const post = jest.spyOn(frame.contentWindow, 'postMessage').mockImplementation();

  const { origin } = new URL(settings.expertService['norvale-dev'].iframe);
  const receive = (data: unknown, from = origin) =>
    act(() => void window.dispatchEvent(new MessageEvent('message', { data: JSON.stringify(data), origin: from })));
  const ready = { type: 'windowReady', source: 'connect-widget' };
  // The first message has the wrong origin and the second the wrong source; either is enough to be
  // ignored.
  receive(ready, 'https://evil.example');
  receive({ ...ready, source: 'another' });
  expect(post).not.toHaveBeenCalled();
  receive(ready);
  // A repeated `windowReady` must not send the client id again.
  receive(ready);
  expect(post.mock.calls).toEqual([['{"type":"clientID","clientId":"client-1"}', origin]]);

  receive(variantsMessage({ price: '1' }, true));
  // Had this message from another origin been accepted, the price would be "0" below.
  receive(variantsMessage({ price: '0' }, true), 'https://evil.example');
  expect(result.current).toEqual({ variants: { price: '1' }, loaded: true });
  // Unmounting runs the cleanup of the effect, which takes the frame out of the page.
  unmount();
  expect(document.querySelector('#connect-iframe')).toBeNull();
});

test("a theme's options are laid over its own values", () => {
  const { palette, typography, overrides } = createTheme({
    palette: { primary: { main: '#123456' } },
    typography: { h1: { fontSize: '4rem' } },
    overrides: ({ pxToRem }) => ({ tab: { root: { minHeight: pxToRem(64) } } }),
  });
  // Only `h1` was given, so `h2` shows that the other headings keep their own sizes.
  expect(typography).toMatchObject({ h1: { fontSize: '4rem' }, h2: { fontSize: '2.25rem' } });
  // 64 pixels are 4rem at 16 pixels each. `textTransform` wasn't passed in, so it must have
  // survived from the theme's own tab styles.
  expect(overrides.tab.root).toMatchObject({ minHeight: '4rem', textTransform: 'none' });
  // The border must follow the custom main colour, although no override mentions it.
  expect(overrides.button.outlinedPrimary.border).toBe('1px solid #123456');
  expect(palette.primary[800]).toMatch(/^#/);
});
