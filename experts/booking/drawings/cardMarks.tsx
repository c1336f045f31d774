/*
 * Draws small payment badges as vector images, each announced to screen readers by a label. A
 * shared frame sets the size and the coordinate system, and every mark supplies just its shapes.
 * Gradients and clip paths are referred to by id, so marks that need them create their ids once,
 * when the module loads.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, {
  Circle,
  ClipPath,
  Defs,
  G,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
  Text,
} from 'react-native-svg';
import { createIds } from '../../widget/display';

type Props = { style?: StyleProp<ViewStyle> };

/**
 * The view box equals the size, so one unit in the shapes is one unit on screen. A wider badge
 * gets more room, not larger shapes.
 */
function CardMark({
  label,
  width = 32,
  style,
  children,
}: Props & { label: string; width?: number; children: ReactNode }) {
  return (
    <View role="img" accessibilityLabel={label} style={style}>
      <Svg width={width} height={21} viewBox={`0 0 ${width} 21`}>
        {children}
      </Svg>
    </View>
  );
}

/**
 * The ground of every card mark. Visa's bands repeat the corner radius of 1.5 in their paths, so a
 * change here must be made there too.
 */
const card = { width: 32, height: 21, rx: 1.5 };
/**
 * Text is anchored at its middle: x is the centre of the word, and 16 is the centre of a card 32
 * wide.
 */
const lettering = { fontFamily: 'sans-serif', fontWeight: 'bold', textAnchor: 'middle' } as const;

/**
 * The bands cover 0 to 4 and 17 to 21, leaving the 13 units between them for the lettering.
 */
export const Visa = (props: Props) => (
  <CardMark {...props} label="Visa">
    <Rect {...card} fill="#F3F4F5" />
    <Path fill="#1A1F71" d="M1.5 0h29A1.5 1.5 0 0 1 32 1.5V4H0V1.5A1.5 1.5 0 0 1 1.5 0z" />
    <Path fill="#F7B600" d="M0 17h32v2.5a1.5 1.5 0 0 1-1.5 1.5h-29A1.5 1.5 0 0 1 0 19.5z" />
    <Text {...lettering} x={16} y={14} fontSize={9.5} fontStyle="italic" fill="#1A1F71">
      {'VISA'}
    </Text>
  </CardMark>
);

/**
 * Several copies of this mark share the id, which does no harm as their definitions are identical.
 */
const amex = createIds('AMEX', ['blue']);
export const AMEX = (props: Props) => (
  <CardMark {...props} label="American Express">
    <Defs>
      <RadialGradient id={amex.blue.value} cx="20%" cy="15%" r="100%">
        <Stop offset={0} stopColor="#9DD5F6" />
        <Stop offset={0.35} stopColor="#2E9BDB" />
        <Stop offset={1} stopColor="#016AB3" />
      </RadialGradient>
    </Defs>
    <Rect {...card} fill={amex.blue.url} />
    <Text {...lettering} x={16} y={13.5} fontSize={8.5} fill="none" stroke="white" strokeWidth={0.7}>
      {'AMEX'}
    </Text>
  </CardMark>
);

/**
 * The circles span 6 to 18.4 and 13.6 to 26, so they overlap between 13.6 and 18.4. The left
 * circle is drawn again in orange, clipped to the right one, and that colours just the overlap. It
 * must come last to lie on top.
 */
const mastercard = createIds('Mastercard', ['rightCircle']);
export const Mastercard = (props: Props) => (
  <CardMark {...props} label="Mastercard">
    <Defs>
      <ClipPath id={mastercard.rightCircle.value}>
        <Circle cx={19.8} cy={10.5} r={6.2} />
      </ClipPath>
    </Defs>
    <Rect {...card} fill="#F3F4F5" />
    <Circle cx={12.2} cy={10.5} r={6.2} fill="#EB001B" />
    <Circle cx={19.8} cy={10.5} r={6.2} fill="#F79E1B" />
    <G clipPath={mastercard.rightCircle.url}>
      <Circle cx={12.2} cy={10.5} r={6.2} fill="#FF5F00" />
    </G>
  </CardMark>
);

/**
 * The disc stands in for the letter O, spanning 15.1 to 19.7 between the two pieces of text.
 */
const discover = createIds('Discover', ['ground', 'disc']);
export const Discover = (props: Props) => (
  <CardMark {...props} label="Discover">
    <Defs>
      <LinearGradient id={discover.ground.value} x1="0" y1="0" x2="0" y2="1">
        <Stop offset={0} stopColor="#FFFFFF" />
        <Stop offset={1} stopColor="#E6E8EA" />
      </LinearGradient>
      <LinearGradient id={discover.disc.value} x1="0" y1="0" x2="1" y2="1">
        <Stop offset={0} stopColor="#F9A020" />
        <Stop offset={1} stopColor="#E55C20" />
      </LinearGradient>
    </Defs>
    <Rect {...card} fill={discover.ground.url} />
    <Text {...lettering} x={8.2} y={12.5} fontSize={5.4} fill="#201D1C">
      {'DISC'}
    </Text>
    <Circle cx={17.4} cy={10.6} r={2.3} fill={discover.disc.url} />
    <Text {...lettering} x={25.2} y={12.5} fontSize={5.4} fill="#201D1C">
      {'VER'}
    </Text>
  </CardMark>
);

/** Keeps a text within its badge, however wide the device's font is. */
const fitted = (textLength: number) =>
  ({ fontFamily: 'sans-serif', textAnchor: 'middle', textLength, lengthAdjust: 'spacingAndGlyphs' }) as const;

/**
 * The frame is inset by 0.5 so that its stroke, 1 wide, is not cut off at the edge. The fixed
 * lengths place the texts at 7 to 52 and 56 to 90, which leaves a gap of 4 and a margin of 7 on
 * both sides.
 */
export const PoweredByStripe = (props: Props) => (
  <CardMark {...props} label="Powered by Stripe" width={97}>
    <G opacity={0.75}>
      <Rect x={0.5} y={0.5} width={96} height={20} rx={4} fill="none" stroke="#425466" />
      <Text {...fitted(45)} x={29.5} y={13.5} fontSize={8.5} fill="#425466">
        {'Powered by'}
      </Text>
      <Text {...fitted(34)} fontWeight="bold" x={73} y={14.5} fontSize={12.5} fill="#425466">
        {'stripe'}
      </Text>
    </G>
  </CardMark>
);
