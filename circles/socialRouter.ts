import type { EditProfileParams } from '@/health/routes';
import type { CreatePostParams, DocumentViewParams, PostDetailsParams, PrivateMessageParams } from '@/social/routes';
import type { CircleAboutParams, CircleCoachingParams, CircleDetailsParams } from './routes';

export type WhatIsThisParams = {
  topic: string;
  explanation: string;
  learnMore?: { linkTitle: string; linkText: string; onClickLearnMore: () => void };
  closePressed?: () => void;
};

/** The navigation actions of posts and circles. The app decides which screen each one opens. */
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
  /** Undefined in an app that shows no profiles. */
  routeToUser?: (params: { user: { userId: string; profile: { displayName: string | null } | null } }) => void;
  routeToEditProfile(params: EditProfileParams): void;
  routeToURL(url: string): void;
  routeToExternalURL(url: string): void;
  routeToZoomableFullscreenImage(params: { imageUrl?: string | null; authorName: string }): void;
  /** Undefined in an app without the checkout of paid circles. */
  routeToSubscribeToCircle?: (params: { circleId: string }) => void;
  routeToWhatIsThis(params: WhatIsThisParams): void;
  routeToCircleCoaching(params: CircleCoachingParams): void;
  routeToDocumentView(params: DocumentViewParams): void;
};

let useInstalledRouter = (): SocialRouter => {
  throw new Error('There is no social router');
};

/** The hook is called within a screen, and must return the same router while the screen's `navigation` is unchanged. */
export function installSocialRouterHook(hook: () => SocialRouter) {
  useInstalledRouter = hook;
}

export function useSocialRouter() {
  try {
    // biome-ignore lint/correctness/useHookAtTopLevel: the hook runs on every render, and its error is rethrown
    return useInstalledRouter();
  } catch (failure) {
    console.error('You must initialize the social router by calling `installSocialRouterHook`');
    throw failure;
  }
}
