import type { StackNavigationOptions } from '@react-navigation/stack';

/** React Navigation leaves room for an icon on the right. A word can be wider, and then cuts a long title short. */
export const roomForHeaderButton = {
  headerTitleContainerStyle: { flexShrink: 1 },
  headerRightContainerStyle: { flexBasis: 'auto' },
} satisfies StackNavigationOptions;
