/*
 * Builds the navigation headers of two video screens. The first shows the video's name and a Done
 * button, the second a black header with only a close icon. Both buttons lead to `dismiss`, which
 * leaves the whole stack if it can and otherwise just the current screen.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import type { EducationalVideoParams } from '../routes';

/**
 * Without a name the title is an empty string, because the navigator would show the route's name
 * for an undefined one.
 */
export const educationalVideoOptions = (props: ScreenProps<EducationalVideoParams>): StackNavigationOptions => ({
  headerShown: true,
  headerTransparent: false,
  title: props.route.params?.videoName ?? '',
  headerRight: () => (
    <HeaderButtons>
      <Item
        title={t('done-action-button', { defaultValue: 'Done' })}
        testID="dismiss-educational-content"
        onPress={() => dismiss(props)}
      />
    </HeaderButtons>
  ),
});

export const videoDetailsOptions = (props: ScreenProps): StackNavigationOptions => ({
  headerShown: true,
  headerTransparent: false,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: AppColors.black },
  title: '',
  // Rendering nothing here removes the default back button.
  headerLeft: () => null,
  headerRight: () => (
    <HeaderButtons>
      <Item type="close" color={AppColors.white} testID="header-close-button" onPress={() => dismiss(props)} />
    </HeaderButtons>
  ),
});

function dismiss({ navigation, route }: ScreenProps) {
  // If this works, the screen has lost focus by the next check and `closeScreen` is skipped.
  navigation.popToTop();
  // An applet lower in the stack can have a leave guard, which blocks `popToTop`. Then close only this screen.
  if (navigation.isFocused()) closeScreen(navigation, route);
}
