import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { installSocialRouterHook } from '@/circles';
import { setSocialAvatarComponent } from '@/social';
import { createAppRouter } from './createAppRouter';
import { SocialFastArcAvatar } from './SocialFastArcAvatar';

/** The router of the calling screen; the same one for as long as its navigation stays the same. */
export function useAppSocialRouter() {
  const navigation = useNavigation();
  return useMemo(() => createAppRouter(navigation), [navigation]);
}

export function setUpSocialLibrary() {
  setSocialAvatarComponent(SocialFastArcAvatar);
  installSocialRouterHook(useAppSocialRouter);
}
