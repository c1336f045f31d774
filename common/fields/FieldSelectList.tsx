/*
 * Turns a field's options into list rows keyed by their value, and the field's value into the list
 * of selected keys, so that single and multiple choice share one component.
 */
import { SelectableList, type SelectType } from '@/common/lists';
import type { FieldOption } from './fieldTypes';

type Props = {
  options: readonly FieldOption[];
  value: string | readonly string[] | null | undefined;
  selectType?: SelectType;
  onSelect: (key: string) => void;
  onDeselect?: (key: string) => void;
};

/**
 * 'apples' becomes ['apples'], and null or undefined becomes an empty list. An array is returned
 * as it is, not copied, so callers must not change the result.
 */
export function convertValueToArrayValue(value: Props['value']): readonly string[] {
  if (value == null) return [];
  return typeof value === 'string' ? [value] : value;
}

/** The choices of a field, as radio buttons or check boxes. It doesn't scroll itself. */
export const FieldSelectList = ({ options, value, ...list }: Props) => (
  <SelectableList
    items={options.map((option) => ({ key: option.value, title: option.label }))}
    selectedItems={convertValueToArrayValue(value)}
    listProps={{ scrollEnabled: false, initialNumToRender: options.length }}
    {...list}
  />
);
