import { useMemo } from 'react';
import { installSocialRouterHook } from '@/circles';
import { useScreenNavigation } from '@/common/navigation';
import { setSocialAvatarComponent } from '@/common/social-ui';
import { createAppRouter } from './createAppRouter';
import { SocialFastArcAvatar } from './SocialFastArcAvatar';

/** The calling screen's router. It is stable as long as the screen's `navigation` is. */
export function useAppSocialRouter() {
  const navigation = useScreenNavigation();
  return useMemo(() => createAppRouter(navigation), [navigation]);
}

export function setUpSocialLibrary() {
  setSocialAvatarComponent(SocialFastArcAvatar);
  installSocialRouterHook(useAppSocialRouter);
}
