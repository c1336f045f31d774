import { useMemo } from 'react';
import { installSocialRouterHook } from '@/circles';
import { useScreenNavigation } from '@/common/navigation';
import { setSocialAvatarComponent } from '@/common/social-ui';
import { AppSocialAvatar } from './AppSocialAvatar';
import { createAppRouter } from './createAppRouter';
import { SocialFastArcAvatar } from './SocialFastArcAvatar';

/** The calling screen's router. It is stable as long as the screen's `navigation` is. */
function useAppSocialRouter() {
  const navigation = useScreenNavigation();
  return useMemo(() => createAppRouter(navigation), [navigation]);
}

function setUpSocialLibrary() {
  setSocialAvatarComponent(SocialFastArcAvatar);
  installSocialRouterHook(useAppSocialRouter);
}

/** Must run before the first social component renders. */
export function startSocial() {
  setUpSocialLibrary();
  // This app shows people without their fasts.
  setSocialAvatarComponent(AppSocialAvatar);
}
