/*
 * Gives sample screens for circles, posts, documents and private messages, each as a route to open
 * plus the route maps to register for it. The list of screens in `startScreens` collects the
 * default export, and `TestStack` merges an entry's maps into one stack before the list navigates
 * to the route. Three builders hold what the circle, post and comment samples share, so the
 * entries differ only in their parameters.
 */
import { ChallengesScreenRouteMap, CircleAboutPreviewRouteMap, CirclesDashboardRouteMap } from '@/circles/routeMaps';
import { challengesScreenRoute, circleDetailsRoute, circlesDashboardRoute } from '@/circles/routes';
import type { ScreenSamples } from '@/common/navigation';
import { settings } from '@/core/config';
import {
  CircleDetailsRouteMap,
  CreatePostRouteMap,
  DocumentViewRouteMap,
  PostDetailsRouteMap,
  PrivateMessageRouteMap,
} from './routeMaps';
import {
  type CreatePostParams,
  createPostRoute,
  documentViewRoute,
  type PostDetailsParams,
  postDetailsRoute,
  privateMessageRoute,
} from './routes';

/**
 * `params` is spread last, so a sample can replace the circle or the submit handler. The default
 * `onSubmit` does nothing.
 */
const createPost = (params: Partial<CreatePostParams>) => ({
  routeMaps: [CreatePostRouteMap],
  screenOptions: { presentation: 'modal' } as const,
  route: createPostRoute({ circleId: 'circle-lakeside', onSubmit() {}, ...params }),
});

/**
 * A route can only be opened if one of the registered maps has its name, so the screens for
 * details and new posts are listed beside the circle itself.
 */
const circleRouteMaps = [CircleDetailsRouteMap, CircleAboutPreviewRouteMap, CreatePostRouteMap, PostDetailsRouteMap];

/**
 * Only the id and the name are passed. Whether the circle is joined, paid or coached has to follow
 * from the data found under that id.
 */
const circle = (circleId: string, circleName: string) => ({
  routeMaps: circleRouteMaps,
  route: circleDetailsRoute({ circleId, circleName }),
});

const details = (params: PostDetailsParams) => ({
  routeMaps: [PostDetailsRouteMap, CreatePostRouteMap],
  route: postDetailsRoute(params),
});

/**
 * Titles become addresses: 'Circle of an admin' is opened at `/screens/social/circle-of-an-admin`.
 * Two titles that differ only in case or punctuation would share an address, and the first would
 * win.
 */
export default {
  Challenges: { routeMaps: [ChallengesScreenRouteMap, ...circleRouteMaps], route: challengesScreenRoute() },
  'Circles dashboard': { routeMaps: [CirclesDashboardRouteMap, ...circleRouteMaps], route: circlesDashboardRoute() },
  'Circle of a member': circle('circle-habits', 'Everyday Habits'),
  'Circle of an admin': circle('circle-early', 'Early Risers'),
  'Circle to join': circle('circle-sauna', 'Sauna and Snow'),
  'Circle with requirements': circle('circle-runners', 'Runners in Their Thirties'),
  'Paid circle': circle('circle-kitchen', 'The Coached Kitchen'),
  'Circle with a coach': circle('circle-plants', 'Plants on Your Plate'),
  'Create post': createPost({}),
  'Create post after a fast': createPost({ prepopulatedMessage: 'I completed a 16-hour fast' }),
  'Create announcement': createPost({ priority: 'ANNOUNCEMENT' }),
  'Edit post': createPost({
    post: { id: 'post-1', message: 'Who is joining the walk on Saturday?' },
    showImagePickerButton: false,
    showFilePickerButton: false,
    submitButtonTitle: 'Done',
  }),
  'Post with comments': details({ postId: 'post-favourites' }),
  'Post with hidden comments': details({ postId: 'post-shoes' }),
  'Post without comments': details({ postId: 'post-video' }),
  'Comment with replies': details({
    postId: 'post-favourites-22',
    isComment: true,
    focusCommentWithId: 'post-favourites-22-4',
  }),
  Document: {
    routeMaps: [DocumentViewRouteMap],
    route: documentViewRoute({ documentURL: settings.urls.privacy, fileName: 'Privacy Policy' }),
  },
  'Private conversation': { routeMaps: [PrivateMessageRouteMap], route: privateMessageRoute({ userId: 'elena' }) },
} satisfies ScreenSamples;
