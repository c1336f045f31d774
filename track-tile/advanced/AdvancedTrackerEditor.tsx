/*
 * Lets the user change the amount and the kind of one recorded value. The amount and the chosen
 * kind are a draft in local state, which this code hands over only when useSaveOnRequest calls
 * back for it. The selectable kinds come from the tracker's ontology, which extractOntology turns
 * into categories, subcategories and the stored selection. Subcategories are the list's rows,
 * while the amount, the load state and the categories sit in its header, so the amount stays
 * editable while the kinds load or after they fail. The exported provider remounts the view
 * through its key, which drops the draft.
 */
import { type ReactNode, useMemo } from 'react';
import { FlatList, View } from 'react-native';
import { useReadableState } from '@/common/helpers';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { hosted } from '../hosted';
import { largestAmountOf } from '../model/dayChanges';
import { isCodeEqual } from '../model/fhirResources';
import { extractOntology, type OntologyNode } from '../model/ontology';
import { convertToStoreUnit, getPreferredUnitType } from '../model/units';
import { Trans, t } from '../texts/i18n';
import { unitDisplay } from '../texts/unitDisplay';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { CodingCategoryPicker } from './CodingCategoryPicker';
import { CodingSubCategoryRow } from './CodingSubCategoryRow';
import { useOntology } from './useOntology';
import { type EditedValue, useSaveOnRequest } from './useSaveOnRequest';
import { ValueEditor } from './ValueEditor';

/**
 * Both fields can be absent: a value may match no category, and the user can clear a choice.
 */
type Selection = {
  category?: OntologyNode;
  subCategory?: OntologyNode;
};

/** Edits one value. The host renders the save button, which calls `notifySaveEditTrackerValue`. */
function AdvancedTrackerEditorView({ tracker, trackerValue, valuesContext }: EditedValue) {
  const styles = useStyleOverrides(defaultStyles);
  const [value, setValue, readValue] = useReadableState(trackerValue.value);
  const ontology = useOntology(tracker);
  // Undefined while the ontology loads and after it fails. The view below is then built from an
  // empty list.
  const kinds = ontology.kind === 'ready' ? ontology.value.kinds : undefined;
  const view = useMemo(
    () => extractOntology(trackerValue.code.coding, kinds ?? [], tracker),
    [trackerValue, kinds, tracker],
  );
  // Undefined means that the user hasn't touched the kinds yet, so the stored selection shows. An
  // object with empty fields is different: it means that the user cleared the selection, and the
  // stored one must not come back.
  const [chosen, setChosen, readChosen] = useReadableState<Selection | undefined>(undefined);
  const stored: Selection = { category: view.selectedCategory, subCategory: view.selectedSubCategory };
  const { category, subCategory } = chosen ?? stored;
  // The callback gets the amount and the choice from the readers instead of the rendered
  // variables. The most specific kind wins: subcategory, then category. If both were cleared, the
  // value keeps its present first coding, so a save has a kind even without a selection.
  useSaveOnRequest({ tracker, trackerValue, valuesContext }, () => {
    const newest = readChosen() ?? stored;
    return { value: readValue(), kind: newest.subCategory ?? newest.category ?? trackerValue.code.coding[0] };
  });

  const { color } = tracker;
  // The step and the limit below are converted from this unit to the stored one, because the draft
  // amount is in the stored unit. A step of 5 minutes becomes 300 seconds.
  const unit = getPreferredUnitType(tracker);
  const shown = view.subCategories.filter(({ parent }) => !category || isCodeEqual(parent, category));
  // A press on the selected category clears it only if no subcategory is chosen. With Cardio and
  // Running selected, the first press on Cardio drops Running and the second one drops Cardio.
  const chooseCategory = (code: OntologyNode) =>
    setChosen(() => ({ category: isCodeEqual(code, category) && !subCategory ? undefined : code }));
  // Selects the parent together with the row, so that the picker and the filtered list agree.
  // Pressing the selected row again removes the subcategory but keeps its category.
  const chooseSubCategory = (code: OntologyNode) =>
    setChosen(() => ({
      category: view.categories.find((node) => isCodeEqual(node, code.parent)),
      subCategory: isCodeEqual(code, subCategory) ? undefined : code,
    }));

  return (
    <FlatList
      style={styles.editor}
      contentContainerStyle={styles.editorContent}
      data={shown}
      keyExtractor={({ system, code }) => `${system} ${code}`}
      renderItem={({ item }) => (
        <CodingSubCategoryRow
          code={item}
          color={color}
          selected={isCodeEqual(item, subCategory)}
          onPress={() => chooseSubCategory(item)}
        />
      )}
      ListHeaderComponent={
        <View>
          <ValueEditor
            value={value}
            onValueChange={setValue}
            stepAmount={convertToStoreUnit(unit.stepAmount ?? 1, tracker)}
            limit={convertToStoreUnit(largestAmountOf(tracker, new Date(trackerValue.createdDate)), tracker)}
            resourceType={tracker.resourceType}
            observationUnit={unitDisplay({ tracker, unit, value, skipInterpolation: true })}
            color={color}
          />
          {ontology.kind === 'loading' && <Spinner color={color} />}
          {ontology.kind === 'failed' && <LoadFailure isPart onRetry={ontology.retry} />}
          {view.categories.length > 0 && (
            <CodingCategoryPicker
              categoryHeader={t('editor-selection-header', {
                defaultValue: 'Select {{code}}',
                code: view.baseCode.display,
              })}
              codes={view.categories}
              color={color}
              selectedCode={category}
              onCodePressed={chooseCategory}
            />
          )}
          {view.subCategories.length > 0 && (
            <Text style={styles.editorSelected}>
              <Trans
                ns="track-tile-ui"
                i18nKey="editor-selected-category-header"
                defaults="Selected: <bold>{{categoryName}}</bold>"
                values={{ categoryName: (subCategory ?? category ?? view.baseCode).display }}
                components={{ bold: <Text variant="bold" /> }}
              />
            </Text>
          )}
        </View>
      }
    />
  );
}

/** `children` is the host's save button, which must not appear before the editor's code has loaded. */
export const AdvancedTrackerEditorProvider = hosted(
  ({ children, ...edited }: EditedValue & { children?: ReactNode }) => (
    <>
      {children}
      {/* The editor starts again with another entry, and with a newer value of the same one. */}
      <AdvancedTrackerEditorView key={`${edited.trackerValue.id} ${edited.trackerValue.value}`} {...edited} />
    </>
  ),
);

const defaultStyles = {
  editor: { flex: 1, backgroundColor: colors.white },
  editorContent: { paddingBottom: 40 },
  editorSelected: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    fontSize: 15,
    color: colors.text,
    backgroundColor: colors.panel,
  },
} as const;
