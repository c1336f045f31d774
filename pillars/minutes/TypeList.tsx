/*
 * Lists the types of entry by title, as rows that can be selected and deselected. The selection
 * belongs to the caller; without a `selectedCode` no row is selected.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { DividedList } from '@/common/lists';
import { CatalogueRow } from '../sections/CatalogueRow';
import type { EntryType } from './useTypes';

type Props = {
  types: EntryType[];
  selectedCode?: string;
  onSelect: (type: EntryType) => void;
  onDeselect: () => void;
  testID: string;
};

export function TypeList({ types, selectedCode, onSelect, onDeselect, testID }: Props) {
  // Sorts a copy, because `sort` would reorder the caller's array. `localeCompare` puts accented
  // letters beside their plain forms.
  const sorted = [...types].sort((a, b) => a.display.localeCompare(b.display));
  return (
    <ScrollView testID={testID} style={styles.list}>
      <DividedList>
        {sorted.map((type) => (
          <CatalogueRow
            key={type.code}
            testID={`tableCell${type.code}`}
            display={type.display}
            educationContent={type.educationContent}
            isSelected={type.code === selectedCode}
            onSelect={() => onSelect(type)}
            onDeselect={onDeselect}
          />
        ))}
      </DividedList>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
