/** A browser loads each when a text first needs it. app.json names the same files for phones. */
const fonts: Record<string, string> = {
  'RobotoMono-Bold': require('@/assets/fonts/RobotoMono-Bold.ttf'),
  zqicons: require('@/assets/fonts/zqicons.ttf'),
};

export function addFonts() {
  for (const [family, address] of Object.entries(fonts)) document.fonts.add(new FontFace(family, `url(${address})`));
}
