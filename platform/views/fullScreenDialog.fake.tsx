import { View } from 'react-native';
import type { FullScreenDialogProps } from './fullScreenDialog';

/** jsdom doesn't implement `showModal`. A hidden dialog keeps its content, as in a browser. */
export const FullScreenDialog = ({ isShown, children }: FullScreenDialogProps) => (
  <View role="dialog" aria-hidden={!isShown} style={!isShown && { display: 'none' }}>
    {children}
  </View>
);
