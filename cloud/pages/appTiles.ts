/*
 * Serves the three pages that open from app tiles. Progress and visits choose their content by the
 * query: a project id leads to an applet that loads the person's tasks in the browser, and a code
 * is exchanged on the server for the person to greet. Without these, and for the trails, the pages
 * consist of fixed cards.
 */
import { escapeHtml } from '@/core/format/escapeHtml';
import { open, Refusal, type Route } from '../routes';
import { visitsClientId } from '../seeds/projects';
import { takeGrant } from '../subjects/singleSignOn';
import { t } from '../texts';
import { applet } from './applet';
import { layout } from './layout';

/**
 * Runs in the browser after the helpers of the applet, which provide make, show, ask, query and
 * texts. An empty list gives 0 of 1, because a progress bar needs a maximum above zero. Consents
 * count as done with any status but "proposed", and activities aren't filtered by project. Each
 * load replaces the whole content, so it can be repeated on focus or after an error.
 */
const progressScript = `
function card(title, list, isDone) {
  const done = list.filter(isDone).length;
  return make('article', {}, make('strong', { textContent: title }), make('p', { className: 'note', textContent: withValues(texts.share, { done, all: list.length }) }),
    make('progress', { value: done, max: list.length || 1, ariaLabel: title }));
}

async function load() {
  try {
    const { name, consents, surveys, activities } = await ask('/v1/personal-wellness/tasks', 'GET');
    const inProject = ({ projectId }) => projectId === query.get('projectId');
    show(
      make('h1', { textContent: withValues(texts.greeting, { name }) }),
      card(texts.consents, consents.filter(inProject), ({ status }) => status !== 'proposed'),
      card(texts.surveys, surveys.filter(inProject), ({ done }) => done),
      card(texts.activities, activities, ({ done }) => done),
    );
  } catch (error) {
    show(make('p', { role: 'alert', textContent: error.message }), make('button', { textContent: texts.tryAgain, onclick: load }));
  }
}
addEventListener('zq-focus', load);
load();`;

/**
 * A function, so that the texts are looked up for each request and not once at loading. The marks
 * in braces are filled in by the browser.
 */
const progressTexts = () => ({
  greeting: t('Keep going, {{name}}'),
  share: t('{{done}} of {{all}} done'),
  consents: t('Consents'),
  surveys: t('Surveys'),
  activities: t('Activities'),
});

const style = 'article p { margin: .25rem 0 } progress { accent-color: #1f7a63; width: 100% }';

/**
 * Titles and texts go into the page as HTML, so a value that a person has entered must be escaped
 * first.
 */
const cards = (entries: [title: string, text: string][]) =>
  entries.map(([title, text]) => `<article><strong>${title}</strong><p class="note">${text}</p></article>`).join('');

/**
 * The pages of the demo project's app tiles: one that gets the session, one that gets a code, and a plain one. An app
 * built from the starter kit opens all of them without either, and they then show what holds for every participant.
 */
export const routes: Route[] = [
  open('GET /tiles/progress', ({ query }) => {
    // The presence of the parameter decides, even if it is empty.
    if (query.has('projectId')) return applet(t('Your progress'), progressTexts(), progressScript, style);
    const year = cards([
      [t('Every week'), t('A survey of two minutes about how you feel.')],
      [t('After six months'), t('A check at the clinic, and a look back at your habits.')],
      [t('After a year'), t('The final visit. We will write to you about what the study has found.')],
    ]);
    return layout(t('Your year in the study'), year, style);
  }),

  open('GET /tiles/visits', ({ cloud, query }) => {
    const visits = cards([
      [t('Six-month check'), t('Blood pressure, weight and a short talk. We will write to you about a date.')],
      [t('Final visit'), t('At the end of your year in the study.')],
    ]);
    const code = query.get('code');
    // Only a missing code leads to the general page; an empty one is still tried as a grant.
    if (code === null) return layout(t('Your next visits'), visits, style);
    // The grant must have been made for this page's client id. A missing grant and a missing
    // person end in the same refusal.
    const person = cloud.store.people.get(takeGrant(code, visitsClientId)?.userId);
    if (!person) throw new Refusal(400, 'invalid_grant');
    return layout(
      t('Your next visits'),
      `<p>${t('Signed in as {{email}}', { email: escapeHtml(person.email) })}</p>${visits}`,
      style,
    );
  }),

  open('GET /tiles/trails', () => {
    const trails = cards([
      [t('Harbor loop'), t('2 km, flat and paved. Benches all the way.')],
      [t('Birch ridge'), t('5 km, one steady climb and a view of the lake.')],
      [t('North shore'), t('9 km on gravel. Bring water.')],
    ]);
    // The empty alt text makes screen readers skip the picture, and the fixed size reserves its
    // space before it loads.
    return layout(
      t('Walks near you'),
      `<img src="/pictures/scenes/trails" width="640" height="400" alt="">${trails}`,
      style,
    );
  }),
];
