/*
 * Fills the place of a history graph without entries with a centred sentence that names the pillar
 * and the time unit. The sentence is looked up by pillar and gets the unit in its singular form,
 * and the full version adds the weekday axis below it. A caller whose graph doesn't span a week
 * can hide that axis.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors, P1 } from '@/common/theme';
import { numberFormatUnit, type numberUnitFormats } from '@/core/format';
import { t } from '@/core/i18n';
import { PillarTypes } from '@/graphql/coding';
import { PillarHistoryAxis } from './PillarHistoryAxis';

type TimeUnit = keyof typeof numberUnitFormats;

/**
 * These are functions so that t runs at each call and not once when the module loads.
 */
const titles: Record<PillarTypes, (unit?: string) => string> = {
  [PillarTypes.Activity]: (unit) => t('No activity history for this {{unit}}.', { unit }),
  [PillarTypes.Fasting]: (unit) => t('No fasting history for this {{unit}}.', { unit }),
  [PillarTypes.Mindful]: (unit) => t('No mindful history for this {{unit}}.', { unit }),
  [PillarTypes.Nutrition]: (unit) => t('No nutrition history for this {{unit}}.', { unit }),
  [PillarTypes.Sleep]: (unit) => t('No sleep history for this {{unit}}.', { unit }),
};

export const titleForPillarType = (pillar: PillarTypes, timeUnit: TimeUnit) =>
  titles[pillar](numberFormatUnit(timeUnit, 1));

type Props = { pillarType: PillarTypes; timeUnit?: TimeUnit };

export const EmptyGraphContainer = ({ pillarType, timeUnit = 'weeks' }: Props) => (
  <View style={styles.container}>
    <P1 style={styles.title}>{titleForPillarType(pillarType, timeUnit)}</P1>
  </View>
);

/**
 * The axis gets Activity whatever the pillar is, so the weekdays stand in equal columns here even
 * for fasts.
 */
export const EmptyHistoryGraph = ({ hideAxis, ...props }: Props & { hideAxis?: boolean }) => (
  <>
    <EmptyGraphContainer {...props} />
    {!hideAxis && <PillarHistoryAxis pillarType={PillarTypes.Activity} />}
  </>
);

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: AppColors.white },
  title: { textAlign: 'center' },
});
