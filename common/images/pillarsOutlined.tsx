/*
 * Turns each pillar's list of shapes into an SVG component that only strokes, at 24 × 24 and in
 * black unless its props say otherwise.
 */
import Svg, { Path } from 'react-native-svg';
import type { Drawing } from './drawing';
import { type PillarShape, pillarShapes } from './pillarShapes';

const outlined =
  (shapes: PillarShape[]): Drawing =>
  ({ fill = 'black', width = 24, height = 24 }) => (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 24 24"
      fill="none"
      stroke={fill}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {shapes.map(({ outline, area, line, cut }) => {
        // `outline` goes before `area`, so that no edge shows through an overlapping shape. `cut`
        // is stroked here like any line.
        const path = outline ?? area ?? line ?? cut;
        // The path is also the key, so no two shapes of a pillar may have the same one.
        return <Path key={path} d={path} />;
      })}
    </Svg>
  );

export const pillarsOutlined = {
  activity: outlined(pillarShapes.activity),
  fasting: outlined(pillarShapes.fasting),
  mindfulness: outlined(pillarShapes.mindfulness),
  nutrition: outlined(pillarShapes.nutrition),
  sleep: outlined(pillarShapes.sleep),
};
