import type { ScreenSamples } from '@/common/navigation';
import { CreatePostRouteMap } from './routeMaps';
import { type CreatePostParams, createPostRoute } from './routes';

const createPost = (params: Partial<CreatePostParams>) => ({
  routeMaps: [CreatePostRouteMap],
  route: createPostRoute({ circleId: 'circle-lakeside', onSubmit() {}, ...params }),
});

export default {
  'Create post': createPost({}),
  'Create post after a fast': createPost({ prepopulatedMessage: 'I completed a 16-hour fast' }),
  'Create announcement': createPost({ priority: 'ANNOUNCEMENT' }),
  'Edit post': createPost({
    post: { message: 'Who is joining the walk on Saturday?' },
    showImagePickerButton: false,
    showFilePickerButton: false,
    submitButtonTitle: 'Done',
  }),
} satisfies ScreenSamples;
