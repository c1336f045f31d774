declare module 'react-native-web/dist/exports/StyleSheet/dom' {
  /** The page's style sheet. Rules in a higher group override those in a lower one. */
  export function createSheet(): { insert(rule: string, group: number): void };
}

declare module 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext' {
  export const VirtualizedListContextResetter: import('react').ComponentType<import('react').PropsWithChildren>;
}
