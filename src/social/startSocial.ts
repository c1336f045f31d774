import { setSocialAvatarComponent } from '@/common/social-ui';
import { AppSocialAvatar } from './AppSocialAvatar';
import { setUpSocialLibrary } from './setUpSocialLibrary';

/** Must run before the first social component renders. */
export function startSocial() {
  setUpSocialLibrary();
  // This app shows people without their fasts.
  setSocialAvatarComponent(AppSocialAvatar);
}
