import { ScrollView, StyleSheet } from 'react-native';
import { DividedList } from '@/common/lists';
import { t } from '@/core/i18n';
import { addUTMParams, openURL } from '@/core/links';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import { ListItemInfo } from '../sections/ListItemInfo';
import type { EntryType } from './useTypes';

type Props = {
  types: EntryType[];
  selectedCode?: string;
  onSelect: (type: EntryType) => void;
  onDeselect: () => void;
  testID: string;
};

/** The selected type shows what there is to learn about it. */
export function TypeList({ types, selectedCode, onSelect, onDeselect, testID }: Props) {
  const learnMore = t('learn-more-button', { defaultValue: 'Learn More' });
  const sorted = types.toSorted((a, b) => a.display.localeCompare(b.display));
  return (
    <ScrollView testID={testID} style={styles.list}>
      <DividedList>
        {sorted.map((type) => {
          const title = getInternationalizedTitleByType(type.display);
          const isSelected = type.code === selectedCode;
          const { description, url } = type.educationContent ?? {};
          return (
            <ListItemInfo
              key={type.code}
              testID={`tableCell${type.code}`}
              title={title}
              accessibilityLabel={t('f128b6407ffbcc6428dfbe11d2f9e14c', {
                defaultValue: '{{title}} activity {{selected}}',
                title,
                selected: isSelected ? 'selected' : 'unselected',
              })}
              isSelected={isSelected}
              isExpanded={isSelected && Boolean(description && url)}
              infoText={description ?? undefined}
              infoCallToAction={url ? learnMore : undefined}
              onInfoPress={() => url && openURL(addUTMParams(url, learnMore))}
              onSelect={() => onSelect(type)}
              onDeselect={onDeselect}
            />
          );
        })}
      </DividedList>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
