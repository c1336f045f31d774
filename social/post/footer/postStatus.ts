import { useEffect, useRef } from 'react';
import { t } from '@/core/i18n';
import { PostStatus } from '@/graphql/schemaTypes.generated';
import { isOptimistic } from '@/graphql/writes';
import { useFadeToast } from '../../attachments/useFadeToast';
import { usePostQuery } from '../../queries/posts.generated';
import type { Post } from '../../queries/postTypes';

const usePostReadyToast = () => useFadeToast('success', () => t('post-ready', { defaultValue: 'Post is ready!' }));
const usePostErrorToast = () => useFadeToast('error', () => t('post-error', { defaultValue: 'Post error!' }));

/** Returns whether the server is still processing the post, and tells the user how that has ended. */
export function useProcessingOutcome(post: Post) {
  const { status } = post;
  const isProcessing = status === PostStatus.PROCESSING && !isOptimistic(post);
  const readyToast = usePostReadyToast();
  const errorToast = usePostErrorToast();
  // Follows the post instead of the poll's result, because any other query may bring the new status first.
  const wasProcessing = useRef(false);
  useEffect(() => {
    if (wasProcessing.current && status === PostStatus.READY) readyToast.createToast();
    if (wasProcessing.current && status === PostStatus.ERROR) errorToast.createToast();
    wasProcessing.current = isProcessing;
  }, [status, isProcessing, readyToast, errorToast]);
  return isProcessing;
}

/**
 * Keeps the cached status of a post up to date while mounted. It is a component, not a hook, so that only posts that
 * the server is processing watch a query.
 */
export function PostStatusPoll({ id, pollInterval }: { id: string; pollInterval: number }) {
  usePostQuery({ variables: { id }, fetchPolicy: 'cache-and-network', pollInterval });
  return null;
}
