/*
 * Draws simple interface icons as SVG strings, nearly all in the single colour `ink`. Most share a
 * 24 × 24 canvas through `sign`, and strokes, rings and filled paths are combined on it.
 */
import { logoPaths } from '@/common/icons/logoPaths';
import { AppColors } from '@/common/theme/AppColors';
import { area, disc, drawing, line, type Point, polygon, ring } from './shapes';
import { ink } from './tones';

const sign = (...shapes: string[]) => drawing(24, 24, ...shapes);
/**
 * The points are joined in the order given and the last is joined to the first, with each corner
 * rounded by 2.
 */
const caret = (...points: Point[]) => sign(area(ink, polygon(points, 2)));

/** UI icons that Lucide lacks. All are tinted, except for a third party's logo. */
export const signs = {
  'buttons/check': sign(line(ink, 3.5, 'm4 12.5 5.5 5.5L20 6.5')),
  'buttons/plus_no_circle': sign(line(ink, 3.5, 'M12 4v16M4 12h16')),
  'buttons/zq/radio_selected': sign(ring(ink, 2, 12, 12, 10), disc(ink, 12, 12, 5.5)),
  'buttons/zq/appleIcon': sign(area(ink, logoPaths.apple)),
  'onboarding/facebookButton': sign(area(AppColors.facebookBlue, logoPaths.facebook)),
  'other/chevron/left': caret([16, 4], [16, 20], [6, 12]),
  'other/chevron/right': caret([8, 4], [18, 12], [8, 20]),
  'other/chevron/down': caret([4, 8], [20, 8], [12, 18]),
  'other/disclosureIndicator': sign(line(ink, 2, 'm10 8 4 4-4 4')),
  'drawer/handle': drawing(40, 12, line(ink, 5, 'M4 6h32')),
};
