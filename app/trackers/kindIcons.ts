/*
 * Picks the illustration for a kind by looking up its English title in a fixed map. The displayed
 * title may be translated, so it is first turned into the English one.
 */
import type { ImageRequireSource } from 'react-native';
import { KindImages } from '@/common/images';
import { englishTitleOf } from '@/graphql/coding';

const { pillarGraphics, custom } = KindImages;

/** Illustrations by the kind's English title. */
const drawings = new Map<string, ImageRequireSource>([
  ['Fruits', pillarGraphics.fruits],
  ['Vegetables', pillarGraphics.vegetables],
  ['Nuts/Seeds/Oils', pillarGraphics.nuts],
  ['Cardio', pillarGraphics.cardio],
  ['Flexibility & Balance', pillarGraphics.flexibility],
  ['HIIT', pillarGraphics.hiit],
  ['Strength Training', pillarGraphics.strength],
  ['Breathing', pillarGraphics.breathing],
  ['Meditating', pillarGraphics.meditation],
  ['Mindful Yoga', pillarGraphics.yoga],
  ['Prayer', pillarGraphics.prayer],
  ['Sleep', pillarGraphics.sleep],
]);

/**
 * The match is exact, including case and punctuation. A title without an entry gets the `custom`
 * image.
 */
export const kindIcon = (kind: Parameters<typeof englishTitleOf>[0]) => drawings.get(englishTitleOf(kind)) ?? custom;
