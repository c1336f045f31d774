import { useState } from 'react';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, Platform } from 'react-native';
import { getNavBarHeight } from '@/common/helpers/screen';

interface Props extends KeyboardAvoidingViewProps {
  iosBehavior?: KeyboardAvoidingViewProps['behavior'];
}

/** Moves its content above the keyboard on an iOS screen with a header. On Android, `KeyboardResize` does that. */
export function NavBarKeyboardAvoidingView({ iosBehavior = 'height', ...props }: Props) {
  const [offset] = useState(getNavBarHeight);
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? iosBehavior : undefined}
      keyboardVerticalOffset={offset}
      {...props}
    />
  );
}
