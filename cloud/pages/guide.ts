/*
 * Serves a short tour, one step per page. The `step` number in the query is the only state, so the
 * links just lead to the same path with another number, and reloading keeps the place.
 */
import { open, type Route } from '../routes';
import { t, translated } from '../texts';
import { layout } from './layout';

const path = '/viewer/pendrix/norvale-app/welcome-en-US';

/**
 * Because of `as const`, the type checker knows that there is a first step, which makes it a valid
 * fallback below.
 */
const steps = [
  {
    title: t('Welcome to your study'),
    text: t(
      'Your home screen shows what your research project needs from you. Pull it down to bring everything up to date.',
    ),
    picture: 'lakeside',
  },
  {
    title: t('Record your habits'),
    text: t('Tap a tracker to enter today’s amount, set your own target and see your week.'),
    picture: 'trails',
  },
  {
    title: t('Answer a survey now and then'),
    text: t('A notification tells you when there is a new survey. Most take about two minutes.'),
    picture: 'norvale',
  },
] as const;

export const routes: Route[] = [
  open(`GET ${path}`, ({ query }) => {
    // Keeps the number between 1 and 3: 9 becomes 3, and -2 becomes 1. A missing step, 0 or a word
    // becomes 1 through the `||`.
    const place = Math.min(Math.max(Number(query.get('step')) || 1, 1), steps.length);
    const step = translated(steps[place - 1] ?? steps[0]);
    const link = (to: number, text: string, look: string) => `<a class="button ${look}" href="?step=${to}">${text}</a>`;
    // The first page has only Next, the last only Back. The step's text is inserted as HTML, while
    // `layout` escapes the title.
    return layout(
      step.title,
      `<img src="/pictures/scenes/${step.picture}" width="640" height="400" alt="">
<p>${step.text}</p><p><small>${t('{{place}} of {{all}}', { place, all: steps.length })}</small></p>
<p>${place < steps.length ? link(place + 1, t('Next'), '') : ''}${place > 1 ? link(place - 1, t('Back'), 'quiet') : ''}</p>`,
    );
  }),
];
