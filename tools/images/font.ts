import { writeFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import SvgPath from 'svgpath';
import { glyphs } from './glyphs';

const family = 'zqicons';
const em = 1024;

/** The names, code points and outlines that the app reads, in IcoMoon's selection format. */
const selection = {
  IcoMoonType: 'selection',
  icons: glyphs.map(([name, code, path]) => ({ icon: { paths: [path], grid: 0 }, properties: { name, code } })),
  height: em,
  preferences: { fontPref: { metadata: { fontFamily: family }, metrics: { emSize: em, baseline: 0 } } },
};

/** In a font the y axis points up from the baseline, but in SVG it points down. */
const upwards = (path: string) => new SvgPath(path).scale(1, -1).translate(0, em).round(1).toString();

export function buildIconFont() {
  writeFileSync('common/icons/selection.json', `${JSON.stringify(selection, null, 2)}\n`);
  const drawn = glyphs.map(
    ([name, code, path]) => `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" d="${upwards(path)}"/>`,
  );
  const source = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${family}" horiz-adv-x="${em}"><font-face font-family="${family}" units-per-em="${em}" ascent="${em}" descent="0"/>${drawn.join('')}</font></defs></svg>`;
  const { buffer } = svg2ttf(source, { ts: 0, description: 'Icons of the app', url: '', version: '1.0' });
  writeFileSync('assets/fonts/zqicons.ttf', buffer);
}
