import { Touchable } from '@/common/buttons';
import type { PresentationProps } from './presentationProps';

/** The host's own content. */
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
    // The content doesn't show that a load has failed or is under way. The dialog does.
    if (error) onReloadData();
    onConnectPress();
  }
  return (
    <Touchable accessibilityRole="button" onPress={open}>
      {children}
    </Touchable>
  );
}
