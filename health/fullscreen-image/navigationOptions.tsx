/*
 * Sets up the header of the full-screen image: a title naming the author, and a close button in
 * place of the back button.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { ProfileImageParams } from '../routes';

/**
 * An empty name counts as none.
 */
export const photoTitle = (authorName?: string) =>
  authorName ? t("{{authorName}}'s Photo", { authorName }) : t('A Photo');

export const navigationOptions = ({ navigation, route }: ScreenProps<ProfileImageParams>): StackNavigationOptions => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title: photoTitle(route.params?.authorName),
  headerTitleContainerStyle: { maxWidth: '70%' },
  headerLeft: () => null,
  // A `closePressed` handler has to leave the screen itself, since it replaces `pop`.
  headerRight: () => (
    <HeaderButtons>
      <Item type="close" testID="header-image-close" onPress={route.params?.closePressed ?? (() => navigation.pop())} />
    </HeaderButtons>
  ),
});
