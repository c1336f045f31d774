/*
 * Serves a page inside the app that lists a person's consents, surveys and activities. The script
 * keeps the fetched lists in `tasks`, and `render` reads `activitySlug` from the address to choose
 * between one activity and the list. Opening an activity from the list pushes a history entry
 * marked `fromList`. Marking it done reloads `tasks` first and only then goes back, so the list
 * drawn on `popstate` is already current. A reload with equal JSON redraws nothing. A failed one
 * clears `tasks`, which stops `popstate` from drawing and makes the next successful load draw
 * again.
 */
import { open, type Route } from '../routes';
import { t } from '../texts';
import { applet } from './applet';

/**
 * A row is a button, so `.task` sets its own background, width and text alignment. The circle is a
 * pseudo-element, which needs `content` even when empty in order to appear, and `flex: none` keeps
 * a long title from squeezing it. The script adds `done` to the class name, which fills the circle
 * and puts the tick in it.
 */
const style = `
h2 { margin-bottom: .75rem }
.task { background: #fff; border-radius: 14px; box-shadow: 0 1px 4px #1c4b8022; color: inherit; display: flex; gap: 1rem; margin-bottom: .75rem; padding: .875rem 1.25rem; text-align: start; width: 100% }
.task::before { border: 2px solid #959ab4; border-radius: 50%; color: #fff; content: ''; display: grid; flex: none; font-size: .8rem; height: 20px; place-items: center; width: 20px }
.task.done::before { background: #1f7a63; border-color: #1f7a63; content: '✓' }
.task small { display: block; font-weight: 400; margin-top: .125rem }
article button { margin: .25rem .5rem .25rem 0 }
footer { margin-top: 2rem; text-align: center }`;

// An activity is a step in the page's history, so that the app's back button has something to go through.
const script = `
const send = (type, data) => postToApp(JSON.stringify({ type, data }));
const button = (textContent, onclick, className = '') => make('button', { textContent, onclick, className });
let tasks;

const openSurvey = ({ id, title, accountId, projectId }) =>
  send('deepLink', { routeName: 'tiles/Today/Survey', params: { questionnaire: id, surveyName: title, account: accountId, projectId } });

function openContent({ type, url, title }) {
  if (type !== 'video') return send('openUrl', { url, title });
  send('deepLink', { routeName: 'educationalVideoScreen', params: { youtubeVideoId: url.slice(-11), videoName: title } });
}

function openActivity({ id, surveyResponseId }) {
  const survey = tasks.surveys.find((each) => each.id === surveyResponseId);
  if (survey) return openSurvey(survey);
  const url = new URL(location);
  url.searchParams.set('activitySlug', id);
  history.pushState('fromList', '', url);
  render();
}

function showList() {
  const all = [
    ...tasks.consents.map((directive) => ({
      title: directive.form.title,
      kind: directive.status === 'rejected' ? texts.declinedConsent : texts.consent,
      done: directive.status !== 'proposed',
      open: () => send('openConsent', { directive, account: directive.accountId, project: directive.projectId }),
    })),
    ...tasks.surveys
      .filter(({ id }) => !tasks.activities.some(({ surveyResponseId }) => surveyResponseId === id))
      .map((survey) => ({ ...survey, kind: texts.survey, open: () => openSurvey(survey) })),
    ...tasks.activities.map((activity) => ({ ...activity, kind: texts.activity, open: () => openActivity(activity) })),
  ];
  const row = ({ title, kind, done, open }) =>
    make('button', { className: done ? 'task done' : 'task', onclick: open }, make('span', {}, title, make('small', { textContent: kind })));
  const section = (title, list) => list.length ? [make('h2', { textContent: title }), ...list.map(row)] : [];
  const left = all.filter(({ done }) => !done);
  const share = button(texts.share, () => {
    send('localPermissions', { requestedPermissions: 'immunizations' });
    share.replaceWith(make('p', { role: 'status', textContent: texts.willShare }));
  }, 'quiet');
  show(
    make('h1', { textContent: texts.today }),
    make('p', { textContent: withValues(left.length ? texts.greeting : texts.allDone, tasks) }),
    ...section(texts.toDo, left),
    ...section(texts.done, all.filter(({ done }) => done)),
    make('footer', {}, share, make('p', { className: 'note', textContent: withValues(texts.version, { version: sessionStorage.getItem('norvale-ovra-appVersion') }) })),
  );
}

function showActivity({ id, title, text, content, done }) {
  const problem = make('p', { role: 'alert' });
  async function complete() {
    try {
      await ask('/v1/personal-wellness/activities/' + encodeURIComponent(id) + '/done', 'PUT');
      send('hapticFeedback', { method: 'notificationSuccess' });
      await load();
      if (history.state === 'fromList') history.back();
    } catch (error) {
      problem.textContent = error.message;
    }
  }
  show(
    make('h1', { textContent: title }),
    ...(content ? [make('img', { src: content.thumbnail, width: 640, height: 400, alt: '', style: 'aspect-ratio: 8 / 5; object-fit: cover' })] : []),
    make('article', {},
      make('p', { textContent: text }),
      ...(content ? [button(content.type === 'video' ? texts.watch : texts.read, () => openContent(content))] : []),
      done ? make('p', { className: 'note', textContent: texts.isDone }) : button(texts.markDone, complete, content && 'quiet'),
      problem),
  );
}

function render() {
  const slug = new URLSearchParams(location.search).get('activitySlug');
  const activity = tasks.activities.find(({ id }) => id === slug);
  if (activity) showActivity(activity);
  else showList();
}

async function load() {
  try {
    const before = JSON.stringify(tasks);
    tasks = await ask('/v1/personal-wellness/tasks', 'GET');
    if (JSON.stringify(tasks) !== before) render();
  } catch (error) {
    tasks = undefined;
    show(make('h1', { textContent: texts.today }), make('p', { role: 'alert', textContent: error.message }), button(texts.tryAgain, load));
  }
}
addEventListener('popstate', () => tasks && render());
addEventListener('zq-focus', load);
load();`;

/**
 * The script reads these by key as `texts.…`, and since it is a string, the type checker won't
 * notice a key renamed on one side only. The placeholders stay in the text until the browser fills
 * them through `withValues`: `name` from the loaded tasks, `version` from session storage. A
 * rejected consent takes `declinedConsent` and still counts as done, because only the status
 * `proposed` is left to do. A survey that an activity refers to appears once, labelled as an
 * activity, and tapping it opens the survey.
 */
const texts = () => ({
  today: t('Today'),
  greeting: t('Hello, {{name}}. Here is what is left to do.'),
  allDone: t('Hello, {{name}}. You are all caught up.'),
  toDo: t('To do'),
  done: t('Done'),
  consent: t('Consent'),
  declinedConsent: t('Consent, declined'),
  survey: t('Survey'),
  activity: t('Activity'),
  share: t('Share my immunization records'),
  willShare: t('They will be shared when your phone’s health data syncs.'),
  version: t('App version {{version}}'),
  watch: t('Watch the video'),
  read: t('Read the article'),
  isDone: t('You have done this.'),
  markDone: t('Mark as done'),
});

/**
 * Calling `texts()` in the handler translates on each request, not once at import. The response
 * depends on no task data: the script fetches that after it starts, and again on `zq-focus`. It
 * relies on `make`, `show`, `ask`, `postToApp` and `withValues` being defined in the page before
 * it runs.
 */
export const routes: Route[] = [open('GET /personal-wellness', () => applet(t('Today'), texts(), script, style))];
