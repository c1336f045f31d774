/*
 * Maps a notification's type to the screen for its subject: a survey, a post or the Today tile.
 * Types without a case, and notifications that lack the ids their screen needs, navigate nowhere.
 */
import { useSocialRouter } from '@/circles';
import { useAppConfig } from '@/common/contexts';
import { useScreenNavigation } from '@/common/navigation';
import { surveyScreenRoute } from '@/marketplace/routes';
import type { Notification } from './notificationTypes';

/** Returns a function that navigates to a notification's subject. */
export function useOpenNotification() {
  const navigation = useScreenNavigation();
  const { routeToPostDetails } = useSocialRouter();
  const { todayTileAppName: app = 'HVTile' } = useAppConfig().brand;

  return (notification: Notification) => {
    switch (notification.__typename) {
      case 'SurveyAssignedNotification': {
        const { questionnaireResponseId: questionnaire, surveyName, account, projectId } = notification;
        // The three ids are required, but a missing survey name is passed on as empty text.
        if (questionnaire && account && projectId)
          navigation.push(...surveyScreenRoute({ questionnaire, surveyName: surveyName ?? '', account, projectId }));
        return;
      }
      case 'PostReplyNotification': {
        const { post, replyPostId } = notification;
        // The answered post is a comment if its original is another post: post 5 with original 3
        // gives true, and with original 5 or null gives false.
        if (post)
          routeToPostDetails({
            postId: post.id,
            focusCommentWithId: replyPostId ?? undefined,
            isComment: post.originalPost !== null && post.id !== post.originalPost.id,
          });
        return;
      }
      case 'CircleAdminPostNotification':
        if (notification.postId) routeToPostDetails({ postId: notification.postId });
        return;
      case 'EngagementNotification':
        // `initial: false` keeps the tab's first screen beneath the tile, so that going back leads
        // there.
        navigation.navigate('HomeTab', { screen: 'tiles/Today', params: { app }, initial: false });
    }
  };
}
