/*
 * Draws a heading and a scrolling row of buttons, one for each category, with the selected one
 * filled in. It keeps no selection itself: a press reports the code, and the parent passes back
 * the new selectedCode. Codes are matched with isCodeEqual and not by object identity.
 */
import { View } from 'react-native';
import { tID } from '@/common/brand';
import { Touchable } from '@/common/buttons';
import { HorizontalScroller } from '@/common/lists';
import { isCodeEqual } from '../model/fhirResources';
import type { OntologyNode } from '../model/ontology';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';

type Props = {
  categoryHeader: string;
  /**
   * System and code together form the React key, so a pair must not occur twice.
   */
  codes: OntologyNode[];
  color: string;
  selectedCode?: OntologyNode;
  /**
   * Is also called for the category that is already selected, which lets the caller treat that
   * press as clearing.
   */
  onCodePressed: (code: OntologyNode) => void;
};

export function CodingCategoryPicker({ categoryHeader, codes, color, selectedCode, onCodePressed }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  return (
    <View>
      <Text variant="bold" style={styles.categoryHeader} role="heading">
        {categoryHeader}
      </Text>
      <HorizontalScroller contentContainerStyle={styles.categories}>
        {codes.map((code) => {
          // Controls the accessibility state, the test ID, the fill and the text colour together.
          // The text turns white because the fill takes the colour that otherwise only the border
          // has.
          const selected = isCodeEqual(code, selectedCode);
          return (
            <Touchable
              key={`${code.system} ${code.code}`}
              accessibilityRole="button"
              accessibilityState={{ selected }}
              testID={selected ? tID(`selected-category-${code.id}`) : undefined}
              style={[styles.category, { borderColor: color }, selected && { backgroundColor: color }]}
              onPress={() => onCodePressed(code)}
            >
              <Text variant="semibold" style={[styles.categoryText, selected && styles.categoryTextSelected]}>
                {code.display}
              </Text>
            </Touchable>
          );
        })}
      </HorizontalScroller>
    </View>
  );
}

const defaultStyles = {
  categoryHeader: { paddingHorizontal: 16, fontSize: 17, color: colors.text },
  categories: { gap: 8, padding: 16 },
  category: { minHeight: 44, paddingHorizontal: 18, borderWidth: 1.5, borderRadius: 22, justifyContent: 'center' },
  categoryText: { fontSize: 15, color: colors.text },
  categoryTextSelected: { color: colors.white },
} as const;
