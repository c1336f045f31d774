import type { ImageRequireSource } from 'react-native';
import { KindImages } from '@/common/images';

const { pillarGraphics, custom } = KindImages;

/** Illustrations by the kind's name in the ontology. */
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

export const kindIcon = (display: string) => drawings.get(display) ?? custom;
