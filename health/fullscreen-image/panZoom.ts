/** `x` and `y` are the content's offset from the centre. */
export type Zoom = { scale: number; x: number; y: number };
export type Finger = { pageX: number; pageY: number };
export type Size = { width: number; height: number };

export const unzoomed: Zoom = { scale: 1, x: 0, y: 0 };
const maximumScale = 10;

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

function gripOf([first, second = first]: readonly Finger[]) {
  if (!first || !second) return undefined;
  return {
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    span: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
  };
}

/** The zoom after the fingers have moved. The content, a square of the area's width, can't be dragged out of view. */
export function followFingers(zoom: Zoom, before: readonly Finger[], after: readonly Finger[], area: Size): Zoom {
  const from = gripOf(before);
  const to = gripOf(after);
  // Adding or lifting a finger moves the grip's centre without being a drag.
  if (!from || !to || before.length !== after.length) return zoom;
  const scale = clamp(from.span > 0 ? (zoom.scale * to.span) / from.span : zoom.scale, 1, maximumScale);
  const offset = (axis: 'x' | 'y', length: number) => {
    const overhang = Math.max(0, (area.width * scale - length) / 2);
    return clamp((zoom[axis] * scale) / zoom.scale + to[axis] - from[axis], -overhang, overhang);
  };
  return { scale, x: offset('x', area.width), y: offset('y', area.height) };
}
