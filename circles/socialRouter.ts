import type { EditProfileParams } from '@/health/routes';
import type { CreatePostParams, DocumentViewParams, PostDetailsParams, PrivateMessageParams } from '@/social/routes';
import type { CircleAboutParams, CircleCoachingParams, CircleDetailsParams } from './routes';

export type WhatIsThisParams = {
  topic: string;
  explanation: string;
  learnMore?: { linkTitle: string; linkText: string; onClickLearnMore: () => void };
  closePressed?: () => void;
};

/** Where posts and circles can lead. The app decides which screen that is. */
export type SocialRouter = {
  routeToCreatePost(params: CreatePostParams): void;
  routeToCircleAbout(params: CircleAboutParams): void;
  routeToCircleEdit(params: { circleId: string }): void;
  routeToCreateCircle(): void;
  routeToCreateCircleSubscriptionOption(): void;
  routeToMyCircles(): void;
  routeToSearchCircles(): void;
  routeToCircleRecommendations(): void;
  routeToPostDetails(params: PostDetailsParams): void;
  routeToCircleDetails(params: CircleDetailsParams): void;
  routeToPrivateMessage(params: PrivateMessageParams): void;
  routeToUser(params: { user: { userId: string; profile: { displayName: string | null } | null } }): void;
  routeToEditProfile(params: EditProfileParams): void;
  routeToURL(url: string): void;
  routeToExternalURL(url: string): void;
  routeToZoomableFullscreenImage(params: { imageUrl?: string | null; authorName: string }): void;
  routeToSubscribeToCircle(params: { circleId: string }): void;
  routeToWhatIsThis(params: WhatIsThisParams): void;
  routeToCircleCoaching(params: CircleCoachingParams): void;
  routeToDocumentView(params: DocumentViewParams): void;
};

let useInstalledRouter = (): SocialRouter => {
  throw new Error('There is no social router');
};

/** The hook runs within a screen and gives the same router for as long as the screen's navigation stays the same. */
export function installSocialRouterHook(hook: () => SocialRouter) {
  useInstalledRouter = hook;
}

export function useSocialRouter() {
  try {
    // biome-ignore lint/correctness/useHookAtTopLevel: it runs every time, and its failure goes on
    return useInstalledRouter();
  } catch (failure) {
    console.error('You must initialize the social router by calling `installSocialRouterHook`');
    throw failure;
  }
}
