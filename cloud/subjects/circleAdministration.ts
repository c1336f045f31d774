/*
 * Lets people create circles and lets a circle's admins edit it, delete it and share its
 * administration. A mutation on an existing circle first goes through circleOfAdmin, which loads
 * the row and refuses anybody who isn't an admin of it. Creating and editing share editable for
 * length checks and for the meaning of absent and null fields. An invitation to become an admin is
 * a row in circleInvitations that stays pending until it is accepted. The admins themselves are
 * circleMembers rows with isAdmin set, so the role is granted and withdrawn by storing such a row
 * again.
 */
import { randomUUID } from 'node:crypto';
import { GraphQLError } from 'graphql';
import { DESCRIPTION_MAX_LENGTH, NAME_MAX_LENGTH } from '@/circles/admin/form/textLimits';
import { isEmailAddress } from '@/core/validation/emailAddress';
import type {
  CircleCreationInput,
  CreateManagingGroupInvitationInput,
  DeleteCircleInput,
  DeleteManagingGroupInvitationInput,
  EditCircleInput,
  ImageType,
  ManagingGroupsInvitationsFilter,
  RemoveFromManagingGroupInput,
} from '@/graphql/schemaTypes.generated';
import type { Cloud } from '../cloud';
import type { Context, Resolvers } from '../graphql';
import { send } from '../outbox';
import { whole } from '../paging';
import type { Circle } from '../rows';
import { checkLength } from '../textLength';
import { t } from '../texts';
import { join } from './circles';
import { membership } from './membership';
import { offerUpload } from './uploads';

type Input<Fields> = { input: Fields };

/**
 * An unknown circle and a missing admin role end in the same error, so a caller can't find out
 * which ids exist.
 */
function circleOfAdmin({ cloud, person }: Context, id: string): Circle {
  const circle = cloud.store.circles.get(id);
  if (!circle || !membership(cloud, id, person.id)?.isAdmin) throw new GraphQLError('Only admins can change a circle');
  return circle;
}

/** The fields that an edit can change too. An absent one stays, and null clears it. */
function editable({ name, description, ...fields }: Partial<EditCircleInput>) {
  // The results are ignored, so a refusal can only be a throw. Both callers evaluate this function
  // while building the row, so nothing has been stored by then.
  checkLength(name, NAME_MAX_LENGTH);
  checkLength(description, DESCRIPTION_MAX_LENGTH);
  checkLength(fields.geographicalArea);
  checkLength(fields.preferredLanguage);
  // The name is the exception among the fields: null leaves it as it is, because a circle can't be
  // without one. For example, null for name, description and topicFocus gives an empty description
  // and a topicFocus of undefined, with no name key. The undefined matters, since spreading it
  // over a stored circle overwrites the old value, while a missing key would keep it.
  return {
    ...(typeof name === 'string' && { name }),
    ...(description !== undefined && { description: description ?? '' }),
    ...Object.fromEntries(
      (['topicFocus', 'preferredLanguage', 'geographicalArea', 'forumSettings'] as const)
        .filter((field) => fields[field] !== undefined)
        .map((field) => [field, fields[field] ?? undefined]),
    ),
  };
}

/**
 * The empty description is a default that editable replaces if the input has one, so it must come
 * before the spread. The owner is taken from the signed-in person, not from the input.
 */
function create(context: Context, { type, restrictions, subscription, ...input }: CircleCreationInput): Circle {
  const { cloud, person } = context;
  const circle = cloud.store.circles.put({
    name: input.name,
    description: '',
    ...editable(input),
    id: randomUUID(),
    type,
    ownerId: person.id,
    restrictions: restrictions ?? undefined,
    subscription: subscription ? { fee: subscription.fee, currency: subscription.currency } : undefined,
  });
  // Without this row nobody would pass circleOfAdmin for the new circle, not even its owner. It
  // reuses the membership that join has just stored and adds the role.
  cloud.store.circleMembers.put({ ...join(cloud, circle.id, person.id), isAdmin: true });
  return circle;
}

/** Also deletes what would lead to the circle: its members, invitations, challenge, posts and notifications. */
export function removeCircle({ store }: Cloud, { id: circleId }: Circle) {
  // Reactions are tied to the circle only through their posts, so the post ids have to be
  // collected before the posts go.
  const postIds = new Set(store.posts.where({ circleId }).map(({ id }) => id));
  for (const { id, postId } of store.reactions.all()) if (postIds.has(postId)) store.reactions.remove(id);
  for (const notification of store.notifications.all()) {
    // A notification can name the circle itself or one of its posts, and either is enough.
    const leadsHere = notification.circleId === circleId || postIds.has(notification.postId ?? '');
    if (leadsHere) store.notifications.remove(notification.id);
  }
  for (const table of [store.posts, store.circleMembers, store.circleInvitations, store.challenges]) {
    for (const { id } of table.where({ circleId })) table.remove(id);
  }
  // The circle goes last, after the rows that refer to it.
  store.circles.remove(circleId);
}

/** Invitations to become an admin that nobody has accepted yet. */
const pendingInvitations = ({ store }: Cloud, circleId: string) =>
  store.circleInvitations
    .where({ circleId, asAdmin: true })
    .filter(({ accepted }) => !accepted)
    .map((invitation) => ({
      ...invitation,
      email: invitation.email ?? store.people.get(invitation.userId)?.email ?? '',
    }));

/**
 * Ignores case. Because a pending invitation without an email gets that of its invited user, an
 * invitation made out to a user id is found by that person's address too.
 */
const invitationTo = (cloud: Cloud, circleId: string, email: string) =>
  pendingInvitations(cloud, circleId).find((invitation) => invitation.email.toLowerCase() === email.toLowerCase());

/**
 * Stores the invitation first, since its random id is what the link carries. The same query string
 * goes into the message and into the returned URL, so an admin can also pass the link on by hand.
 */
function inviteAdmin(context: Context, { circleId, email }: CreateManagingGroupInvitationInput) {
  const { cloud, person } = context;
  // Comes before the checks of the address, so that people who aren't admins can't learn who has
  // been invited.
  const circle = circleOfAdmin(context, circleId);
  // The app tells these refusals apart by their texts.
  if (!isEmailAddress(email)) throw new GraphQLError(`"${email}" is not a valid email`);
  if (invitationTo(cloud, circleId, email)) throw new GraphQLError('An invitation already exists for this address');
  const invitation = cloud.store.circleInvitations.put({ id: randomUUID(), circleId, email, asAdmin: true });
  const link = new URLSearchParams({ invitationID: invitation.id }).toString();
  const text = t('{{name}} would like you to become an admin of this circle.', {
    name: `${person.givenName} ${person.familyName}`,
  });
  send(cloud, email, t('Help to run {{circle}}', { circle: circle.name }), text, link);
  return { ...invitation, signupOrLoginLink: `${cloud.origin}/?${link}` };
}

/**
 * Takes away the role but not the membership. Trying to remove the last admin is an expected
 * outcome with a result type of its own, while the other refusals are thrown.
 */
function removeAdmin(context: Context, { circleId, userId }: RemoveFromManagingGroupInput) {
  const { cloud } = context;
  const { ownerId } = circleOfAdmin(context, circleId);
  const admins = cloud.store.circleMembers.where({ circleId, isAdmin: true });
  const admin = admins.find((member) => member.userId === userId);
  if (!admin) throw new GraphQLError('This user is no admin of the circle');
  // Comes before the owner check, so an owner who is the only admin gets this result, and an owner
  // with fellow admins gets the error below.
  if (admins.length === 1) return { __typename: 'RemovingOnlyAdminNotAllowed', message: 'A circle needs an admin' };
  if (userId === ownerId) throw new GraphQLError('The owner always is an admin');
  cloud.store.circleMembers.put({ ...admin, isAdmin: false });
  return { __typename: 'RemoveFromManagingGroupResult', _: true };
}

export const resolvers: Resolvers = {
  Query: {
    // People who aren't admins get an empty list here, not an error.
    managingGroupsInvitations: (
      _: unknown,
      { filterBy: { circleId } }: { filterBy: ManagingGroupsInvitationsFilter },
      { cloud, person }: Context,
    ) => whole(membership(cloud, circleId, person.id)?.isAdmin ? pendingInvitations(cloud, circleId) : []),
  },
  Mutation: {
    createNewCircle: (_: unknown, { input }: Input<CircleCreationInput>, context: Context) => ({
      circle: create(context, input),
    }),
    // The stored circle is spread first and the edited fields over it, so whatever editable leaves
    // out keeps its value. The admin check runs before the input is examined.
    editCircle: (_: unknown, { input }: Input<EditCircleInput>, context: Context) => ({
      circle: context.cloud.store.circles.put({ ...circleOfAdmin(context, input.id), ...editable(input) }),
    }),
    deleteCircle: (_: unknown, { input }: Input<DeleteCircleInput>, context: Context) => {
      // Loaded before the removal, so the response can still describe the deleted circle.
      const circle = circleOfAdmin(context, input.id);
      removeCircle(context.cloud, circle);
      return { circle };
    },
    circle: (_: unknown, { id }: { id: string }, context: Context) => circleOfAdmin(context, id),
    createManagingGroupInvitation: (
      _: unknown,
      { input }: Input<CreateManagingGroupInvitationInput>,
      context: Context,
    ) => inviteAdmin(context, input),
    deleteManagingGroupInvitation: (
      _: unknown,
      { input: { circleId, email } }: Input<DeleteManagingGroupInvitationInput>,
      context: Context,
    ) => {
      const { cloud } = context;
      circleOfAdmin(context, circleId);
      // Looks among pending invitations only, so an accepted one can't be withdrawn here. The
      // result is false if none matches.
      const invitation = invitationTo(cloud, circleId, email);
      return invitation !== undefined && cloud.store.circleInvitations.remove(invitation.id);
    },
    removeFromManagingGroup: (_: unknown, { input }: Input<RemoveFromManagingGroupInput>, context: Context) =>
      removeAdmin(context, input),
  },
  CircleOperations: {
    circleImageUploadUrl: ({ id }: Circle, { imageType }: { imageType: ImageType }, context: Context) =>
      offerUpload(context, imageType, id).fileLocation.uploadUrl,
  },
};
