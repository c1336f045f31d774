import { Touchable } from '@/common/buttons';
import type { PresentationProps } from './presentationProps';

/** Renders the host's own content. After a failed load, a press only reloads, as in every presentation. */
export function Transparent({
  render,
  children,
  error,
  loadingInitialData,
  onConnectPress,
  onReloadData,
  widgetState,
}: PresentationProps) {
  if (render)
    return render({
      error,
      loadingInitialData,
      openWidget: onConnectPress,
      reloadWidget: onReloadData,
      widgetState,
    });
  return (
    <Touchable accessibilityRole="button" onPress={error ? onReloadData : onConnectPress}>
      {children}
    </Touchable>
  );
}
