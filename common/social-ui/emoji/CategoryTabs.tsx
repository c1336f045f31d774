/*
 * Draws the row of category tabs for the emoji keyboard and holds the icon and title of each
 * category. The component keeps no state: the caller decides which categories are shown and which
 * is current, and learns of presses through `onPress`. The keyboard uses the same titles as
 * headings above the emoji.
 */
import Apple from 'lucide-react-native/icons/apple';
import Car from 'lucide-react-native/icons/car';
import Clock from 'lucide-react-native/icons/clock';
import Flag from 'lucide-react-native/icons/flag';
import Hash from 'lucide-react-native/icons/hash';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import PawPrint from 'lucide-react-native/icons/paw-print';
import Smile from 'lucide-react-native/icons/smile';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Volleyball from 'lucide-react-native/icons/volleyball';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/platform/views/touchable';
import { t } from '../texts';
import type { KeyboardCategory } from './keyboardLines';

/**
 * The `Record` type makes the compiler demand an entry for each `KeyboardCategory`, so a new
 * category can't lack an icon or a title. Titles are functions, so the translation is looked up
 * when a tab or heading renders; a plain string would be fixed when the module loads.
 */
export const categories: Record<KeyboardCategory, { Icon: typeof Clock; title: () => string }> = {
  frequent: { Icon: Clock, title: () => t('emoji.frequenlyUsed', { defaultValue: 'Frequently Used' }) },
  smileys: { Icon: Smile, title: () => t('emoji.smileys', { defaultValue: 'Smileys & People' }) },
  animals: { Icon: PawPrint, title: () => t('emoji.animals', { defaultValue: 'Animals & Nature' }) },
  food: { Icon: Apple, title: () => t('emoji.food', { defaultValue: 'Food & Drink' }) },
  activities: { Icon: Volleyball, title: () => t('emoji.activities', { defaultValue: 'Activities' }) },
  travel: { Icon: Car, title: () => t('emoji.travel', { defaultValue: 'Travel & Places' }) },
  objects: { Icon: Lightbulb, title: () => t('emoji.objects', { defaultValue: 'Objects' }) },
  symbols: { Icon: Hash, title: () => t('emoji.symbols', { defaultValue: 'Symbols' }) },
  flags: { Icon: Flag, title: () => t('emoji.flags', { defaultValue: 'Flags' }) },
  animated: { Icon: Sparkles, title: () => t('emoji.animated', { defaultValue: 'Animated' }) },
};

type Props = {
  /**
   * Gives the order of the tabs as well. A category that is left out gets no tab.
   */
  shown: readonly KeyboardCategory[];
  /**
   * Undefined highlights no tab, which the keyboard uses during a search.
   */
  current?: KeyboardCategory;
  onPress: (category: KeyboardCategory) => void;
  iconSize: number;
  highlightColor: string;
  unhighlightedColor: string;
  backgroundColor: string;
};

/**
 * Here `colors` is the rest of the props, holding just the two highlight colours, and not the
 * theme's tokens.
 */
export const CategoryTabs = ({ shown, current, onPress, iconSize, backgroundColor, ...colors }: Props) => (
  <View role="tablist" style={[styles.tabs, { backgroundColor }]}>
    {shown.map((category) => {
      const { Icon, title } = categories[category];
      // Colours the icon in both states, but the bottom border only on the current tab. The others
      // keep a transparent border of the same width, so the icons don't shift when the selection
      // moves.
      const color = category === current ? colors.highlightColor : colors.unhighlightedColor;
      return (
        <Touchable
          key={category}
          accessibilityRole="tab"
          accessibilityLabel={title()}
          accessibilityState={{ selected: category === current }}
          onPress={() => onPress(category)}
          style={[styles.tab, { borderBottomColor: category === current ? color : 'transparent' }]}
        >
          <Icon size={iconSize} color={color} />
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 2 },
});
