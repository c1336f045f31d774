import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { createRef, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { colors } from '@/common/theme/socialTokens';
import { type ToastHandle, toastHost } from '@/common/toast';
import { uuidV1 } from '@/platform/device/crypto';
import { FadeToast } from './FadeToast';

const untilRemoved = { autoClose: false, delayBeforeShowing: 500, moveInDuration: 1000, moveOutDuration: 500 };
/** The delay lets a progress toast in the same place fade out first. */
const briefly = {
  autoClose: true,
  delayBeforeShowing: 1000,
  moveInDuration: 1000,
  delayBeforeClose: 1500,
  moveOutDuration: 1000,
};

const kinds = {
  progress: { toastOptions: untilRemoved, icon: <ActivityIndicator size="small" color={colors.white} aria-hidden /> },
  success: { toastOptions: briefly, icon: <CircleCheck size={24} color={colors.white} fill={colors.secure} /> },
  error: { toastOptions: briefly, icon: <CircleAlert size={24} color={colors.white} fill={colors.danger} /> },
};

/**
 * Returns stable functions that show and remove one `FadeToast`, also after the component has unmounted. `message` is
 * called when the toast is shown, but it is always the function of the first render.
 */
export function useFadeToast(kind: keyof typeof kinds, message: () => string) {
  const [toast] = useState(() => {
    const id = uuidV1();
    const ref = createRef<ToastHandle>();
    const { toastOptions, icon } = kinds[kind];
    const remove = () => toastHost.remove(id);
    return {
      createToast() {
        toastHost.add(<FadeToast ref={ref} toastMessage={message()} LeftIcon={icon} />, { id, toastOptions });
      },
      removeToast: () => (kind === 'progress' && ref.current ? ref.current.hide(remove) : remove()),
    };
  });
  return toast;
}
