import type { NoParams } from '@/common/navigation';
import type { PictureSource } from '@/platform/media/picture';

export const editProfileRouteName = 'profile/edit';
/** A circle can require the user to add a profile picture and a summary first. */
export type EditProfileParams = { requestPictureAndSummary?: boolean; onCompleteUpdate?: () => void };
export const editProfileRoute = (params: EditProfileParams = {}) => [editProfileRouteName, params] as const;

export const profileImageRouteName = 'user/profile/image';
export type ProfileImageParams = { source?: PictureSource; authorName?: string; closePressed?: () => void };
export const zoomableFullscreenImageRoute = (params: ProfileImageParams) => [profileImageRouteName, params] as const;

export const messagingPreferenceRouteName = 'messagingPreference';

type HealthRoutes = {
  [messagingPreferenceRouteName]: NoParams;
  [editProfileRouteName]: EditProfileParams;
  [profileImageRouteName]: ProfileImageParams;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends HealthRoutes {}
  }
}
