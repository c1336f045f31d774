/**
 * Takes a visible page as the app's foreground and tells listeners when the page becomes visible
 * again.
 */
export const isInForeground = () => document.visibilityState === 'visible';

export function onForeground(listener: () => void) {
  const tell = () => {
    // The event also fires when the page gets hidden.
    if (isInForeground()) listener();
  };
  document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
}
