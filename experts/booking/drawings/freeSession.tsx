/*
 * Draws two fixed-size decorative SVGs, hidden from assistive technology, with linear gradients as
 * paint. Each gradient is declared under the `value` of an id made at module load, and the shapes
 * refer to it through the `url` of the same id.
 */
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { createIds } from '../../widget/display';

/**
 * Both gradients cover the same rectangle at opacity 0.38. Pink lies on top and fades to
 * transparent towards the bottom right, so the green shows through there.
 */
const box = createIds('RainbowBox', ['green', 'pink']);
/**
 * One gradient paints the rear bubble and the three dots. SVG fits it to the bounding box of each
 * shape, so even a small dot runs through all the colours.
 */
const bubble = createIds('ChatBubble', ['shade']);

/** A panel in soft rainbow colours. */
export const RainbowBox = () => (
  <Svg width={280} height={162} viewBox="0 0 280 162" aria-hidden>
    <Defs>
      <LinearGradient id={box.green.value} x1="0" y1="1" x2="1" y2="0">
        <Stop offset={0} stopColor="#56B846" />
        <Stop offset={1} stopColor="#8EF7F0" />
      </LinearGradient>
      <LinearGradient id={box.pink.value} x1="0" y1="0" x2="1" y2="1">
        <Stop offset={0} stopColor="#FF9F9F" />
        <Stop offset={1} stopColor="#4340EC" stopOpacity={0} />
      </LinearGradient>
    </Defs>
    <Rect width={280} height={162} rx={5} fill={box.green.url} opacity={0.38} />
    <Rect width={280} height={162} rx={5} fill={box.pink.url} opacity={0.38} />
  </Svg>
);

/** Two speech bubbles. */
export const ChatBubble = () => (
  <Svg width={62} height={62} viewBox="0 0 62 62" aria-hidden>
    <Defs>
      <LinearGradient id={bubble.shade.value} x1="0" y1="0" x2="1" y2="1">
        <Stop offset={0} stopColor="#885DBE" />
        <Stop offset={0.35} stopColor="#092437" />
        <Stop offset={0.75} stopColor="#092437" />
        <Stop offset={1} stopColor="#C27E7E" />
      </LinearGradient>
    </Defs>
    <Path
      fill={bubble.shade.url}
      d="M28 24h26a6 6 0 0 1 6 6v17a6 6 0 0 1-6 6v8l-9-8H28a6 6 0 0 1-6-6V30a6 6 0 0 1 6-6z"
    />
    <Path fill="white" d="M8 4h32a6 6 0 0 1 6 6v19a6 6 0 0 1-6 6H20l-10 9v-9H8a6 6 0 0 1-6-6V10a6 6 0 0 1 6-6z" />
    {[14, 24, 34].map((x) => (
      <Circle key={x} cx={x} cy={19.5} r={3} fill={bubble.shade.url} />
    ))}
  </Svg>
);
