import type { AccessibilityActionEvent } from 'react-native';
import { t } from '../texts/i18n';

/** The touch props of a row that opens its tracker. */
export const openActions = (open: () => void) => ({
  accessibilityActions: [{ name: 'activate', label: t('Go to tracker') }],
  onAccessibilityAction: open,
  onPress: open,
});

/** Lets keyboard and screen reader users move a row without dragging it. */
export const moveActions = (moveBy: (places: number) => void) => ({
  accessibilityActions: [
    { name: 'decrement', label: t('Move Up') },
    { name: 'increment', label: t('Move Down') },
    // Android takes the two above for scrolling, which the menu of a screen reader doesn't list.
    { name: 'moveUp', label: t('Move Up') },
    { name: 'moveDown', label: t('Move Down') },
  ],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    moveBy(['decrement', 'moveUp'].includes(nativeEvent.actionName) ? -1 : 1),
  onKeyDown({ key }: { key: string }) {
    if (key === 'ArrowUp') moveBy(-1);
    if (key === 'ArrowDown') moveBy(1);
  },
});
