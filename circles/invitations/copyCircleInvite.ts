import type { ApolloClient } from '@apollo/client';
import { copy } from '@/platform/device/clipboard';
import { circleInviteLinks } from './circleInviteLinks';
import { getInviteLinkContent } from './inviteLinkContent';
import { getCircleInviteGeneratedLink } from './shareCircleInvite';

type Invited = {
  client: ApolloClient;
  circle: { id: string; name: string; isPublic: boolean };
  circleInvitationsV2: boolean;
  /** For a private circle of an organisation: the invitation is created in that account. */
  owningAccountId?: string;
};

/** The URL that invites to a circle. It is empty where the app has no link service. */
export async function getCircleInviteUrl({ client, circle, circleInvitationsV2, owningAccountId }: Invited) {
  if (circle.isPublic && circleInvitationsV2) return circleInviteLinks.getInviteUrlV2(circle.id, circle.name);
  return (await getCircleInviteGeneratedLink({ client, circleId: circle.id, owningAccountId })).url;
}

export const copyCircleInvite = (url: string) => copy(`${getInviteLinkContent().message} ${url}`);
