declare module 'react-native-web/dist/exports/StyleSheet/dom' {
  /** The style sheet of the page. Rules of a higher group come later. */
  export function createSheet(): { insert(rule: string, group: number): void };
}
