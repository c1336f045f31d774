/*
 * Lets the user edit a draft of the skill filters in a drawer and passes the whole draft to the
 * widget state in one action. The draft starts as the applied filters; ticks and "Clear All"
 * change it, Cancel resets it and Apply dispatches it. New filters from the parent replace it. The
 * button that opens the drawer counts the applied filters, whereas "Clear All" depends on the
 * draft.
 */
import { type Dispatch, useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { useReadableState } from '@/common/helpers';
import { useDialogControls } from '../../widget/dialog';
import { AnimatedDrawer } from '../../widget/popover';
import {
  countSelectedSkills,
  makeSelectable,
  type Skill,
  type SkillCategory,
  setSelectedFilters,
  type WidgetAction,
} from '../../widget/state';
import { useTranslation } from '../../widget/text';
import { Button, makeStyles, OutlinedButton } from '../../widget/theme';
import { FiltersList } from './FiltersList';

/**
 * The tests' `press` helper takes its argument type from these keys, so renaming one shows up
 * there as a type error.
 */
const testIds = {
  popoverButton: 'filters-popover-initial-button',
  clearButton: 'filters-popover-clear-button',
  popoverContent: 'filters-popover-content',
  applyButton: 'filters-popover-apply-button',
  cancelButton: 'filters-popover-cancel-button',
};

/**
 * Copies instead of changing in place, because the draft starts as the very array that the parent
 * passed. Skills are matched by id alone, so one that is listed in two categories flips in both.
 */
const toggle = (categories: SkillCategory[], { id }: Skill) =>
  categories.map((category) => ({
    ...category,
    skills: category.skills.map((skill) => (skill.id === id ? { ...skill, selected: !skill.selected } : skill)),
  }));

type Props = {
  /** The selected skills are the filters that apply now. */
  skillCategories: SkillCategory[];
  dispatch: Dispatch<WidgetAction>;
};

/** A button that opens the skill filters. Changes apply only when the user presses "Apply". */
export const FiltersPopover = Object.assign(
  ({ skillCategories, dispatch }: Props) => {
    const { t } = useTranslation();
    const styles = useStyles();
    const [isOpen, setIsOpen] = useState(false);
    // `edited` is for rendering, `readEdited` for handlers that may run before the next render. If
    // a tick and Apply arrive together, `edited` in `apply` still lacks the tick.
    const [edited, setEdited, readEdited] = useReadableState(skillCategories);
    // Replaces the draft whenever the prop is a new array. The parent must keep the same array
    // between real changes, or its renders would wipe out ticks not yet applied.
    useEffect(() => setEdited(() => skillCategories), [skillCategories, setEdited]);
    // Counts the applied skills, so the button keeps saying "Filters - 3" while boxes change in
    // the drawer, and shows the plain title at 0.
    const filterCount = countSelectedSkills(skillCategories);
    const title = t('filters', { defaultValue: 'Filters' });

    // This component stays mounted when the drawer closes. Without the reset, the discarded ticks
    // would reappear on opening and go out with the next Apply.
    function cancel() {
      setEdited(() => skillCategories);
      setIsOpen(false);
    }
    // The hook itself has to run on each render, so the condition sits in its arguments: `cancel`
    // is handed over only while the drawer is open.
    useDialogControls(isOpen, isOpen ? cancel : undefined);

    function apply() {
      // Sends the complete categories with their `selected` flags, even if nothing was changed;
      // the tests expect no request in that case.
      dispatch(setSelectedFilters(readEdited()));
      // Closes at once without waiting for the search, whose loading, error and empty result are
      // shown by ExpertPicker.
      setIsOpen(false);
    }

    // The ticks and "Clear All" pass a function to `setEdited`, so quick taps build on each other
    // instead of starting from the same outdated draft. "Clear All" is both disabled and dimmed
    // when the draft has no selected skill.
    return (
      <>
        <View style={styles.buttonRow}>
          <OutlinedButton
            testID={testIds.popoverButton}
            size="small"
            title={
              filterCount ? t('filtersWithCount', { defaultValue: 'Filters - {{filterCount}}', filterCount }) : title
            }
            onPress={() => setIsOpen(true)}
            buttonStyle={filterCount > 0 && styles.filled}
            textStyle={filterCount > 0 && styles.filledText}
          />
        </View>
        <AnimatedDrawer showPopover={isOpen}>
          <View testID={testIds.popoverContent} style={styles.content}>
            <View style={styles.titleBar}>
              <Text role="heading" style={styles.title}>
                {title}
              </Text>
              <Touchable
                testID={testIds.clearButton}
                accessibilityRole="button"
                disabled={countSelectedSkills(edited) === 0}
                onPress={() => setEdited((current) => makeSelectable(current))}
                style={[styles.clear, countSelectedSkills(edited) === 0 && styles.disabled]}
              >
                <Text style={styles.clearText}>{t('clearAll', { defaultValue: 'Clear All' })}</Text>
              </Touchable>
            </View>
            <ScrollView style={styles.list}>
              <FiltersList
                skillCategories={edited}
                makeSkillToggle={(skill) => () => setEdited((current) => toggle(current, skill))}
              />
            </ScrollView>
            <View style={styles.actions}>
              <Button
                testID={testIds.applyButton}
                size="small"
                title={t('apply', { defaultValue: 'Apply' })}
                onPress={apply}
                buttonStyle={styles.action}
              />
              <OutlinedButton
                testID={testIds.cancelButton}
                size="small"
                title={t('cancel', { defaultValue: 'Cancel' })}
                onPress={cancel}
                buttonStyle={styles.action}
              />
            </View>
          </View>
        </AnimatedDrawer>
      </>
    );
  },
  { testIds },
);

/**
 * `clear` is taken out of the layout with an absolute position, so the title stays centred in the
 * bar however long the button's text is. `end` follows the writing direction, unlike `right`.
 */
const useStyles = makeStyles(({ Dialog_padding, palette, spacing, typography }) => ({
  buttonRow: { flexDirection: 'row', paddingHorizontal: Dialog_padding, paddingVertical: spacing(1) },
  filled: { backgroundColor: palette.primary.main },
  filledText: { color: 'white' },
  content: { flex: 1 },
  titleBar: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: palette.divider,
  },
  title: { ...typography.h4, color: palette.black.main },
  clear: {
    position: 'absolute',
    end: 0,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: Dialog_padding,
  },
  disabled: { opacity: 0.4 },
  clearText: { ...typography.button, color: palette.primary.main },
  list: { flex: 1 },
  actions: {
    flexDirection: 'row',
    gap: Dialog_padding,
    padding: Dialog_padding,
    borderTopWidth: 1,
    borderColor: palette.divider,
  },
  action: { flex: 1 },
}));
