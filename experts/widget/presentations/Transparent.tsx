import { Touchable } from '@/common/buttons';
import type { PresentationProps } from './presentationProps';

/** The host's own content. The first press after a failed load only loads again, as with every presentation. */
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
