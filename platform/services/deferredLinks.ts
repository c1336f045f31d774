import { linkParameters } from '@/platform/device/linkParameters';
import { initialLink, onLink } from '@/platform/device/links';
import { nativeConfiguration } from '@/platform/device/nativeConfiguration';

/** An invitation link that opened the app. */
export type InvitationLinkEvent = {
  error?: string;
  /** The link's parameters, such as "invitationID" and "evc". */
  params?: Record<string, unknown>;
  /** False when the app was opened without a link. */
  isClicked: boolean;
  /** Milliseconds since the epoch; the same for each delivery of one click. */
  clickTimestamp?: number;
};

/** Also delivers the link that started the app. */
export function onInvitationLink(listener: (event: InvitationLinkEvent) => void) {
  const receive = (url: string | null) => {
    const params = Object.fromEntries(linkParameters(url ?? ''));
    if (params.invitationID) listener({ params, isClicked: true, clickTimestamp: Date.now() });
  };
  initialLink().then(receive, (failure) => listener({ error: String(failure), isClicked: false }));
  return onLink(receive);
}

/** Creates a URL that opens the app with these parameters. */
export const createLink = async (params: Record<string, string>) => ({
  url: `${nativeConfiguration.apiOrigin}/?${new URLSearchParams(params)}`,
});
