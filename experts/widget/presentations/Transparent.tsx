import { Touchable } from '@/common/buttons';
import type { PresentationProps } from './presentationProps';

/** Renders the host's own content. */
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
  function open() {
    onConnectPress();
    // The host's content doesn't show that the load has failed, so load again where the user sees it.
    if (error) onReloadData();
  }
  return (
    <Touchable accessibilityRole="button" onPress={open}>
      {children}
    </Touchable>
  );
}
