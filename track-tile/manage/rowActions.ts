import type { AccessibilityActionEvent } from 'react-native';
import { t } from '../texts/i18n';

/** The touch props of a row that opens its tracker. */
export const openActions = (open: () => void) => ({
  accessibilityActions: [
    { name: 'activate', label: t('06799e531485986e06f0cad05252907d', { defaultValue: 'Go to tracker' }) },
  ],
  onAccessibilityAction: open,
  onPress: open,
});

/** Lets keyboard and screen reader users move a row without dragging it. */
export const moveActions = (moveBy: (places: number) => void) => ({
  accessibilityActions: [
    { name: 'decrement', label: t('3717ca1e1702edabf06c7cf830e70627', { defaultValue: 'Move Up' }) },
    { name: 'increment', label: t('aa8ea843721d50172c76e0c87b43698e', { defaultValue: 'Move Down' }) },
  ],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    moveBy(nativeEvent.actionName === 'decrement' ? -1 : 1),
  onKeyDown({ key }: { key: string }) {
    if (key === 'ArrowUp') moveBy(-1);
    if (key === 'ArrowDown') moveBy(1);
  },
});
