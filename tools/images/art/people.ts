/*
 * Draws people as thick strokes with a disc for the head, in two layers. The near layer is dark
 * and lies in front; the far limbs are lighter and lie behind, with a gap cut around whatever
 * crosses them. `person` looks up a pose and builds the near layer twice, once widened as a mask
 * and once at its real size.
 */
import { disc, line, placed, without } from './shapes';
import type { Tones } from './tones';

/** A moving figure made of strokes. The far limbs are drawn in the lighter tone. */
type Pose = {
  head: readonly [x: number, y: number];
  body: string;
  near: string[];
  far: string[];
};

/** Poses in a 64 × 64 viewBox, with the feet at y = 62. */
const poses = {
  running: {
    head: [40, 8],
    body: 'M34 20 27 36',
    near: ['M35 20 43 28 53 25', 'M27 36 38 43 35 58'],
    far: ['M32 19 21 18 14 28', 'M27 37 22 49 8 49'],
  },
  folding: {
    head: [40, 23],
    body: 'M16 50C17 40 22 33 31 31',
    near: ['M16 52h40v-7', 'M31 31 40 41 52 43'],
    far: [],
  },
  jumping: {
    head: [32, 10],
    body: 'M32 24v12',
    near: ['M12 4 20 18 32 23 44 18 52 4', 'M16 54 21 43 32 37 43 43 48 54'],
    far: [],
  },
  lifting: {
    head: [32, 19],
    body: 'M32 33v11',
    near: ['M17 10 18 26 32 32 46 26 47 10', 'M20 61 20 49 32 45 44 49 44 61'],
    far: [],
  },
  sitting: {
    head: [32, 13],
    body: 'M32 29v18',
    near: ['M9 45 19 40 22 31q1-4 5-4h10q4 0 5 4l3 9 10 5', 'M32 48 13 52 38 57M32 48 51 52 26 57'],
    far: [],
  },
  balancing: {
    head: [32, 9],
    body: 'M32 23v16',
    near: ['M10 12C15 20 23 22 32 22s17-2 22-10', 'M30.5 40v22', 'M33 40 47 46 33 52'],
    far: [],
  },
  kneeling: {
    head: [34, 13],
    body: 'M30 25C27 31 25 37 25 43',
    near: ['M30 26 37 35 46 26', 'M25 46 42 51 M42 54H18'],
    far: [],
  },
} satisfies Record<string, Pose>;

const limb = 5;

export function person(pose: keyof typeof poses, { dark, base }: Tones, transform = '') {
  // The annotation turns the union of poses into one type, so `far` is a plain list of strings
  // even for poses that leave it empty.
  const { head, body, near, far }: Pose = poses[pose];
  const front = (margin: number) =>
    [
      disc(dark, ...head, 5.5 + margin / 2),
      line(dark, 8 + margin, body),
      ...near.map((path) => line(dark, limb + margin, path)),
    ].join('');
  // A margin of 3 leaves 1.5 units free on each side: limbs go from 5 to 8 wide, and the head's
  // radius from 5.5 to 7.
  return placed(transform, without(front(3), ...far.map((path) => line(base, limb, path))), front(0));
}
