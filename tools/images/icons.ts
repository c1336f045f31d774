import { readFileSync } from 'node:fs';
import { drawing, without } from './art/shapes';
import { ink, paper } from './art/tones';
import { filledIcons, interfaceIcons, solidIcons } from './interfaceIcons';

const folder = 'node_modules/lucide-react-native/dist/esm/icons';

/** Lucide ships each icon as a component module, with its shapes as [tag, attributes] pairs. */
function shapesOf(icon: string) {
  const data = readFileSync(`${folder}/${icon}.mjs`, 'utf8').match(/__iconData = ({.*?\n})/s)?.[1];
  if (!data) throw new Error(`No shapes in the icon ${icon}`);
  const shapes: [string, Record<string, string>][] = new Function(`return (${data}).node`)();
  return shapes.map(([tag, { key, ...attributes }]) => {
    const all = Object.entries(attributes).map(([name, value]) => `${name}="${value}"`);
    return `<${tag} ${all.join(' ')}/>`;
  });
}

const stroked = (colour: string, ...shapes: string[]) =>
  `<g stroke="${colour}" color="${colour}" stroke-width="2">${shapes.join('')}</g>`;

const outlined = (icon: string) => drawing(24, 24, stroked(ink, ...shapesOf(icon)));

const filled = (...shapes: string[]) => `<g fill="${ink}">${stroked(ink, ...shapes)}</g>`;

function solid(icon: string) {
  const shapes = shapesOf(icon);
  const body = shapes.find((shape) => shape.startsWith('<circle') && shape.includes('r="10"')) ?? shapes[0] ?? '';
  const inside = shapes.filter((shape) => shape !== body);
  return drawing(24, 24, without(stroked(paper, ...inside), filled(body)));
}

const renderAll = (icons: Record<string, Record<string, string>>, render: (icon: string) => string) =>
  Object.entries(icons).flatMap(([place, files]) =>
    Object.entries(files).map(([file, icon]) => [`${place}/${file}`, render(icon)]),
  );

/** Lucide icons for `assets/images`, by file. */
export const icons: Record<string, string> = Object.fromEntries([
  ...renderAll(interfaceIcons, outlined),
  ...renderAll(solidIcons, solid),
  ...renderAll(filledIcons, (icon) => drawing(24, 24, filled(...shapesOf(icon)))),
]);
