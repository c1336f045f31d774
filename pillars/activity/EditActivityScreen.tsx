/*
 * Lets the user edit an activity by giving the shared minutes editor the activity configuration
 * and its own type picker. The picker has two levels, pills for the general types and a list of
 * the activities below them, but only one selection, which the editor holds. The picker derives
 * its highlighted pill and its list from that selection and reports changes through `onSelect`,
 * with undefined for none.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { HorizontalScroller } from '@/common/lists';
import type { ScreenProps } from '@/common/navigation';
import { ActivityPillarTheme, withThemeProvider, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import { EditMinutesScreen, type TypeSelectionProps } from '../minutes/EditMinutesScreen';
import { TypeList } from '../minutes/TypeList';
import type { EditMinutesParams } from '../routes';
import { PillarSection } from '../sections/PillarSection';
import { SelectablePill } from '../sections/SelectablePill';
import { SelectedOntologyHeader } from '../sections/SelectedOntologyHeader';
import { activityPillar } from './activityPillar';

/** Lets the user choose a general type, such as "Cardio", or one of the activities below it, such as "Running". */
const ActivityTypes = memo(function ActivityTypes({ types, selected, onSelect }: TypeSelectionProps) {
  // Compares codes, because `onSelect` is given newly made objects that would never be identical
  // to those in `types`.
  const isSelected = ({ code }: { code: string }) => code === selected?.code;
  // The general type is found whether it is selected itself or one of its activities is. With
  // "Running" selected this is "Cardio", so that pill is highlighted and the list shows only its
  // activities.
  const selectedType = types.find((type) => isSelected(type) || type.types.some(isSelected));
  const title = selected ? getInternationalizedTitleByType(selected.display) : t('None');
  // Pressing the highlighted pill clears everything, even if an activity below it was selected.
  // Deselecting an activity in the list goes up one level instead: from "Running" to "Cardio".
  // With no selection, the list offers the activities of all general types.
  return (
    <>
      <PillarSection subtitle={t('select-activity', { defaultValue: 'Select Activity' })}>
        <HorizontalScroller style={styles.row} contentContainerStyle={styles.pills}>
          {types.map(({ code, display }) => {
            const pillName = getInternationalizedTitleByType(display);
            return (
              <SelectablePill
                key={code}
                title={pillName}
                accessibilityLabel={t('Edit {{pillName}} Filter', { pillName })}
                isSelected={code === selectedType?.code}
                onPress={() => onSelect(code === selectedType?.code ? undefined : { code, display })}
              />
            );
          })}
        </HorizontalScroller>
      </PillarSection>
      <SelectedOntologyHeader selectedValue={title} />
      <TypeList
        testID="search-result-list"
        types={selectedType?.types ?? types.flatMap((type) => type.types)}
        selectedCode={selected?.code}
        onSelect={({ code, display }) => onSelect({ code, display })}
        onDeselect={() => onSelect(selectedType && { code: selectedType.code, display: selectedType.display })}
      />
    </>
  );
});

/**
 * `ActivityTypes` must keep its identity between renders, so it is defined outside. A component
 * created here would be remounted each time the screen renders.
 */
const EditActivityScreen = (props: ScreenProps<EditMinutesParams>) => (
  <EditMinutesScreen {...props} minutesPillar={activityPillar} TypeSelection={ActivityTypes} />
);

export default withThemeProvider(ActivityPillarTheme)(EditActivityScreen);

const styles = StyleSheet.create({
  // The pills scroll from edge to edge of the screen.
  row: { marginHorizontal: -ZQSpacing.l },
  pills: { gap: ZQSpacing.s, paddingHorizontal: ZQSpacing.l },
});
