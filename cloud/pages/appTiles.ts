import { escapeHtml } from '@/core/format/escapeHtml';
import { open, Refusal, type Route } from '../routes';
import { visitsClientId } from '../seeds/projects';
import { takeGrant } from '../subjects/singleSignOn';
import { appletScript } from './appletScript';
import { layout } from './layout';

const progressScript = `${appletScript}
function card(title, list, isDone) {
  const done = list.filter(isDone).length;
  return make('article', {}, make('strong', { textContent: title }), make('p', { className: 'note', textContent: done + ' of ' + list.length + ' done' }),
    make('progress', { value: done, max: list.length || 1, ariaLabel: title }));
}

async function load() {
  try {
    const { name, consents, surveys, activities } = await ask('/v1/personal-wellness/tasks', 'GET');
    const inProject = ({ projectId }) => projectId === query.get('projectId');
    show(
      make('h1', { textContent: 'Keep going, ' + name }),
      card('Consents', consents.filter(inProject), ({ status }) => status !== 'proposed'),
      card('Surveys', surveys.filter(inProject), ({ done }) => done),
      card('Activities', activities, ({ done }) => done),
    );
  } catch (error) {
    show(make('p', { role: 'alert', textContent: error.message }), make('button', { textContent: 'Try again', onclick: load }));
  }
}
addEventListener('zq-focus', load);
load();`;

const style = 'article p { margin: .25rem 0 } progress { accent-color: #1f7a63; width: 100% }';

const cards = (entries: Record<string, string>) =>
  Object.entries(entries)
    .map(([title, text]) => `<article><strong>${title}</strong><p class="note">${text}</p></article>`)
    .join('');

/**
 * The pages of the demo project's app tiles: one that gets the session, one that gets a code, and a plain one. An app
 * built from the starter kit opens all of them without either, and they then show what holds for every participant.
 */
export const routes: Route[] = [
  open('GET /tiles/progress', ({ query }) => {
    if (query.has('projectId'))
      return layout('Your progress', `<p>One moment…</p><script>${progressScript}</script>`, style);
    const year = cards({
      'Every week': 'A survey of two minutes about how you feel.',
      'After six months': 'A check at the clinic, and a look back at your habits.',
      'After a year': 'The final visit. We will write to you about what the study has found.',
    });
    return layout('Your year in the study', year, style);
  }),

  open('GET /tiles/visits', ({ cloud, query }) => {
    const visits = cards({
      'Six-month check': 'Blood pressure, weight and a short talk. We will write to you about a date.',
      'Final visit': 'At the end of your year in the study.',
    });
    const code = query.get('code');
    if (code === null) return layout('Your next visits', visits, style);
    const person = cloud.store.people.get(takeGrant(code, visitsClientId)?.userId);
    if (!person) throw new Refusal(400, 'invalid_grant');
    return layout('Your next visits', `<p>Signed in as ${escapeHtml(person.email)}</p>${visits}`, style);
  }),

  open('GET /tiles/trails', () => {
    const trails = cards({
      'Harbor loop': '2 km, flat and paved. Benches all the way.',
      'Birch ridge': '5 km, one steady climb and a view of the lake.',
      'North shore': '9 km on gravel. Bring water.',
    });
    return layout(
      'Walks near you',
      `<img src="/pictures/scenes/trails" width="640" height="400" alt="">${trails}`,
      style,
    );
  }),
];
