import { AppColors } from '@/common/theme/AppColors';
import { area, disc, drawing, line, placed, without } from './shapes';
import { mixed, paper, pillarTones, type Tones, tones } from './tones';

const flame =
  'M24.5 9.5c1.5 6.5 11 9.5 11 19.5a11.5 11.5 0 0 1-23 0c0-4.6 2.1-8 4.7-10.6c.6 2.3 1.6 3.7 3.1 4.6c-.2-5.5 1-9.7 4.2-13.5Z';
const drop = 'M24 9c6.5 7 11 12.7 11 18.5a11 11 0 0 1-22 0c0-5.8 4.5-11.5 11-18.5Z';
const peak = 'M11.5 36 24 17 36.5 36Z';
const shield = 'M24 9.5c3.8 2.7 7.7 4 12 4.2v10c0 7.5-4.6 12.6-12 16c-7.4-3.4-12-8.5-12-16v-10c4.3-.2 8.2-1.5 12-4.2Z';

/** What goes on in the body while somebody fasts: a badge for each zone on a grid of 48. */
const zones: Record<string, { tones: Tones; shapes: (tones: Tones) => string[] }> = {
  ketosis: {
    tones: tones(AppColors.ovraOrange, AppColors.ovraOrange, AppColors.graphs.ketones.end),
    shapes: ({ base }) => [
      without(area(paper, 'M24 26.5c2.5 2.5 4.5 4.4 4.5 7a4.5 4.5 0 0 1-9 0c0-2.6 2-4.5 4.5-7Z'), area(base, flame)),
    ],
  },
  heavyKetosis: {
    tones: tones(AppColors.ketoArc[3], AppColors.ovraOrange, mixed(AppColors.ketoArc[3], paper, 0.2)),
    shapes: ({ base, dark }) => [
      without(
        placed('translate(4.8 7.2) scale(.8)', area(dark, flame), line(dark, 4, flame)),
        placed('translate(-1 16.5) scale(.6)', area(base, flame)),
        placed('translate(20.2 16.5) scale(.6)', area(base, flame)),
      ),
      placed('translate(4.8 7.2) scale(.8)', area(dark, flame)),
    ],
  },
  autophagy: {
    tones: tones(AppColors.fastingTarget.expert, AppColors.pink),
    shapes: ({ base, dark }) => [
      line(dark, 4, 'M11.5 22a13 13 0 0 1 23-5.6M35 10.5v6h-6'),
      line(dark, 4, 'M36.5 26a13 13 0 0 1-23 5.6M13 37.5v-6h6'),
      disc(base, 24, 24, 5.5),
    ],
  },
  peakGH: {
    tones: tones(AppColors.pillar.sleepHighlight, AppColors.pillar.sleep, AppColors.pillar.sleepGraph),
    shapes: ({ base, dark }) => [
      without(line(paper, 3, 'M15 27l4.5 3 4.5-3 4.5 3 4.5-3'), area(dark, peak), line(dark, 4, peak)),
      line(dark, 2.5, 'M24 17V7'),
      area(base, 'M24 6.5l8.5 3.3-8.5 3.3Z'),
      line(base, 1.5, 'M24.5 7l7.5 2.8-7.5 2.8Z'),
    ],
  },
  minimumInsulin: {
    tones: pillarTones.fasting,
    shapes: ({ base }) => [without(line(paper, 3.6, 'M24 20.5v11m-4.8-4.5 4.8 4.8 4.8-4.8'), area(base, drop))],
  },
  immuneRegeneration: {
    tones: pillarTones.nutrition,
    shapes: ({ dark }) => [
      without(line(paper, 4.2, 'M24 18.5v11M18.5 24h11'), area(dark, shield), line(dark, 2, shield)),
    ],
  },
};

export const fastingZones = Object.fromEntries(
  Object.entries(zones).map(([name, zone]) => [
    `fasting/zones/${name}`,
    drawing(48, 48, disc(zone.tones.pale, 24, 24, 24), ...zone.shapes(zone.tones)),
  ]),
);
