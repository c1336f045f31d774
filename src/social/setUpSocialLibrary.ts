import { useMemo } from 'react';
import { installSocialRouterHook } from '@/circles';
import { useScreenNavigation } from '@/common/navigation';
import { setSocialAvatarComponent } from '@/social';
import { createAppRouter } from './createAppRouter';
import { SocialFastArcAvatar } from './SocialFastArcAvatar';

/** The router of the calling screen; the same one for as long as its navigation stays the same. */
export function useAppSocialRouter() {
  const navigation = useScreenNavigation();
  return useMemo(() => createAppRouter(navigation), [navigation]);
}

export function setUpSocialLibrary() {
  setSocialAvatarComponent(SocialFastArcAvatar);
  installSocialRouterHook(useAppSocialRouter);
}
