/*
 * Lists the skills by category as rows that act as checkboxes. It keeps no state: the ticks come
 * from `selected` on the skills, and a press runs the function that `makeSkillToggle` returned for
 * that skill. The tick changes once the parent passes updated categories.
 */
import { Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { CheckboxMark } from '@/common/inputs';
import { ListItem } from '../../widget/display';
import type { Skill, SkillCategory } from '../../widget/state';
import { makeStyles, useTheme } from '../../widget/theme';

const testIds = {
  categorySection: 'skill-filters-list-category-section',
  skillItem: 'skill-filters-list-skill-item',
};

/**
 * The outer function is called during rendering and the one it returns on a press. A state change
 * therefore belongs in the inner function.
 */
type MakeSkillToggle = (skill: Skill) => () => void;
type Props = { skillCategories: SkillCategory[]; makeSkillToggle: MakeSkillToggle };

/**
 * Returns an array without a container, so the caller supplies the scrolling, and the category ids
 * must be unique to serve as keys.
 */
export const FiltersList = Object.assign(
  ({ skillCategories, makeSkillToggle }: Props) =>
    skillCategories.map((category) => (
      <SkillCategoryListItem key={category.id} skillCategory={category} makeSkillToggle={makeSkillToggle} />
    )),
  { testIds },
);

type CategoryProps = { skillCategory: SkillCategory; makeSkillToggle: MakeSkillToggle };

/**
 * The group role lets a screen reader announce the category along with its skills. A null label
 * leaves the group without a name.
 */
function SkillCategoryListItem({ skillCategory: { label, skills }, makeSkillToggle }: CategoryProps) {
  const styles = useStyles();
  return (
    <ListItem
      testID={testIds.categorySection}
      dividerBottom
      style={styles.category}
      content={
        <View role="group" accessibilityLabel={label ?? undefined} style={styles.group}>
          <Text style={styles.categoryLabel}>{label}</Text>
          {skills.map((skill) => (
            <SkillListItem key={skill.id} skill={skill} toggle={makeSkillToggle(skill)} />
          ))}
        </View>
      }
    />
  );
}

/**
 * The whole row is the checkbox: it carries the role, the checked state and the press handler,
 * while the mark gets no handler and merely displays the value.
 */
function SkillListItem({ skill: { label, selected }, toggle }: { skill: Skill; toggle: () => void }) {
  const styles = useStyles();
  return (
    <Touchable testID={testIds.skillItem} role="checkbox" aria-checked={selected} onPress={toggle}>
      <ListItem
        dividerTop
        style={styles.skill}
        content={<Text style={styles.skillLabel}>{label}</Text>}
        rightIcon={<CheckboxMark value={selected} color={useTheme().palette.primary.main} />}
      />
    </Touchable>
  );
}

/**
 * `category` sets the horizontal padding of its row to 0, so the label has to add `Dialog_padding`
 * itself.
 */
const useStyles = makeStyles(({ Dialog_padding, palette, typography }) => ({
  category: { paddingHorizontal: 0, paddingBottom: 0 },
  group: { flex: 1 },
  categoryLabel: {
    ...typography.body2,
    ...typography.fontWeightBold,
    color: palette.black.main,
    paddingHorizontal: Dialog_padding,
    paddingBottom: 12,
  },
  skill: { minHeight: 52, justifyContent: 'space-between' },
  skillLabel: { ...typography.body2, flexShrink: 1, color: palette.black.main },
}));
