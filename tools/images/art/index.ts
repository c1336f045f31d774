import { circleBackgrounds } from './circleBackgrounds';
import { brandMarks } from './marks';
import { moodFaces } from './moods';
import { darkPillar, pillars } from './pillars';
import { practices } from './practices';
import { backgrounds, illustrations } from './scenes';
import { signs } from './signs';
import { tileArt } from './tiles';
import { fastingZones } from './zones';

/** Our own drawings for `assets/images`, by file. */
export const art: Record<string, string> = {
  ...signs,
  ...brandMarks,
  ...pillars,
  ...darkPillar,
  ...fastingZones,
  ...moodFaces,
  ...tileArt,
  ...practices,
  ...illustrations,
  ...backgrounds,
  ...circleBackgrounds,
};
