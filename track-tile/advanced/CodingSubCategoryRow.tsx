/*
 * Draws one kind as a radio row and, while it is selected, a panel with its description and a link
 * to read more. Selection belongs to the parent, which gets each press through onPress. The panel
 * is a sibling of the pressable row and not its child, so pressing the link doesn't also toggle
 * the selection.
 */
import { View } from 'react-native';
import { tID } from '@/common/brand';
import { Touchable } from '@/common/buttons';
import { Chevron } from '@/common/icons';
import { openURLExternal } from '@/core/links';
import type { OntologyNode } from '../model/ontology';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';

type Props = {
  code: OntologyNode;
  color: string;
  selected: boolean;
  /**
   * Also runs when the row is already selected. The editor uses that press to take the subcategory
   * back.
   */
  onPress: () => void;
};

/** A selectable kind. The selected one also shows its description. */
export function CodingSubCategoryRow({ code, color, selected, onPress }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  // An unselected row or a kind without education content ends up with the empty object, since
  // undefined can't be destructured. Both names are then undefined and the panel is left out. With
  // only one of them present, the panel shows just that part.
  const { description, url } = (selected && code.educationContent) || {};
  return (
    <View style={styles.subCategory} testID={selected ? tID('selected-sub-category') : undefined}>
      <Touchable
        accessibilityRole="radio"
        accessibilityState={{ checked: selected }}
        style={styles.subCategoryRow}
        onPress={onPress}
      >
        <Text variant={selected ? 'semibold' : 'regular'} style={[styles.subCategoryName, selected && { color }]}>
          {code.display}
        </Text>
        <View style={[styles.subCategoryMark, selected && { borderColor: color }]}>
          {selected && <View style={[styles.subCategoryMarkFilling, { backgroundColor: color }]} />}
        </View>
      </Touchable>
      {Boolean(description || url) && (
        <View style={styles.subCategoryEducation}>
          {description ? <Text style={styles.subCategoryDescription}>{description}</Text> : null}
          {url ? (
            <Touchable accessibilityRole="link" style={styles.subCategoryLink} onPress={() => openURLExternal(url)}>
              <Text variant="semibold" style={{ color }}>
                {t('learn-more', { defaultValue: 'Learn More' })}
              </Text>
              <Chevron color={color} size={16} />
            </Touchable>
          ) : null}
        </View>
      )}
    </View>
  );
}

/**
 * The mark is 24 wide with a border of 2, which leaves 20 inside, so the filling of 12 has a gap
 * of 4 on each side. The panel's bottom padding is only 4 because the description adds a margin of
 * 12, which together match the 16 of the other sides.
 */
const defaultStyles = {
  subCategory: { marginHorizontal: 16, borderBottomWidth: 1, borderColor: colors.line },
  subCategoryRow: { minHeight: 56, flexDirection: 'row', alignItems: 'center' },
  subCategoryName: { flex: 1, fontSize: 16, color: colors.text },
  subCategoryMark: {
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: colors.mark,
    alignItems: 'center',
    justifyContent: 'center',
  },
  subCategoryMarkFilling: { width: 12, height: 12, borderRadius: 6 },
  subCategoryEducation: {
    marginBottom: 16,
    padding: 16,
    paddingBottom: 4,
    borderRadius: 10,
    backgroundColor: colors.panel,
  },
  subCategoryDescription: { marginBottom: 12, fontSize: 15, lineHeight: 22, color: colors.subText },
  subCategoryLink: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
} as const;
