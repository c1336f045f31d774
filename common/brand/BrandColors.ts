/** The palette for brands and the branded buttons. */
export const BrandColors = {
  black: '#000000',
  white: '#ffffff',
  text: {
    dark: '#35393D',
    dusk: '#262C32',
    midnight: '#1E1E1E',
    main: '#637585',
    disabled: '#959AB4',
    veryLight: '#FFFFFF',
  },
  palette: {
    purple: '#B75BFF',
    lapis: '#1C4B80',
    blue: '#30D4FF',
    grey: '#B2B9C0',
    charcoal: '#4E4E4E',
  },
  divider: '#D4D9DF',
  gradients: {
    dark: { start: '#1C4B80', end: '#222222', rowBackground: '#2D4B67' },
    light: { start: '#FFFFFF', end: '#FFFFFF', rowBackground: '#2D4B67' },
    colorful: { start: '#2FB6B1', end: '#27837F' },
  },
};
