/*
 * Renders the round button that starts a new post and reports the chosen priority through
 * `routeToCreatePost`. A user who can't post may still press it and gets an alert instead; only
 * `disabled` blocks the press. Colors follow `userCanPost`: white on blue if allowed, a muted
 * pencil on white if not.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View } from 'react-native';
import { CirclePermissionsPresenter, useDisabledCircleSettingAlert } from '@/circles';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, Margin, shadow } from '@/common/theme';
import { Priority } from '@/graphql/schemaTypes.generated';
import { nativeDialogs } from '@/platform/views/dialogs';
import type { CircleDetailsCreatePost_CircleFragment } from '../queries/feed.generated';

type Props = {
  circle: CircleDetailsCreatePost_CircleFragment;
  userCanPost: boolean;
  disabled: boolean;
  routeToCreatePost: (priority: Priority) => void;
};

/** Floats over the feed. Admins choose between a post and an announcement. */
export function CreatePostButton({ circle, userCanPost, disabled, routeToCreatePost }: Props) {
  const { formatMessage } = useIntl();
  const showDisabledAlert = useDisabledCircleSettingAlert();

  async function press() {
    // The order matters: the posting check comes first, so a user without that permission sees the
    // alert and never reaches the picker, even with the right to post announcements.
    if (!userCanPost) return showDisabledAlert();
    if (!CirclePermissionsPresenter({ circle }).canPostAnnouncements) return routeToCreatePost(Priority.STANDARD);
    const items = [
      { label: formatMessage({ id: 'wb+OMF', defaultMessage: 'Create a Post' }), priority: Priority.STANDARD },
      {
        label: formatMessage({ id: 'cpz/cP', defaultMessage: 'Create an Announcement' }),
        priority: Priority.ANNOUNCEMENT,
      },
    ];
    // Closing the picker without a choice leaves `selectedItem` empty, and nothing opens. Each
    // item carries its priority, so the choice needs no lookup.
    const { selectedItem } = await nativeDialogs.showPicker(undefined, undefined, { items });
    if (selectedItem) routeToCreatePost(selectedItem.priority);
  }

  return (
    <TouchableOpacityDebounced
      accessibilityRole="button"
      accessibilityLabel={formatMessage({ id: '3gMvAC', defaultMessage: 'Create Post' })}
      activeOpacity={0.8}
      debounceTime={300}
      disabled={disabled}
      onPress={press}
      style={[styles.button, { backgroundColor: userCanPost ? AppColors.ovraBlue : AppColors.white }]}
    >
      <View role="img" aria-label={formatMessage({ id: 'wcHyun', defaultMessage: 'pencil icon' })}>
        <Pencil size={24} color={userCanPost ? AppColors.white : AppColors.boxShadow} />
      </View>
    </TouchableOpacityDebounced>
  );
}

/**
 * Half of it, 28, is the corner radius that makes a circle. The bottom padding of 88 in `PostFeed`
 * has to stay larger than this, or the button would cover the last post.
 */
const size = 56;

/**
 * The discussions tab renders the button before the list, and later siblings are painted on top,
 * so `zIndex` is what keeps it visible.
 */
const styles = StyleSheet.create({
  button: {
    ...shadow(6, AppColors.backgroundMediumGray, 3, 10),
    position: 'absolute',
    zIndex: 1,
    end: Margin.standard,
    bottom: Margin.standard,
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
