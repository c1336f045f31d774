import Menu from 'lucide-react-native/icons/menu';
import { type AccessibilityActionEvent, Pressable, View } from 'react-native';
import { tID } from '@/common/brand';
import { Chevron } from '@/common/icons';
import { Spinner } from '@/common/loading';
import { shadow } from '@/common/theme';
import { metricKey, type TrackerRecord } from '../model/types';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { TrackerIcon, type TrackerIcons } from '../ui/TrackerIcon';

export const rowHeight = 68;

type Props = {
  tracker: TrackerRecord;
  icons?: TrackerIcons;
  isDraggable: boolean;
  isBeingDragged: boolean;
  /** The order is on its way: nothing can be touched. */
  isSaving: boolean;
  onOpen: () => void;
  /** Moves the row by a number of places, for those who can't drag. */
  onMove: (places: number) => void;
};

export function ManageTrackerRow({ tracker, icons, isDraggable, isBeingDragged, isSaving, onOpen, onMove }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const key = metricKey(tracker);
  const active = tracker.metricId !== undefined;
  // The toolkit's types lack it.
  const keyboard: object = {
    onKeyDown: ({ key }: { key: string }) => {
      if (key === 'ArrowUp') onMove(-1);
      if (key === 'ArrowDown') onMove(1);
    },
  };
  const reordering = {
    ...keyboard,
    accessibilityActions: [
      { name: 'decrement', label: t('3717ca1e1702edabf06c7cf830e70627', { defaultValue: 'Move Up' }) },
      { name: 'increment', label: t('aa8ea843721d50172c76e0c87b43698e', { defaultValue: 'Move Down' }) },
    ],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onMove(nativeEvent.actionName === 'decrement' ? -1 : 1),
  };
  const opening = {
    accessibilityActions: [
      { name: 'activate', label: t('06799e531485986e06f0cad05252907d', { defaultValue: 'Go to tracker' }) },
    ],
    onAccessibilityAction: onOpen,
    onPress: onOpen,
  };
  return (
    <Pressable
      {...(!isSaving && (isDraggable ? reordering : opening))}
      accessibilityRole="button"
      testID={tID(`tracker-settings-row-${key}`)}
      style={({ pressed }) => [
        styles.manageTrackerRow,
        pressed && !isSaving && styles.manageTrackerRowPressed,
        isBeingDragged && styles.manageTrackerRowDragged,
      ]}
    >
      <TrackerIcon
        icon={tracker.icon}
        custom={icons?.[key]}
        color={tracker.color}
        scale={1.4}
        style={!active && styles.manageTrackerIconInactive}
      />
      <View style={styles.manageTrackerTexts}>
        <Text
          variant="semibold"
          numberOfLines={1}
          style={[styles.manageTrackerName, !active && styles.manageTrackerNameInactive]}
          testID={tID(`tracker-name-${key}`)}
        >
          {tracker.name}
        </Text>
        <Text
          style={active ? styles.manageTrackerActive : styles.manageTrackerInactive}
          testID={tID(`install-status-${key}`)}
        >
          {active
            ? t('4d3d769b812b6faa6b76e1a8abaece2d', { defaultValue: 'Active' })
            : t('3cab03c00dbd11bc3569afa0748013f0', { defaultValue: 'Inactive' })}
        </Text>
      </View>
      {isSaving ? (
        <Spinner size="small" testID={tID(`tracker-settings-saving-${key}`)} />
      ) : isDraggable ? (
        <View
          accessibilityLabel={t('fe9f448fdb31100d0a4884c8403ca2e7', {
            defaultValue: 'Hold and Drag to Change the Order of {{name}}',
            name: tracker.name,
          })}
          testID={tID(`reorder-tracker-${key}`)}
        >
          <Menu color={colors.mark} aria-hidden />
        </View>
      ) : (
        <View testID={tID(`go-to-tracker-${key}`)}>
          <Chevron color={colors.mark} />
        </View>
      )}
    </Pressable>
  );
}

const defaultStyles = {
  manageTrackerRow: {
    height: rowHeight,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  manageTrackerRowPressed: { backgroundColor: colors.panel },
  manageTrackerRowDragged: { borderTopWidth: 1, ...shadow(4, colors.shadow, 2, 10) },
  manageTrackerIconInactive: { opacity: 0.5 },
  manageTrackerTexts: { flex: 1 },
  manageTrackerName: { fontSize: 17, color: colors.text },
  manageTrackerNameInactive: { color: colors.label },
  manageTrackerActive: { marginTop: 2, fontSize: 13, color: colors.active },
  manageTrackerInactive: { marginTop: 2, fontSize: 13, color: colors.label },
} as const;
