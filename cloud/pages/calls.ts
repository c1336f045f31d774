import { escapeHtml } from '@/core/format/escapeHtml';
import { entryOf, open, Refusal, type Route } from '../routes';
import { layout } from './layout';

const note = '<p class="note">This local server connects no calls.</p>';

/** What an expert asks people to read before a call. */
const preparations = {
  'how-it-works': {
    title: 'How a session works',
    text: `<p>We start with you: what brings you here, and what you have already tried.</p>
<p>Then we agree on one thing to change until we talk again. You get it in writing.</p>
<p>Nothing you say is recorded.</p>`,
  },
  'three-days-of-meals': {
    title: 'Three days of meals',
    text: `<p>Please write down what you eat and drink on three days, one of them at the weekend.</p>
<p>A few words for each meal are enough. Photos are fine too.</p>`,
  },
};

export const routes: Route[] = [
  open('GET /cdn/latest/video.html', ({ cloud, query }) => {
    const { expertBookings, experts } = cloud.store;
    const expert = experts.get(expertBookings.get(query.get('conversationId'))?.expertId);
    return layout(
      'Video call',
      `<article><p>${escapeHtml(expert?.name ?? 'Your expert')} will join you here.</p>${note}</article>`,
    );
  }),

  /** The link in a confirmation. */
  open('GET /cdn/latest/join.html', ({ cloud, query }) => {
    const { expertBookings, experts, groupSessions } = cloud.store;
    const booking = expertBookings.get(query.get('booking'));
    if (!booking) throw new Refusal(404, 'NotFound');
    const name = experts.get(booking.expertId)?.name ?? '';
    const time = new Date(booking.startTime).toLocaleString('en', { dateStyle: 'full', timeStyle: 'short' });
    return layout(
      groupSessions.get(booking.sessionId)?.title ?? `Your call with ${name}`,
      `<article><p>${escapeHtml(name)} expects you on ${time}.</p>${note}</article>`,
    );
  }),

  open('GET /cdn/before-your-call/:name', ({ params }) => {
    const { title, text } = entryOf(preparations, params.name);
    return layout(title, `<article>${text}</article>`);
  }),
];
