/** All drawings are made of these: flat shapes with rounded ends. */

export type Point = readonly [x: number, y: number];

/**
 * Shapes inherit these defaults: without `fill="none"`, `line` and `ring` would be filled black,
 * and the round caps and joins come from here too.
 */
export const drawing = (width: number, height: number, ...shapes: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none" stroke-linecap="round" stroke-linejoin="round">${shapes.join('')}</svg>`;

export const area = (colour: string, path: string) => `<path fill="${colour}" d="${path}"/>`;

export const line = (colour: string, width: number, path: string) =>
  `<path stroke="${colour}" stroke-width="${width}" d="${path}"/>`;

export const disc = (colour: string, x: number, y: number, radius: number, radiusY = radius) =>
  `<ellipse fill="${colour}" cx="${x}" cy="${y}" rx="${radius}" ry="${radiusY}"/>`;

export const ring = (colour: string, width: number, x: number, y: number, radius: number) =>
  `<circle stroke="${colour}" stroke-width="${width}" cx="${x}" cy="${y}" r="${radius}"/>`;

export const box = (colour: string, x: number, y: number, width: number, height: number, corner = 0) =>
  `<rect fill="${colour}" x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}"/>`;

export const placed = (transform: string, ...shapes: string[]) => `<g transform="${transform}">${shapes.join('')}</g>`;

/**
 * Counts through all drawings, so no two masks get the same id. The numbers depend on the order in
 * which drawings are built.
 */
let masks = 0;
/** Masks `holes` out of `shapes`. The colour of the holes doesn't matter. */
export function without(holes: string, ...shapes: string[]) {
  const id = `mask${++masks}`;
  // Black hides in a mask. Only quoted hex colours are replaced, so holes must be drawn in those.
  // Holes can't contain another `without`, because its white base would turn black too.
  const black = holes.replace(/(fill|stroke|color)="#[^"]*"/g, '$1="#000"');
  // The white base keeps everything outside the holes. It reaches from -1000 to 2000 both ways, so
  // shapes must stay within that range.
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="-1000" y="-1000" width="3000" height="3000"><path fill="#fff" d="M-1000-1000h3000v3000h-3000z"/>${black}</mask><g mask="url(#${id})">${shapes.join('')}</g>`;
}

const round = (value: number) => Math.round(value * 100) / 100;

/** A closed path through `points` with rounded corners, which cycle through `radii`. */
export function polygon(points: readonly Point[], ...radii: number[]) {
  const corners = points.map((corner, index) => {
    const radius = radii[index % radii.length] ?? 0;
    const towards = (other: Point | undefined): Point => {
      if (!other) return corner;
      const [x, y] = [other[0] - corner[0], other[1] - corner[1]];
      // At most half a side, so the curves at its two ends can't overlap. From (10, 0) towards (0,
      // 14) with radius 1.5, the part is 0.087 and the curve starts at (9.13, 1.22).
      const part = Math.min(0.5, radius / Math.hypot(x, y));
      return [round(corner[0] + x * part), round(corner[1] + y * part)];
    };
    // The corner is the control point of a curve between its two sides. `at(-1)` and the modulo
    // close the ring.
    return `${towards(points.at(index - 1))}Q${corner.map(round)} ${towards(points[(index + 1) % points.length])}`;
  });
  return `M${corners.join('L')}Z`;
}

/** Points around a centre, clockwise from the top. Their distances cycle through `radii`. */
export const around = (x: number, y: number, count: number, radii: readonly number[], turn = 0): Point[] =>
  Array.from({ length: count }, (_, index) => {
    const angle = ((index + turn) / count) * 2 * Math.PI;
    const radius = radii[index % radii.length] ?? 0;
    // Y grows downwards, hence the minus: angle 0 is the top.
    return [x + radius * Math.sin(angle), y - radius * Math.cos(angle)];
  });

/**
 * Tips and notches alternate, and so do their radii: a star of radius 10 has tips rounded by 2 and
 * notches at distance 6 rounded by 0.5.
 */
export const star = (x: number, y: number, radius: number, tips = 5, inner = 0.6) =>
  polygon(around(x, y, 2 * tips, [radius, radius * inner]), radius * 0.2, radius * 0.05);
