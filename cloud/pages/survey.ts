/*
 * Serves the page on which a survey is answered, and the one that follows it. The work happens in
 * the browser: `script` loads the response named in the query, then the survey it refers to,
 * builds a form, sends the answers and goes on to `/surveys/done`. The helpers that it calls
 * without defining them, such as `ask`, `make` and `show`, must come from the page that `applet`
 * builds.
 */
import { open, type Route } from '../routes';
import { t } from '../texts';
import { applet } from './applet';
import { layout } from './layout';

/**
 * `field` calls itself for groups, so sections can be nested. Answers are keyed by `linkId`; if
 * two fields shared one, the last value would win. A photo is sent as its file name only, because
 * a File has a `name` and a string doesn't. The button stays disabled while sending, and is
 * enabled again only after an error other than 409, which loads the response anew. Strings are
 * joined with + because this template literal would fill in a dollar sign with braces on the
 * server.
 */
const script = `
const project = '/v1/survey/projects/' + encodeURIComponent(query.get('projectId'));
const response = project + '/responses/' + encodeURIComponent(query.get('responseId'));

function field(item) {
  if (item.item) return make('section', {}, make('h2', { textContent: item.text }), ...item.item.map(field));
  const isPhoto = item.modifierExtension?.some(({ valueString }) => valueString === 'photo');
  const name = item.linkId;
  const inputs = item.option
    ? item.option.map(({ value, text }) => make('label', {}, make('input', { type: 'radio', name, value, required: item.required }), text))
    : [isPhoto ? make('input', { type: 'file', accept: 'image/*', name, ariaLabel: item.text })
      : make('textarea', { name, rows: 3, required: item.required, ariaLabel: item.text })];
  return make('fieldset', {}, make('legend', { textContent: item.text }), make('div', {}, ...inputs));
}

async function start() {
  try {
    const { questionnaire, status } = await ask(response, 'GET');
    if (status === 'completed') return show(make('h1', { textContent: texts.thanks }), make('p', { textContent: texts.answered }));
    const survey = await ask(project + '/surveys/' + encodeURIComponent(questionnaire.reference), 'GET');
    const button = make('button', { textContent: texts.send });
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
        // It has been answered on another device.
        if (error.status === 409) await start();
        else {
          problem.textContent = error.message;
          button.disabled = false;
        }
      }
      postToApp('enable-closing-survey');
    };
    show(make('h1', { textContent: survey.title }), make('p', { textContent: survey.description }), form);
  } catch (error) {
    show(make('h1', { textContent: texts.survey }), make('p', { role: 'alert', textContent: error.message }), make('button', { textContent: texts.tryAgain, onclick: start }));
  }
}
start();`;

/**
 * A function, so that the texts are looked up for each request and not once at load. The script
 * reads them by these keys, so rename them in both places.
 */
const texts = () => ({
  survey: t('Survey'),
  thanks: t('Thank you'),
  answered: t('You have answered this survey.'),
  send: t('Send answers'),
});

export const routes: Route[] = [
  open('GET /surveys', () => applet(t('Survey'), texts(), script)),
  open('GET /surveys/done', () =>
    layout(t('Thank you'), `<article><p>${t('Your answers have been sent.')}</p></article>`),
  ),
];
