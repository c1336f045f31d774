/*
 * Builds the pages around a call with an expert. Two of them get a booking's ID from the query,
 * look up the booking and then its expert, and differ in what they do when there is no booking.
 * The third looks up its text in `preparations` by the last part of the path; those texts are set
 * up once at load and go through `translated` on each request.
 */
import { escapeHtml } from '@/core/format/escapeHtml';
import { entryOf, open, Refusal, type Route } from '../routes';
import { appointmentTime, t, translated } from '../texts';
import { layout } from './layout';

const note = () => `<p class="note">${t('This local server connects no calls.')}</p>`;

/** What an expert asks people to read before a call. */
const preparations = {
  'how-it-works': {
    title: t('How a session works'),
    text: [
      t('We start with you: what brings you here, and what you have already tried.'),
      t('Then we agree on one thing to change until we talk again. You get it in writing.'),
      t('Nothing you say is recorded.'),
    ],
  },
  'three-days-of-meals': {
    title: t('Three days of meals'),
    text: [
      t('Please write down what you eat and drink on three days, one of them at the weekend.'),
      t('A few words for each meal are enough. Photos are fine too.'),
    ],
  },
};

export const routes: Route[] = [
  open('GET /cdn/latest/video.html', ({ cloud, query }) => {
    const { expertBookings, experts } = cloud.store;
    // The conversation's ID serves as the key of a booking. Without a booking or an expert the
    // page still opens, and says “Your expert” instead of a name.
    const expert = experts.get(expertBookings.get(query.get('conversationId'))?.expertId);
    return layout(
      t('Video call'),
      `<article><p>${t('{{name}} will join you here.', { name: escapeHtml(expert?.name ?? t('Your expert')) })}</p>${note()}</article>`,
    );
  }),

  /** The link in a confirmation. */
  open('GET /cdn/latest/join.html', ({ cloud, query }) => {
    const { expertBookings, experts, groupSessions } = cloud.store;
    const booking = expertBookings.get(query.get('booking'));
    // Unlike the call page, this one can't do without the booking, which supplies the time and the
    // title.
    if (!booking) throw new Refusal(404, 'NotFound');
    const name = experts.get(booking.expertId)?.name ?? '';
    const time = appointmentTime(booking.startTime);
    // A group session's own title comes first. The name stays unescaped in the title, because
    // `layout` escapes titles, but not in the content, which `layout` takes as HTML.
    return layout(
      groupSessions.get(booking.sessionId)?.title ?? t('Your call with {{name}}', { name }),
      `<article><p>${t('{{name}} expects you: {{time}}', { name: escapeHtml(name), time })}</p>${note()}</article>`,
    );
  }),

  open('GET /cdn/before-your-call/:name', ({ params }) => {
    const { title, text } = translated(entryOf(preparations, params.name));
    // The paragraphs go into the page as HTML, so a new text must write < and & as entities.
    return layout(title, `<article>${text.map((each) => `<p>${each}</p>`).join('')}</article>`);
  }),
];
