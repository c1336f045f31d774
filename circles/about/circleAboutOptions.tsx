/*
 * Builds the header of the About page. A circle that is loaded by id gets the title 'About' and
 * the default header; a preview gets its own title and a back item that closes the screen in the
 * same way as the button at the bottom of the page.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { chevronPicture } from '@/common/icons';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import type { CircleAboutParams, CirclePreviewParams } from '../routes';

/**
 * headerShown comes last, so it holds whatever the default options say.
 */
const header = { ...defaultHeaderOptions, headerShown: true };

export function circleAboutOptions({
  navigation,
  route,
}: ScreenProps<CircleAboutParams | CirclePreviewParams>): StackNavigationOptions {
  // Missing params count as a normal About page, which sets no left header item here.
  if (!route.params?.circlePreview) return { ...header, title: t('About') };
  const back = t('header-back-edit-custom-mood-key', { defaultValue: 'Back' });
  return {
    ...header,
    title: t('Preview'),
    // Being a function, it checks the layout direction at each render: right to left gives the
    // test id 'header-back-button-right', otherwise it ends in 'left'. The item gets an explicit
    // accessibility label except on iOS.
    headerLeft: () => (
      <HeaderButtons>
        <Item
          title={back}
          icon={chevronPicture('back')}
          accessibilityLabel={Platform.OS === 'ios' ? undefined : back}
          onPress={() => closeScreen(navigation, route)}
          testID={`header-back-button-${isRightToLeft() ? 'right' : 'left'}`}
        />
      </HeaderButtons>
    ),
  };
}
