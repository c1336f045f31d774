/*
 * Draws one tracker of the management list as a pressable row with its icon, name, status and
 * something at the end. The caller decides what a press does through the touch props, and can
 * replace the end with its own element. Otherwise the row shows a drag handle or a chevron,
 * depending on whether it can be dragged.
 */
import type { ReactNode } from 'react';
import { type PressableProps, View } from 'react-native';
import { tID } from '@/common/brand';
import { shadow } from '@/common/theme';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import { Pressable } from '@/platform/views/touchable';
import { metricKey, type TrackerRecord } from '../model/types';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { ChevronGlyph, DragHandleIcon } from '../ui/glyphs';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { TrackerIcon, type TrackerIcons } from '../ui/TrackerIcon';

/**
 * DragList gets this same number and divides the dragged distance by it: 136 points are 136 / 68 =
 * 2 places, and 40 points round to one. The rows must really be this high, or the dragged row
 * would land in the wrong place.
 */
export const rowHeight = 68;

/**
 * Style and children are left out because the row sets both itself.
 */
interface Props extends Omit<PressableProps, 'style' | 'children'> {
  tracker: TrackerRecord;
  icons?: TrackerIcons;
  isDraggable: boolean;
  isBeingDragged: boolean;
  /** Replaces the chevron or the drag handle. */
  endAdornment?: ReactNode;
  /** The background while the row is pressed. */
  underlayColor?: string;
}

export function ManageTrackerRow({
  tracker,
  icons,
  isDraggable,
  isBeingDragged,
  endAdornment,
  underlayColor,
  ...touchProps
}: Props) {
  const styles = useStyleOverrides(defaultStyles);
  // Works for inactive trackers too, which have no metricId, so the icon lookup and the test IDs
  // use this key.
  const key = metricKey(tracker);
  const active = tracker.metricId !== undefined;
  // A caller can pass 'transparent' to suppress the pressed look, as the list does while it saves
  // an order.
  const pressedStyle = underlayColor ? { backgroundColor: underlayColor } : styles.manageTrackerRowPressed;
  // The role and style follow the spread, so touch props can't replace them. The end element falls
  // back only on null or undefined: passing false would leave the end empty. The chevron turns
  // round in right-to-left layouts.
  return (
    <Pressable
      {...touchProps}
      accessibilityRole="button"
      style={({ pressed }) => [
        styles.manageTrackerRow,
        pressed && pressedStyle,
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
          {active ? t('Active') : t('Inactive')}
        </Text>
      </View>
      {endAdornment ??
        (isDraggable ? (
          <View
            accessibilityLabel={t('Hold and Drag to Change the Order of {{name}}', { name: tracker.name })}
            testID={tID(`reorder-tracker-${key}`)}
          >
            <DragHandleIcon />
          </View>
        ) : (
          <View testID={tID(`go-to-tracker-${key}`)}>
            <ChevronGlyph direction={isRightToLeft() ? 'left' : 'right'} fill={colors.mark} />
          </View>
        ))}
    </Pressable>
  );
}

/**
 * The height includes the borders, so the extra top border of a dragged row doesn't make it
 * higher. The opaque background keeps the rows beneath from showing through while one is dragged
 * over them.
 */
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
