/*
 * Draws the search field in two forms that share their frame, icon and placeholder: a real text
 * input and a button that only looks like one. The input is controlled. Its text lives with the
 * caller, who gets each change through `onChangeText` and must pass it back as `value`, while only
 * the focus highlight is kept here.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { AppColors, fontSizes, Margin, Padding, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';

type Props = {
  value: string;
  /**
   * Also called with an empty string when the user presses the clear button.
   */
  onChangeText: (text: string) => void;
  onFocus: () => void;
  autoFocus: boolean;
};

/**
 * A function, so that the text is translated at each render and not once when the module loads.
 */
const placeholder = () => t('Search');
const icon = <Search size={18} color={AppColors.text.disabled} />;

/** Reports every change at once: `useSearchText` does the debouncing. */
export function DebouncedSearchInput({ onFocus, ...props }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <View testID="debounced-search-input" style={styles.toolbar}>
      <View style={[styles.frame, hasFocus && styles.focused]}>
        {icon}
        <TextInput
          {...props}
          onFocus={() => {
            // This handler takes the place of the caller's `onFocus`, which is why that prop is
            // separated from the spread ones. Both steps are needed: the first colours the frame,
            // the second tells the caller.
            setHasFocus(true);
            onFocus();
          }}
          onBlur={() => setHasFocus(false)}
          testID="icon-touch-input"
          aria-label={t('Set Search')}
          placeholder={placeholder()}
          placeholderTextColor={AppColors.text.disabled}
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          enterKeyHint="search"
          underlineColorAndroid="transparent"
          style={[styles.text, styles.input]}
        />
        {props.value !== '' && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={t('Clear')}
            hitSlop={13}
            onPress={() => props.onChangeText('')}
          >
            <CircleX size={18} color={AppColors.text.disabled} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * Looks like the field, and opens the search screen. A real field that navigates on focus would trap the user, because
 * the focus returns to it on the way back.
 */
export const SearchButton = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.toolbar}>
    <Touchable accessibilityRole="button" onPress={onPress} style={styles.frame}>
      {icon}
      <Text style={[styles.text, styles.placeholder]}>{placeholder()}</Text>
    </Touchable>
  </View>
);

/**
 * The 44 high frame sits centred in a 64 high toolbar, which leaves 10 above and below. The clear
 * icon reaches the same 44 as a touch target: 18 plus a `hitSlop` of 13 on both sides.
 */
const styles = StyleSheet.create({
  toolbar: {
    height: 64,
    justifyContent: 'center',
    paddingHorizontal: Padding.standard,
    backgroundColor: AppColors.backgroundLightGray,
  },
  frame: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.half,
    paddingHorizontal: Padding.medium,
    borderWidth: 1,
    borderColor: AppColors.errorGray,
    borderRadius: 10,
    backgroundColor: AppColors.white,
  },
  text: { ...textStyles.regular, ...textStyles.dark, fontSize: fontSizes.large },
  focused: { borderColor: AppColors.ovraBlue },
  // The frame shows the focus in place of the browser's outline.
  input: { flex: 1, alignSelf: 'stretch', minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  placeholder: { color: AppColors.text.disabled },
});
