/*
 * Renders one notification as a row that can be pressed, or swiped to delete it. lookOf first
 * turns the notification's type into a small description of its appearance, and NotificationRow
 * then draws every type with the same layout. A new type therefore needs a case in lookOf, and
 * until it has one its rows stay empty.
 */
import { useApolloClient } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { SwipeableRow } from '@/common/lists';
import { UserAvatar } from '@/common/people';
import { SocialBanner } from '@/common/social-ui';
import { RelativeTime } from '@/common/social-ui/intl';
import { AppColors, Body, Caption, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { boldParts } from './boldParts';
import { mutationDeleteNotification } from './deleteNotification';
import { EngagementIcon } from './EngagementIcon';
import { getUser, type Notification } from './notificationTypes';
import { useNotificationsInclude } from './useNotificationsInclude';

/**
 * What differs between the types. The names may be null or undefined, so lookOf can pass on fields
 * that the server left out.
 */
type Look = { boldNames?: (string | null | undefined)[]; icon?: ReactNode; isAnnouncement?: boolean };

/**
 * Returns undefined for a type without a case, which makes NotificationRow render nothing.
 */
function lookOf(notification: Notification): Look | undefined {
  const user = getUser(notification);
  const avatar = user && <UserAvatar user={user} size={45} hidePoints />;
  switch (notification.__typename) {
    case 'SurveyAssignedNotification':
      return { boldNames: [notification.surveyName, notification.organizationName] };
    case 'EngagementNotification':
      return { icon: <EngagementIcon name={notification.icon} size={46} /> };
    case 'PostReplyNotification': {
      const { replyPost, replyPostUserId } = notification;
      // Only an ActivePost gives access to the circle here. For any other reply post, or none, the
      // row has no avatar and the user's id is the only candidate for bold text.
      if (replyPost?.__typename !== 'ActivePost') return { boldNames: [replyPostUserId] };
      return { boldNames: [user?.profile?.displayName, replyPost.circle?.name], icon: avatar };
    }
    case 'CircleAdminPostNotification': {
      const { post, authorId } = notification;
      // Without an active post only the circle's name is lost. The avatar, the banner and the
      // other bold words stay.
      const circle = post?.__typename === 'ActivePost' ? post.circle : undefined;
      return { boldNames: [authorId, circle?.name, 'announcement'], icon: avatar, isAnnouncement: true };
    }
  }
}

const { gradientOrangeMedium, gradientOrangeLight } = AppColors.announcement;

/**
 * onPress receives the notification, so the list can hand the same function to all rows instead of
 * creating one for each.
 */
type Props = { notification: Notification; onPress: (notification: Notification) => void };

export function NotificationRow({ notification, onPress }: Props) {
  const client = useApolloClient();
  const include = useNotificationsInclude();
  const look = lookOf(notification);
  // This has to stay below the hooks, which React needs to run in the same order on every render.
  if (!look) return null;
  const { id, fullText, time } = notification;
  // Parts at odd positions are bold, so boldParts has to alternate plain and bold text. For a text
  // that starts with a name, the parts would be '', 'Maya', ' replied': the empty first part keeps
  // the name at index 1. The index can serve as the key because the parts hold no state. A missing
  // text becomes '', a missing time leaves out the caption, and a failed deletion is only reported
  // to errorClient.
  return (
    <SwipeableRow onDelete={() => void mutationDeleteNotification(id, include, client).catch(errorClient.notify)}>
      <TouchableOpacityDebounced
        testID={`notification-item-row-touchable-${id}`}
        // Screen readers read the texts one by one. The role is still needed for keyboard support on the web.
        accessible={false}
        accessibilityRole="button"
        onPress={() => onPress(notification)}
      >
        {look.isAnnouncement && (
          <SocialBanner
            text={t('circle-announcement', { defaultValue: 'Circle Announcement' })}
            gradientColors={[gradientOrangeMedium, gradientOrangeLight]}
          />
        )}
        <View style={styles.row}>
          {look.icon}
          <View style={styles.content}>
            <Body testID="notification.row.header.text">
              {boldParts(fullText ?? '', look.boldNames ?? []).map((part, index) =>
                index % 2 ? (
                  <Body key={index} style={textStyles.bold}>
                    {part}
                  </Body>
                ) : (
                  part
                ),
              )}
            </Body>
            {time && (
              <Caption>
                <RelativeTime date={time} style="narrow" />
              </Caption>
            )}
          </View>
        </View>
      </TouchableOpacityDebounced>
    </SwipeableRow>
  );
}

/**
 * The content takes the width that the icon leaves, so a long text wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  content: { flex: 1, gap: 4 },
});
