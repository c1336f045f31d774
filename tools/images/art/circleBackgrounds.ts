import { around, box, disc, drawing, ring } from './shapes';
import { mixed, paper } from './tones';

const [width, height] = [390, 256];

/** Dots on rings around a glow, like people around a fire. `turn` rotates them, so that no two images look alike. */
function gathering(dark: string, light: string, x: number, y: number, turn: number) {
  const shade = (part: number) => mixed(light, dark, part);
  const glint = (part: number) => mixed(paper, light, part);
  const orbits = [
    { radius: 232, fill: 0.14, seats: 11, size: 6 },
    { radius: 168, fill: 0.3, seats: 8, size: 8 },
    { radius: 108, fill: 0.5, seats: 5, size: 11 },
  ];
  return drawing(
    width,
    height,
    box(dark, 0, 0, width, height),
    ...orbits.map(({ radius, fill }) => disc(shade(fill), x, y, radius) + ring(shade(fill + 0.16), 1.5, x, y, radius)),
    disc(shade(0.76), x, y, 60),
    disc(glint(0.15), x, y, 30),
    ...orbits.flatMap(({ radius, fill, seats, size }, orbit) =>
      around(x, y, seats, [radius], turn + orbit * 0.37).map((seat, index) =>
        disc(index % 2 ? shade(fill + 0.45) : glint(fill), ...seat, size),
      ),
    ),
  );
}

/** For circles without an image. The bottom left stays dark, because the circle's name is set there in white. */
export const circleBackgrounds = {
  'circles/blueBackground': gathering('#173F94', '#5FB0FF', 268, 92, 0.1),
  'circles/darkGreenBackground': gathering('#0D4F35', '#5FCB7A', 252, 84, 0.55),
  'circles/greyBackground': gathering('#343C49', '#A4B1C4', 262, 100, 0.3),
  'circles/lightBlueBackground': gathering('#0A85B5', '#93E9FF', 244, 88, 0.8),
  'circles/lightGreenBackground': gathering('#3D8F35', '#CDF07A', 270, 86, 0.2),
  'circles/orangeBackground': gathering('#CF4E14', '#FFC56B', 256, 96, 0.65),
  'circles/purpleBackground': gathering('#43248F', '#C495FF', 248, 90, 0.4),
  'circles/redBackground': gathering('#9E1F38', '#FF9384', 266, 82, 0.9),
  'circles/yellowBackground': gathering('#C98A00', '#FFE875', 254, 94, 0),
};
