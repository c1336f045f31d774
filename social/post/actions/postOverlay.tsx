/*
 * Offers to copy a post's text after a long press, through state shared by context. The handler
 * from useCopyOverlay measures the text's position, stores the post, its actions and that position
 * through the reducer, then asks the surrounding screen to show the overlay. Choosing the action
 * copies the message and closes the overlay.
 */
import {
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type RefObject,
  useContext,
  useMemo,
  useReducer,
} from 'react';
import { Platform, type View } from 'react-native';
import { toastHost } from '@/common/toast';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { copy } from '@/platform/device/clipboard';
import type { Post } from '../../queries/postTypes';
import { CopiedTextToast } from './CopiedTextToast';

type OverlayData = {
  post?: Post;
  postOverlayActions?: { title: string; action: () => void }[];
  /** The top of the post's text in the window. */
  y?: number;
};

type OverlayAction = { type: 'setData'; data: OverlayData } | { type: 'reset' };

/**
 * Each setData replaces the whole state, so nothing from a previously pressed post, such as its y,
 * survives into the next.
 */
const postOverlayReducer = (_: OverlayData, action: OverlayAction): OverlayData =>
  action.type === 'setData' ? { ...action.data } : {};

const PostOverlayContext = createContext<{ data: OverlayData; dispatch: Dispatch<OverlayAction> }>({
  data: {},
  dispatch() {},
});
export const usePostOverlayContext = () => useContext(PostOverlayContext);

/** A screen that shows the actions of a long-pressed post provides this, and a `PostOverlayProvider`. None does yet. */
export const OverlayContext = createContext<{ setOverlay?: (name: 'post' | 'none') => void }>({});
export const useOverlayContext = () => useContext(OverlayContext);

export function PostOverlayProvider({ children }: PropsWithChildren) {
  const [data, dispatch] = useReducer(postOverlayReducer, {});
  // React keeps dispatch stable, so data alone decides when consumers get a new value and
  // re-render.
  const value = useMemo(() => ({ data, dispatch }), [data]);
  return <PostOverlayContext value={value}>{children}</PostOverlayContext>;
}

/** Returns the long-press handler that offers to copy a post's text. */
export function useCopyOverlay(post: Post, text: RefObject<View | null>) {
  const { dispatch } = usePostOverlayContext();
  const { setOverlay } = useOverlayContext();
  return () => {
    if (!setOverlay || post.__typename !== 'ActivePost' || post.content?.weeklyCircleWinners) return;
    const action = () => {
      copy(post.message ?? '').then(showCopiedToast, errorClient.notify);
      setOverlay('none');
    };
    // The measurement arrives in a callback. The data is dispatched before the overlay is switched
    // on, so that it doesn't open with the previous post; without a mounted view neither happens.
    text.current?.measureInWindow((_, top) => {
      const postOverlayActions = [{ title: t('Copy'), action }];
      // With a top of 120, y is 112 on iOS and 120 elsewhere.
      dispatch({ type: 'setData', data: { post, postOverlayActions, y: Platform.OS === 'ios' ? top - 8 : top } });
      setOverlay('post');
    });
  };
}

const showCopiedToast = () =>
  toastHost.add(<CopiedTextToast />, { toastOptions: { autoClose: true, delayBeforeClose: 1000 } });
