/*
 * Draws the search box with its icon, placeholder and focus border. The text belongs to the
 * caller, which passes the value and receives each change, and only the focus is kept here.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { colors, fontSize, spacing } from '@/common/theme/socialTokens';
import { t } from '../texts';

export function SearchField(props: { value: string; onChangeText: (text: string) => void }) {
  const [hasFocus, setHasFocus] = useState(false);
  // Also the accessibility label, because a placeholder disappears once there is text.
  const label = t('emoji.input.search', { defaultValue: 'Search Emoji...' });
  return (
    <View style={[styles.search, hasFocus && styles.focused]}>
      <Search size={16} color={colors.text3} />
      <TextInput
        {...props}
        accessibilityLabel={label}
        placeholder={label}
        placeholderTextColor={colors.text3}
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={styles.input}
      />
    </View>
  );
}

/**
 * The border exists in both states and blends into the background when unfocused, so focus doesn't
 * change the size. The radius of 18 is half the height of 36, which is the input's 34 plus a
 * border of 1 on either side, and makes the ends fully round.
 */
const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing._2,
    margin: spacing._2,
    paddingHorizontal: spacing._3,
    borderWidth: 1,
    borderColor: colors.highlight,
    borderRadius: 18,
    backgroundColor: colors.highlight,
  },
  focused: { borderColor: colors.primary },
  input: {
    flex: 1,
    height: 34,
    padding: 0,
    fontSize: fontSize.lg,
    color: colors.text1,
    // The border shows the focus. Browsers ignore `outlineWidth` while `outlineStyle` is "auto".
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
