/** The browser loads each font on first use. app.json lists the same files for native. */
const fonts: Record<string, string> = {
  'RobotoMono-Bold': require('@/assets/fonts/RobotoMono-Bold.ttf'),
};

export function addFonts() {
  for (const [family, url] of Object.entries(fonts)) document.fonts.add(new FontFace(family, `url(${url})`));
}
