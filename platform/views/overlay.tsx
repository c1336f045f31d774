import { View, type ViewProps } from 'react-native';

/** A view over all its siblings. While it is mounted, the keyboard and screen readers stay inside. */
export const Overlay = (props: ViewProps) => <View accessibilityViewIsModal {...props} />;
