/*
 * Builds the header of the screen that creates or edits a post, from the route's parameters. They
 * select the title and the announcement colours, and the cancel button hands them to
 * `confirmCancel`, which closes the screen at once or asks first.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import type { CreatePostParams } from '../routes';
import { confirmCancel, postPriorityLabel } from './confirmCancel';

/**
 * Each style is a list with the default first, so only the colours are overridden. Spread after
 * the default options, it replaces their entries.
 */
const announcementHeader: StackNavigationOptions = {
  headerStyle: [defaultHeaderOptions.headerStyle, { backgroundColor: AppColors.announcements.header.bg }],
  headerTintColor: AppColors.white,
  headerTitleStyle: [defaultHeaderOptions.headerTitleStyle, { color: AppColors.white }],
};

export function createPostScreenNavigationOptions({
  navigation,
  route,
}: ScreenProps<CreatePostParams>): StackNavigationOptions {
  // A route without parameters gets the title for creating a normal post.
  const { post, priority } = route.params ?? {};
  const postPriority = postPriorityLabel(priority);
  return {
    ...defaultHeaderOptions,
    ...(priority === 'ANNOUNCEMENT' && announcementHeader),
    headerShown: true,
    title: post ? t('Edit {{postPriority}}', { postPriority }) : t('Create {{postPriority}}', { postPriority }),
    // `tintColor` comes from `headerTintColor`, so the cancel button turns white on an
    // announcement.
    headerLeft: ({ tintColor }) => (
      <HeaderButtons>
        <Item
          type="cancel"
          testID="cancel-post"
          color={tintColor}
          onPress={() => confirmCancel(route.params, () => closeScreen(navigation, route))}
        />
      </HeaderButtons>
    ),
  };
}
