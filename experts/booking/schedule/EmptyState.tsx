/*
 * Centers a large icon, a text and an optional button in a scroll view. It decides nothing itself:
 * the caller supplies the words, the icon and what the button does, and without an `action` there
 * is no button.
 */
import type { ComponentType } from 'react';
import { ScrollView, type ScrollViewProps, Text, View } from 'react-native';
import type { IconProps } from '../../widget/display';
import { Button, makeStyles } from '../../widget/theme';

const testIds = { root: 'empty-state', action: 'empty-state-action', text: 'empty-state-text' };

interface Props extends Omit<ScrollViewProps, 'children' | 'contentContainerStyle'> {
  text: string;
  /** What the user can do about it. */
  action?: { text: string; onPress: () => void };
  /**
   * A component and not an element, so that the size can be set here.
   */
  icon: ComponentType<IconProps>;
  iconColor?: string;
}

/** Fills the place of a list that has nothing to show. */
export const EmptyState = Object.assign(
  ({ text, action, icon: Icon, iconColor, ...props }: Props) => {
    const styles = useStyles();
    // The spread comes after the default testID, so a caller can replace that id, but before
    // contentContainerStyle, which stays fixed.
    return (
      <ScrollView testID={testIds.root} {...props} contentContainerStyle={styles.content}>
        <View style={styles.icon}>
          <Icon size={100} color={iconColor} />
        </View>
        <Text testID={testIds.text} style={styles.text}>
          {text}
        </Text>
        {action && <Button fullWidth testID={testIds.action} title={action.text} onPress={action.onPress} />}
      </ScrollView>
    );
  },
  { testIds },
);

/**
 * flexGrow lets short content fill the height, which centering needs, while content taller than
 * the screen can still scroll.
 */
const useStyles = makeStyles(({ Dialog_padding, palette, spacing, typography }) => ({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(3), padding: Dialog_padding },
  icon: { minHeight: 100 },
  text: { ...typography.subtitle, color: palette.black.main, textAlign: 'center' },
}));
