/*
 * Switches between imperial and metric units with a segmented control. The parent owns the
 * selected system: the toggle reports a change and shows it once the new system comes back as a
 * prop.
 */
import { StyleSheet } from 'react-native';
import type { MeasurementSystem } from '@/common/fields';
import { Margin, useCurrentTheme } from '@/common/theme';
import { t } from '@/core/i18n';
import { tap } from '@/platform/device/haptics';
import { SegmentedControl } from '@/platform/views/segmentedControl';

type Props = { system: MeasurementSystem; onChange: (system: MeasurementSystem) => void };

/**
 * The order has to match the labels below, since an index from the control is looked up in both.
 */
const systems = ['imperial', 'metric'] as const;

export function MeasurementSystemToggle({ system, onChange }: Props) {
  const { primaryColor } = useCurrentTheme();
  const labels = [
    t('imperial-system-tab-text', { defaultValue: 'Imperial' }),
    t('metric-system-tab-text', { defaultValue: 'Metric' }),
  ];
  return (
    <SegmentedControl
      labels={labels}
      selectedIndex={systems.indexOf(system)}
      onChange={(index) => {
        const chosen = systems[index];
        // Pressing the selected segment again must not report a change, because the weight editor
        // clears its inputs on one.
        if (!chosen || chosen === system) return;
        // Not awaited, so the change is reported without waiting for the vibration.
        tap().catch(() => undefined); // Not every device vibrates.
        onChange(chosen);
      }}
      color={primaryColor}
      style={styles.toggle}
      testID="measurement-unit-toggle"
      segmentProps={(index) => ({
        accessibilityLabel: t('select-measurement-tab-label', {
          defaultValue: 'Select {{measurement}}',
          measurement: labels[index],
        }),
        testID: `${systems[index]}Button`,
      })}
    />
  );
}

const styles = StyleSheet.create({ toggle: { margin: Margin.standard, marginBottom: 0, borderRadius: 22 } });
