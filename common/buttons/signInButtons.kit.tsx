/*
 * Sample renderings of the sign-in buttons, ready and loading, without press handlers.
 */
import { View } from 'react-native';
import { AppColors } from '@/common/theme';
import { AppleLoginButton, FacebookButton, GoogleLoginButton } from './signInButtons';

/**
 * The grey ground makes the white buttons stand out. `as const` keeps `'center'` a literal, as the
 * style type requires.
 */
const ground = { backgroundColor: AppColors.backgroundLightGray, alignItems: 'center', padding: 12 } as const;

export default {
  ready: (
    <View style={ground}>
      <FacebookButton />
      <FacebookButton color="white" />
      <AppleLoginButton />
      <GoogleLoginButton />
    </View>
  ),
  loading: (
    <View style={ground}>
      <FacebookButton loading />
      <AppleLoginButton loading />
      <GoogleLoginButton loading />
    </View>
  ),
};
