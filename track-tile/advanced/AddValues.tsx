import { View } from 'react-native';
import { tID } from '@/common/brand';
import { Touchable } from '@/common/buttons';
import { HorizontalScroller } from '@/common/lists';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { isCodeEqual } from '../model/fhirResources';
import { metricKey } from '../model/types';
import { convertToPreferredUnit, getPreferredUnitType } from '../model/units';
import type { DayOfTracker } from '../sync/dayEditor';
import { t } from '../texts/i18n';
import { unitDisplay } from '../texts/unitDisplay';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { imageForCode, type KindIcons } from './codeImage';
import { QuickAddList } from './QuickAddList';
import type { Ontology } from './useOntology';
import { useQuickAdd } from './useQuickAdd';
import { useRecentCodedValues } from './useRecentCodedValues';

interface Props extends DayOfTracker {
  ontology: Ontology;
  disabled: boolean;
  icons?: KindIcons;
  onError?: (error: unknown) => void;
}

/** Quick-add buttons for each kind, and for the most recently recorded values. */
export function AddValues({ ontology, disabled, icons, onError, ...dayOfTracker }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const { tracker } = dayOfTracker;
  const { color } = tracker;
  const quickAdd = useQuickAdd(dayOfTracker, onError);
  const recent = useRecentCodedValues(metricKey(tracker));
  const unit = getPreferredUnitType(tracker);
  const amount = unit.quickAddAmount ?? 1;

  if (ontology.kind === 'loading') {
    return <Spinner color={color} style={styles.addLoading} testID={tID('ontology-loading')} />;
  }
  if (ontology.kind === 'failed') return <LoadFailure isPart onRetry={ontology.retry} />;
  const { kinds, nodes } = ontology.value;

  // Without kinds, there is only the tracker itself to add.
  const itself = { system: tracker.system, code: metricKey(tracker), display: tracker.name };
  const items = (kinds.length > 0 ? kinds : [itself]).map((code) => ({
    code,
    color,
    disabled,
    image: imageForCode(code, nodes, icons),
    onPress: () => quickAdd(code, amount),
  }));
  const pills = recent.flatMap(({ code, value }) => {
    const kind = nodes.find((node) => isCodeEqual(node, code));
    if (!kind?.display) return [];
    if (tracker.resourceType === 'Observation') return [{ kind, amount, title: kind.display }];
    const again = convertToPreferredUnit(value, tracker);
    const title = t('recent-item-text', {
      defaultValue: '{{codeDisplay}} {{unit}}',
      codeDisplay: kind.display,
      unit: unitDisplay({ tracker, unit, value: again }),
    });
    return [{ kind, amount: again, title }];
  });
  return (
    <View>
      <QuickAddList items={items} />
      {pills.length > 0 && (
        <>
          <Text variant="semibold" style={styles.addRecentTitle}>
            {t('add-recent', { defaultValue: 'Add Recent' })}
          </Text>
          <HorizontalScroller contentContainerStyle={styles.addRecent}>
            {pills.map((pill) => (
              <Touchable
                key={`${pill.kind.system} ${pill.kind.code}`}
                accessibilityRole="button"
                disabled={disabled}
                style={[styles.addPill, { backgroundColor: color }, disabled && { opacity: 0.5 }]}
                onPress={() => quickAdd(pill.kind, pill.amount)}
              >
                <Text variant="semibold" style={styles.addPillText}>
                  {pill.title}
                </Text>
              </Touchable>
            ))}
          </HorizontalScroller>
        </>
      )}
    </View>
  );
}

const defaultStyles = {
  addLoading: { height: 160 },
  addRecentTitle: { paddingHorizontal: 16, fontSize: 15, color: colors.text },
  addRecent: { gap: 8, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 20 },
  addPill: { minHeight: 44, paddingHorizontal: 18, borderRadius: 22, justifyContent: 'center' },
  addPillText: { fontSize: 15, color: colors.white },
} as const;
