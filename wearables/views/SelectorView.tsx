/*
 * Lays out the options as one radio group and gives them the same handler, disabled state and
 * styles. The ids serve as React keys, so they must be unique within data.
 */
import { StyleSheet, View } from 'react-native';
import { type SelectorEntry, SelectorRow, type SelectorRowStyles } from './SelectorRow';
import { mergeStyles, type StylesOf } from './styles';
import { Margin } from './tokens';

export type SelectorViewStyles = StylesOf<typeof SelectorViewDefaultStyles> & { selectorRow?: SelectorRowStyles };

type Props = {
  data: SelectorEntry[];
  disabled?: boolean;
  onSelected: (id: string) => void;
  styles?: SelectorViewStyles;
};

/**
 * After data and styles are taken out, `row` holds disabled and onSelected.
 */
export const SelectorView = ({ data, styles, ...row }: Props) => (
  <View role="radiogroup" style={mergeStyles(SelectorViewDefaultStyles, styles).list}>
    {data.map((entry) => (
      <SelectorRow key={entry.id} {...entry} {...row} styles={styles?.selectorRow} />
    ))}
  </View>
);

export const SelectorViewDefaultStyles = StyleSheet.create({ list: { paddingHorizontal: Margin.small } });
