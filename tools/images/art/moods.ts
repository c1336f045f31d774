/*
 * Builds the mood faces as 48 × 48 SVG strings, keyed `moods/<name>`. Features are masked out of a
 * coloured shape, so eyes and mouths are holes that show what lies behind the picture, not white
 * paint. Shapes that follow in a mood's list are painted on top in that order, and the last step
 * wraps each list in one `drawing`.
 */
import { AppColors } from '@/common/theme/AppColors';
import { area, disc, drawing, line, placed, star, without } from './shapes';
import { mixed, paper } from './tones';

const { mood, subtitleGray } = AppColors;

/**
 * Both pairs of features are centred on x = 24, the middle of the face: the eyes sit 6.5 to each
 * side, and the smile runs from 15.5 to 32.5.
 */
const eyes = disc(paper, 17.5, 20.5, 2.6) + disc(paper, 30.5, 20.5, 2.6);
const smile = line(paper, 3.2, 'M15.5 28c1.8 3.6 4.8 5.4 8.5 5.4s6.7-1.8 8.5-5.4');
/**
 * The same path is filled and then stroked. The 2-wide stroke grows the mouth by 1 unit on each
 * side and rounds its corners, so both paths must change together.
 */
const laugh =
  area(paper, 'M14.5 26.5h19c0 6-4 10-9.5 10s-9.5-4-9.5-10Z') +
  line(paper, 2, 'M14.5 26.5h19c0 6-4 10-9.5 10s-9.5-4-9.5-10Z');

/**
 * The features only shape the mask, so their colour never shows, and any part of them outside the
 * disc of radius 20 has no effect.
 */
const face = (colour: string, ...features: string[]) => without(features.join(''), disc(colour, 24, 24, 20));

/** Faces in a 48 × 48 viewBox, each in the colour of its mood. */
const moods = {
  awesome: [
    face(
      mood.green,
      area(
        paper,
        'M9.5 16.5h29v3.5c0 4-2.5 6.5-6.2 6.5c-3.6 0-5.9-2.3-6.5-5.8h-3.6c-.6 3.5-2.9 5.8-6.5 5.8c-3.7 0-6.2-2.5-6.2-6.5Z',
      ),
      line(paper, 3.2, 'M17 31.5c1.7 2.4 4 3.6 7 3.6s5.3-1.2 7-3.6'),
    ),
  ],
  euphoric: [
    face(mood.blue, area(paper, star(16.5, 18.8, 5.8)), area(paper, star(31.5, 18.8, 5.8)), laugh),
    ...[
      [4.5, 6],
      [43.5, 6],
    ].map(([x = 0, y = 0]) => area(mixed(mood.blue, paper, 0.6), star(x, y, 4.5, 4, 0.4))),
  ],
  good: [face(mood.orange, eyes, smile)],
  starving: [
    placed('translate(8.4 8.4) scale(.65)', face(mood.red, eyes, disc(paper, 24, 31, 4.5, 5))),
    line(mood.red, 2, 'M1.2 9v6c0 2.8 1.4 4.5 3.8 4.5s3.8-1.7 3.8-4.5V9M5 9v10'),
    line(mood.red, 3.2, 'M5 21v18.5M43.5 28v11.5'),
    area(mood.red, 'M45.1 9.5V29H42c-1.3 0-2-.7-2-2v-5c0-6 1.3-10.5 3.6-13.1c.6-.7 1.5-.3 1.5.6Z'),
  ],
  struggling: [
    without(
      area('#000000', 'M38.5 5c3.8 4.4 6 7.6 6 10.5a6 6 0 0 1-12 0c0-2.9 2.2-6.1 6-10.5Z') +
        line('#000000', 5, 'M38.5 5c3.8 4.4 6 7.6 6 10.5a6 6 0 0 1-12 0c0-2.9 2.2-6.1 6-10.5Z'),
      face(
        mood.purple,
        line(paper, 3, 'M13.5 20.5 19 17.5'),
        disc(paper, 18, 23, 2.4),
        disc(paper, 29, 23, 2.4),
        line(paper, 3.2, 'M15 33c1.5-2 3-2 4.5 0s3 2 4.5 0 3-2 4.5 0 3 2 4.5 0'),
      ),
    ),
    area(mixed(mood.purple, paper, 0.5), 'M38.5 5c3.8 4.4 6 7.6 6 10.5a6 6 0 0 1-12 0c0-2.9 2.2-6.1 6-10.5Z'),
  ],
  custom: [
    without(disc('#000000', 38, 38, 12), face(subtitleGray, eyes, smile)),
    without(line('#000000', 2.8, 'M38 34v8M34 38h8'), disc(subtitleGray, 38, 38, 9)),
  ],
  postmood: [
    without(
      placed('translate(0 -3.5)', eyes, smile),
      area(
        mood.blue,
        'M24 4c11.5 0 20 7 20 16.5S35.5 37 24 37c-2 0-3.9-.2-5.7-.6L9.5 43.5c-.8.6-1.8 0-1.7-1L9 33C5.9 30 4 25.5 4 20.5C4 11 12.5 4 24 4Z',
      ),
    ),
  ],
};

export const moodFaces = Object.fromEntries(
  Object.entries(moods).map(([name, shapes]) => [`moods/${name}`, drawing(48, 48, ...shapes)]),
);
