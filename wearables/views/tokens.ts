/**
 * Holds the spacings, colours and text styles that the style sheets of these views share.
 */
export const Margin = { small: 8, standard: 16 };

export const Padding = { small: 4, medium: 12, large: 18 };

export const Colors = {
  text: { light: '#92a1a6', dark: '#35393d', onColor: '#fff' },
  link: '#28d0fd',
  rowBackground: '#fff',
  activeRowBackground: '#fff',
  containerBackground: '#efeff4',
  chevron: '#02bff1',
  info: '#27ae60',
  issue: '#e95646',
  connectButtonBorder: '#02bff1',
  disconnectBackground: '#e01f28',
  backfillBackground: 'rgb(54, 141, 24)',
  backfillInactiveBackground: 'rgba(54, 141, 24, 0.2)',
};

/**
 * `as const` keeps `'bold'` a literal type, since a plain `string` isn't accepted as a
 * `fontWeight`.
 */
export const Typography = {
  body: { color: Colors.text.dark, fontSize: 15, lineHeight: 21 },
  title: { color: Colors.text.dark, fontSize: 17, fontWeight: 'bold' },
} as const;

export const CORNER_RADIUS = 10;
export const TOUCH_TARGET = 44;
