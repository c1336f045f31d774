import type { CommonInitializationFragment } from '../../widget.expert.generated';
import type { Skill, SkillCategory } from './types';

/** Categories as the service sends them or as the state holds them. */
type Categories = NonNullable<CommonInitializationFragment['skills']> | SkillCategory[];

export const makeSelectable = (
  categories: Categories,
  isSelected: (skill: Omit<Skill, 'selected'>) => boolean = () => false,
): SkillCategory[] =>
  categories.map((category) => ({
    ...category,
    skills: (category.skills ?? []).map((skill) => ({ ...skill, selected: isSelected(skill) })),
  }));

const selectedSkills = (categories: SkillCategory[]) =>
  categories.flatMap(({ skills }) => skills.filter(({ selected }) => selected));

export const countSelectedSkills = (categories: SkillCategory[]) => selectedSkills(categories).length;

/** Keeps the user's selection when the service sends the categories again. */
export function keepSelection(categories: SkillCategory[], previous: SkillCategory[]) {
  const selected = new Set(selectedSkills(previous).map(({ id }) => id));
  return makeSelectable(categories, ({ id }) => selected.has(id));
}
