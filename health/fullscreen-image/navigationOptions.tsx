import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { ProfileImageParams } from '../routes';

export const photoTitle = (authorName?: string) =>
  authorName
    ? t('13d21e6ad5d3570321696c2bb52cf3b6', { defaultValue: "{{authorName}}'s Photo", authorName })
    : t('c7b5c9e43d0f60c62b5cec27a399894c', { defaultValue: 'A Photo' });

export const navigationOptions = ({ navigation, route }: ScreenProps<ProfileImageParams>): StackNavigationOptions => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title: photoTitle(route.params?.authorName),
  headerTitleContainerStyle: { maxWidth: '70%' },
  headerLeft: () => null,
  headerRight: () => (
    <HeaderButtons>
      <Item type="close" testID="header-image-close" onPress={route.params?.closePressed ?? (() => navigation.pop())} />
    </HeaderButtons>
  ),
});
