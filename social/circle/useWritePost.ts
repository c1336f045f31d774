/*
 * Connects the create-post screen to sending and analytics. The route gets a submit callback that
 * sends the post, and tracks it only once it is stored, so a failed attempt isn't counted.
 */
import { circleUserType, useSocialRouter } from '@/circles';
import { Analytics, Events } from '@/core/analytics';
import type { Priority } from '@/graphql/schemaTypes.generated';
import type { SubmittedAttachment } from '../attachments/pickedAttachment';
import { useCreateCirclePost } from '../sending/useCreateCirclePost';
import type { LoadedCircle } from './useCircleDetails';

/** `writePost` opens the create-post screen. That closes when the user submits, and the post is sent afterwards. */
export function useWritePost(circleId: string, circle?: LoadedCircle) {
  const { routeToCreatePost } = useSocialRouter();
  const { ready, createCirclePost } = useCreateCirclePost();

  // The circle may not have loaded yet. The event is then sent without its name and user type.
  function track(message: string, attachment?: SubmittedAttachment) {
    void Analytics.track(Events.circle.social.postToFeed, {
      circleName: circle?.name,
      userType: circle && circleUserType({ circle }),
      type: 'top level post',
      origin: 'Circle Details',
      hasAttachment: Boolean(attachment),
      attachmentType: attachment?.type,
      hasText: Boolean(message),
    });
  }

  const writePost = (priority: Priority) =>
    routeToCreatePost({
      circleId,
      priority,
      // Runs after the screen was opened, with the `circleId`, `circle` and `priority` from the
      // moment `writePost` was called. A retry passes through here too, and is tracked if it
      // succeeds.
      onSubmit: (message, attachment, isRetry) =>
        createCirclePost({ circleId, message, attachment, isRetry, priority }).then(
          (isStored) => isStored && track(message, attachment),
        ),
    });

  return { ready, writePost };
}
