import { type PillarShape, pillarShapes } from '@/common/images/pillarShapes';
import { AppColors } from '@/common/theme/AppColors';
import { area, disc, drawing, line, placed, star, without } from './shapes';
import { paper, pillarTones, type Tones } from './tones';

const gap = 1.2;

/** Scaled to twice the viewBox, because pillar icons are also shown large. */
const icon = (...shapes: string[]) => drawing(48, 48, placed('scale(2)', ...shapes));

/**
 * A pillar's solid icon in a 24 × 24 viewBox. The dark parts are in front, with a gap that keeps them visible when the
 * whole icon is tinted.
 */
function solid(shapes: readonly PillarShape[], { dark, base }: Pick<Tones, 'dark' | 'base'>) {
  const drawn = (pieces: readonly PillarShape[], colour: string, margin = 0) =>
    pieces
      .flatMap(({ area: path, line: stroke }) => [
        path && area(colour, path) + line(colour, 0.8 + margin, path),
        stroke && line(colour, 2.8 + margin, stroke),
      ])
      .filter(Boolean)
      .join('');
  const front = shapes.filter((shape) => shape.dark);
  const cuts = shapes.flatMap(({ cut }) => (cut ? line(paper, 2.2, cut) : [])).join('');
  return (
    without(
      drawn(front, dark, 2 * gap) + cuts,
      drawn(
        shapes.filter((shape) => !shape.dark),
        base,
      ),
    ) + drawn(front, dark)
  );
}

type Pillar = keyof typeof pillarShapes;
export const pillarNames: Pillar[] = ['activity', 'fasting', 'mindfulness', 'nutrition', 'sleep'];

export const whitePillar = (pillar: Pillar) => solid(pillarShapes[pillar], { dark: paper, base: paper });

export const pillars = Object.fromEntries(
  pillarNames.flatMap((pillar) => {
    const { dark, base } = pillarTones[pillar];
    return [
      [`pillars/${pillar}`, icon(solid(pillarShapes[pillar], { dark, base }))],
      [
        `pillarsFilled/${pillar}`,
        icon(disc(base, 12, 12, 12), placed('translate(4.8 4.8) scale(.6)', whitePillar(pillar))),
      ],
      [
        `pillarsStar/${pillar}`,
        icon(area(base, star(12, 12.8, 12.4)), placed('translate(6 6.9) scale(.5)', whitePillar(pillar))),
      ],
    ];
  }),
);

/** For use next to dark text. */
export const darkPillar = {
  'pillarsDark/fasting': icon(
    solid(pillarShapes.fasting, { dark: AppColors.pillar.dark, base: AppColors.pillar.dark }),
  ),
};
