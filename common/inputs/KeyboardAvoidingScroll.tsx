/*
 * Puts a scroll view inside `NavBarKeyboardAvoidingView`. `style` and the other view props go to
 * the outer view, while `scrollRef` and `contentContainerStyle` go to the scroll view.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { NavBarKeyboardAvoidingView } from './NavBarKeyboardAvoidingView';

type Props = ViewProps & {
  scrollRef?: Ref<ScrollView>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Fills the screen and keeps the focused input clear of the keyboard. */
export function KeyboardAvoidingScroll({ scrollRef, contentContainerStyle, children, style, ...props }: Props) {
  // With "handled", a button in the content reacts to the first tap while the keyboard is open,
  // instead of that tap only closing the keyboard.
  return (
    <NavBarKeyboardAvoidingView iosBehavior="padding" {...props} style={[styles.fill, style]}>
      <ScrollView
        ref={scrollRef}
        style={styles.fill}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
      >
        {children}
      </ScrollView>
    </NavBarKeyboardAvoidingView>
  );
}

/**
 * `flexGrow` stretches short content to the full height but, unlike `flex: 1`, lets long content
 * grow beyond it and scroll.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
