import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { t } from '@/core/i18n';
import type { ScreenNavigation } from './screenProps';

// Headers of the signed-out screens, apart from these because a screen is loaded only when it opens. What depends on
// the input, such as the help that gets the typed user name, each screen adds itself.

type Options = (screen: { navigation: ScreenNavigation }) => StackNavigationOptions;

const withHeader = { ...defaultHeaderOptions, headerShown: true };

const cancelItem = (navigation: ScreenNavigation, testID: string) => () => (
  <HeaderButtons>
    <Item type="cancel" testID={testID} onPress={() => navigation.pop()} />
  </HeaderButtons>
);

export const loginNavigationOptions: Options = () => ({
  ...withHeader,
  title: t('f2fdea440d768b85591e936a803c3631', { defaultValue: 'Sign In' }),
});

export const forgotPasswordNavigationOptions: Options = ({ navigation }) => ({
  ...withHeader,
  title: t('9ec54ec336b65da6179cf750de33ecd7', { defaultValue: 'Forgot Password' }),
  headerLeft: cancelItem(navigation, 'header-cancel-button'),
});

export const passwordResetNavigationOptions: Options = ({ navigation }) => ({
  ...withHeader,
  title: t('6072e83b7f35887c76e64920bd370f4a', { defaultValue: 'Reset Password' }),
  headerLeft: cancelItem(navigation, 'header-cancel-button'),
});

export const confirmSignUpNavigationOptions: Options = ({ navigation }) => ({
  ...withHeader,
  title: '',
  headerLeft: cancelItem(navigation, 'cancel-button'),
});

export const passwordlessLoginNavigationOptions: Options = loginNavigationOptions;
