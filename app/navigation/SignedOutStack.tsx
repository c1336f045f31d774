/*
 * Holds the screens for a user without a session: landing, consent, sign-up, login, password reset
 * and the chatbot.
 */
import {
  ChatbotRouteMap,
  ConfirmSignUpRouteMap,
  InviteCodeSignUpRouteMap,
  LandingRouteMap,
  RequireConsentRouteMap,
} from '@/auth/routeMaps';
import {
  ConfirmSignUpRoute,
  chatbotRouteName,
  forgotPasswordRouteName,
  loginRouteName,
  passwordResetRouteName,
} from '@/auth/routes';
import { useAppConfig } from '@/common/contexts';
import { defaultNavOptions, modal, Stack, stackScreens } from '@/common/navigation';
import { t } from '@/core/i18n';

export function SignedOutStack() {
  const { brand } = useAppConfig();
  const completeSignUp = t('Complete Sign Up');
  // The landing map stays first, because a stack without an initial route starts at its first
  // screen. The consent map is registered in SignedInApp too, so both stacks know its route names,
  // and RootNavigator has to keep their states apart when it swaps them.
  return (
    <Stack.Navigator>
      <Stack.Group screenOptions={{ ...modal, headerShown: false }}>
        {stackScreens(LandingRouteMap)}
        {stackScreens(RequireConsentRouteMap)}
      </Stack.Group>
      <Stack.Group screenOptions={defaultNavOptions(completeSignUp, brand)}>
        {stackScreens(InviteCodeSignUpRouteMap)}
      </Stack.Group>
      {stackScreens(ConfirmSignUpRouteMap, [
        loginRouteName,
        ConfirmSignUpRoute,
        forgotPasswordRouteName,
        passwordResetRouteName,
      ])}
      {stackScreens(ChatbotRouteMap, [chatbotRouteName])}
    </Stack.Navigator>
  );
}
