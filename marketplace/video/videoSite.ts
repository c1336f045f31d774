import { settings } from '@/core/config';
import { addUTMParams } from '@/core/links';

const videoId = '[\\w-]{11}';

export const isVideoId = (text: string) => new RegExp(`^${videoId}$`).test(text);

const literal = (text: string) => text.replace(/[^\w/]/g, '\\$&');

/** The ID in a link to the video site. If several parts of the URL look like one, the last one wins. */
export function findVideoId(url: string, { hosts, shortLinkHost } = settings.videoSite) {
  const longLink = `(?:${hosts.map(literal).join('|')})/(?:v/|embed/|.*u/\\w/|.*v=)`;
  return new RegExp(`^.*(?<=${literal(shortLinkHost)}/|${longLink})(${videoId})`).exec(url)?.[1];
}

export const videoUrl = (id: string, name: string) =>
  addUTMParams(
    `${settings.videoSite.embedBaseUrl}/${id}?modestbranding=1&playsinline=1&showinfo=0&rel=0&autoplay=1`,
    name,
  );
