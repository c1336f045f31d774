import { CircleUserSettingsPresenter } from '@/circles';
import type { ThreadCircle } from '../queries/threadTypes';

const settingKeys = ['comment', 'includeImages', 'includeLinks'] as const;

/** What the signed-in user may do in a thread of this circle. */
export const commentRights = (circle: ThreadCircle | null | undefined) =>
  CircleUserSettingsPresenter({ circle, settings: circle?.forumSettings?.userSettings, settingKeys }).can;
