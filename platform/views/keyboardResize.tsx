import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

/**
 * Shrinks the app to the space above Android's keyboard. Expo always runs edge-to-edge, where `adjustResize` no longer
 * resizes the window. Mount it around `SafeAreaProvider`, so that the bottom inset is 0 while the keyboard is shown.
 */
export const KeyboardResize = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={{ flex: 1 }}>
    {children}
  </KeyboardAvoidingView>
);
