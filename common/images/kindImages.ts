/*
 * Collects the tile pictures of the pillars' kinds, along with one `custom` picture, in a plain
 * table and passes that table to `bitmaps` to make the exported `KindImages`.
 */
import { bitmaps } from '@/platform/media/bitmap';

/**
 * Each `require` holds a literal path because Metro finds assets by reading the source at build
 * time. A path put together from a key at run time would not be bundled, so a new kind needs a
 * line of its own here.
 */
export const kindPictures = {
  pillarGraphics: {
    breathing: require('@/assets/images/tiles/pillarGraphics/breathing.png'),
    guidedMeditations: require('@/assets/images/tiles/pillarGraphics/guidedMeditations.png'),
    cardio: require('@/assets/images/tiles/pillarGraphics/cardio.png'),
    flexibility: require('@/assets/images/tiles/pillarGraphics/flexibility.png'),
    fruits: require('@/assets/images/tiles/pillarGraphics/fruits.png'),
    hiit: require('@/assets/images/tiles/pillarGraphics/hiit.png'),
    meditation: require('@/assets/images/tiles/pillarGraphics/meditation.png'),
    nuts: require('@/assets/images/tiles/pillarGraphics/nuts.png'),
    prayer: require('@/assets/images/tiles/pillarGraphics/prayer.png'),
    sleep: require('@/assets/images/tiles/pillarGraphics/sleep.png'),
    strength: require('@/assets/images/tiles/pillarGraphics/strength.png'),
    vegetables: require('@/assets/images/tiles/pillarGraphics/vegetables.png'),
    yoga: require('@/assets/images/tiles/pillarGraphics/yoga.png'),
  },
  custom: require('@/assets/images/tiles/custom.png'),
};

/** The part of `CommonImages.tiles` that the trackers use, so that the home screen loads without the whole table. */
export const KindImages = bitmaps(kindPictures);
