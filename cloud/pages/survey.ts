import { open, type Route } from '../routes';
import { appletScript } from './appletScript';
import { layout } from './layout';

const script = `${appletScript}
const project = '/v1/survey/projects/' + encodeURIComponent(query.get('projectId'));
const response = project + '/responses/' + encodeURIComponent(query.get('responseId'));

function field(item) {
  if (item.item) return make('section', {}, make('h2', { textContent: item.text }), ...item.item.map(field));
  const isPhoto = item.modifierExtension?.some(({ valueString }) => valueString === 'photo');
  const name = item.linkId;
  const inputs = item.option
    ? item.option.map((value) => make('label', {}, make('input', { type: 'radio', name, value, required: item.required }), value))
    : [isPhoto ? make('input', { type: 'file', accept: 'image/*', name, ariaLabel: item.text })
      : make('textarea', { name, rows: 3, required: item.required, ariaLabel: item.text })];
  return make('fieldset', {}, make('legend', { textContent: item.text }), make('div', {}, ...inputs));
}

async function start() {
  try {
    const { questionnaire, status } = await ask(response, 'GET');
    if (status === 'completed') return show(make('h1', { textContent: 'Thank you' }), make('p', { textContent: 'You have answered this survey.' }));
    const survey = await ask(project + '/surveys/' + encodeURIComponent(questionnaire.reference), 'GET');
    const button = make('button', { textContent: 'Send answers' });
    const problem = make('p', { role: 'alert' });
    const form = make('form', {}, ...survey.item.map(field), problem, button);
    form.onsubmit = async (event) => {
      event.preventDefault();
      button.disabled = true;
      postToApp('disable-closing-survey');
      try {
        const answers = Object.fromEntries([...new FormData(form)].map(([name, value]) => [name, value.name ?? value]));
        await ask(response, 'PATCH', { answers });
        location.href = '/surveys/done?pending-zq-action=completed';
      } catch (error) {
        problem.textContent = error.message;
        button.disabled = false;
      }
      postToApp('enable-closing-survey');
    };
    show(make('h1', { textContent: survey.title }), make('p', { textContent: survey.description }), form);
  } catch (error) {
    show(make('h1', { textContent: 'Survey' }), make('p', { role: 'alert', textContent: error.message }), make('button', { textContent: 'Try again', onclick: start }));
  }
}
start();`;

export const routes: Route[] = [
  open('GET /surveys', () => layout('Survey', `<p>One moment…</p><script>${script}</script>`)),
  open('GET /surveys/done', () => layout('Thank you', '<article><p>Your answers have been sent.</p></article>')),
];
