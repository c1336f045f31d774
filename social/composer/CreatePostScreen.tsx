/*
 * Shows the post form as a screen that closes as soon as a post is submitted, and that asks before
 * the back button discards changes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStableCallback } from '@/common/helpers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { onBackButton } from '@/platform/device/backButton';
import type { CreatePostParams } from '../routes';
import { CreatePost } from './CreatePost';
import { confirmCancel } from './confirmCancel';

export default function CreatePostScreen({ navigation, route }: ScreenProps<CreatePostParams>) {
  const { circleId, onSubmit, isDirty = false, ...params } = route.params ?? {};
  const close = () => closeScreen(navigation, route);

  // The stable function keeps the back button's listener registered across renders while still
  // using the latest route parameters.
  const cancel = useStableCallback(() => confirmCancel(route.params, close));
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          cancel();
          return true;
        }),
      [cancel],
    ),
  );

  // The hooks above must run on every render, so this check comes after them.
  if (!circleId || !onSubmit) return null;
  return (
    <CreatePost
      {...params}
      circleId={circleId}
      setHasBeenEdited={(hasBeenEdited) => {
        // Without the comparison, each report would set the parameters again and render the screen
        // once more.
        if (hasBeenEdited !== isDirty) navigation.setParams({ isDirty: hasBeenEdited });
      }}
      onSubmit={(...content) => {
        // The screen doesn't wait: an upload can take minutes, and the feed shows its progress.
        const sending = onSubmit(...content);
        // Closing comes after onSubmit has been called, and the returned promise lets the form
        // keep the draft on failure.
        close();
        return sending;
      }}
    />
  );
}
