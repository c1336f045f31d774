export const editProfileRouteName = 'profile/edit';
/** Circles can ask for a picture and a summary first. */
export type EditProfileParams = { requestPictureAndSummary?: boolean; onCompleteUpdate?: () => void };
export const editProfileRoute = (params: EditProfileParams = {}) => [editProfileRouteName, params] as const;
