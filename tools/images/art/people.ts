import { disc, line, placed, without } from './shapes';
import type { Tones } from './tones';

/** Somebody in motion, as strokes: what is farther away is drawn in the lighter tone. */
type Pose = {
  head: readonly [x: number, y: number];
  body: string;
  near: string[];
  far: string[];
};

/** Poses on a grid of 64, with the feet at 62. */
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
    head: [32, 11],
    body: 'M32 23v13',
    near: ['M31 22 18 13 15 2', 'M31 37 19 42 14 53'],
    far: ['M33 22 46 13 49 2', 'M33 37 45 42 50 53'],
  },
  lifting: {
    head: [32, 19],
    body: 'M32 31v13',
    near: ['M31 30 19 25 19 10', 'M31 45 20 48 20 61'],
    far: ['M33 30 45 25 45 10', 'M33 45 44 48 44 61'],
  },
  sitting: {
    head: [32, 11],
    body: 'M32 24v18',
    near: ['M31 23 19 31 15 43', 'M32 45 13 51 40 57'],
    far: ['M33 23 45 31 49 43', 'M32 45 51 51 24 57'],
  },
  balancing: {
    head: [32, 17],
    body: 'M32 29v12',
    near: ['M31 28 22 17 31 4', 'M32 42v20'],
    far: ['M33 28 42 17 33 4', 'M33 42 46 46 35 52'],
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
  const { head, body, near, far }: Pose = poses[pose];
  const front = (margin: number) =>
    [
      disc(dark, ...head, 5.5 + margin / 2),
      line(dark, 8 + margin, body),
      ...near.map((path) => line(dark, limb + margin, path)),
    ].join('');
  return placed(transform, without(front(3), ...far.map((path) => line(base, limb, path))), front(0));
}
