import { CommonImages } from '@/common/images';

const { circles } = CommonImages;

const backgrounds = [
  circles.blueBackground,
  circles.darkGreenBackground,
  circles.greyBackground,
  circles.lightBlueBackground,
  circles.lightGreenBackground,
  circles.orangeBackground,
  circles.purpleBackground,
  circles.redBackground,
  circles.yellowBackground,
];

/** The image of a circle that has none of its own. It depends on the owner's id, so it is the same everywhere. */
export const circleBackgroundImages = (userId?: string | null) =>
  backgrounds[userId ? userId.charCodeAt(0) % backgrounds.length : 0] ?? circles.blueBackground;
