import type { StackNavigationOptions } from '@react-navigation/stack';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import type { ScreenNavigation, ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { type RequireConsentParams, requireConsentRouteName } from './routes';

// Header options of the signed-out screens, defined here because the screens are lazy-loaded. Each screen adds what
// depends on its input, such as the help link that includes the typed user name.

type Options = (screen: { navigation: ScreenNavigation }) => StackNavigationOptions;

const withHeader = { ...defaultHeaderOptions, headerShown: true };

const cancelItem = (navigation: ScreenNavigation, testID: string) => () => (
  <HeaderButtons>
    <Item type="cancel" testID={testID} onPress={() => navigation.pop()} />
  </HeaderButtons>
);

export const loginNavigationOptions: Options = () => ({
  ...withHeader,
  title: t('Sign In'),
});

export const forgotPasswordNavigationOptions: Options = ({ navigation }) => ({
  ...withHeader,
  title: t('Forgot Password'),
  headerLeft: cancelItem(navigation, 'header-cancel-button'),
});

export const passwordResetNavigationOptions: Options = ({ navigation }) => ({
  ...withHeader,
  title: t('Reset Password'),
  headerLeft: cancelItem(navigation, 'header-cancel-button'),
});

export const confirmSignUpNavigationOptions: Options = ({ navigation }) => ({
  ...withHeader,
  headerTitle: () => null,
  headerLeft: cancelItem(navigation, 'cancel-button'),
});

/** The screen adds its own header buttons. Swiping back is disabled while a decision is required. */
export const requireConsentNavigationOptions = ({ route }: { route: { name: string; params?: object } }) => {
  const { onCompleted }: Partial<RequireConsentParams> = route.params ?? {};
  return {
    ...withHeader,
    title: t('User Agreement'),
    gestureEnabled: !onCompleted,
    ...(route.name !== requireConsentRouteName && { headerStatusBarHeight: initialWindowMetrics?.insets.top }),
  };
};

const closeItem = (navigation: ScreenNavigation) => () => (
  <HeaderButtons>
    <Item
      title={t('chatbot-screen-close', { defaultValue: 'Close' })}
      testID="header-close-button"
      onPress={() => navigation.pop()}
    />
  </HeaderButtons>
);

export const chatbotNavigationOptions = ({ navigation, route }: ScreenProps<{ title: string }>) => ({
  ...withHeader,
  title: route.params?.title ?? t('chatbot-screen-default-title', { defaultValue: 'Help' }),
  headerRight: closeItem(navigation),
});
