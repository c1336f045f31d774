/*
 * Draws a tracker's icon in a square box, hidden from screen readers. The host's own icon goes
 * first, either an image address or a component; otherwise the catalogue's name is looked up among
 * the built-in glyphs. `INDICATOR_HEIGHT` is the base size, which callers also use to turn a
 * wanted height into a scale.
 */
import Apple from 'lucide-react-native/icons/apple';
import BookOpen from 'lucide-react-native/icons/book-open';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CupSoda from 'lucide-react-native/icons/cup-soda';
import Dna from 'lucide-react-native/icons/dna';
import Droplet from 'lucide-react-native/icons/droplet';
import Footprints from 'lucide-react-native/icons/footprints';
import Hamburger from 'lucide-react-native/icons/hamburger';
import Heart from 'lucide-react-native/icons/heart';
import Martini from 'lucide-react-native/icons/martini';
import Moon from 'lucide-react-native/icons/moon';
import Music from 'lucide-react-native/icons/music';
import Palette from 'lucide-react-native/icons/palette';
import PersonRunning from 'lucide-react-native/icons/person-running';
import PersonSitting from 'lucide-react-native/icons/person-sitting';
import ClockForward from 'lucide-react-native/icons/rotate-cw-clock';
import Smile from 'lucide-react-native/icons/smile';
import Sprout from 'lucide-react-native/icons/sprout';
import Star from 'lucide-react-native/icons/star';
import Toothbrush from 'lucide-react-native/icons/toothbrush';
import { memo } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import type { Brand } from '@/common/brand';

export type TrackerIcons = Brand['icons'];

/** The icon components by their name in the catalogue. */
const glyphs = new Map([
  ['apple', Apple],
  ['book-open', BookOpen],
  ['chroma', Palette],
  ['clock-forward', ClockForward],
  ['cocktail', Martini],
  ['fast-food', Hamburger],
  ['flossing', Toothbrush],
  ['heart', Heart],
  ['moon', Moon],
  ['music', Music],
  ['plant', Sprout],
  ['play-circle', CirclePlay],
  ['plus-circle', CirclePlus],
  ['running', PersonRunning],
  ['sitting', PersonSitting],
  ['smile', Smile],
  ['soda', CupSoda],
  ['star', Star],
  ['walking', Footprints],
  ['water', Droplet],
]);

/** An icon's size in points at scale 1. */
export const INDICATOR_HEIGHT = 20;

type Props = {
  /** The catalogue's name of the icon. */
  icon?: string;
  /** The host's own icon component or image. */
  custom?: TrackerIcons[string];
  /**
   * Reaches glyphs and custom components. An image keeps its own colours.
   */
  color?: string;
  /**
   * For built-in glyphs only; by default just their outlines are drawn.
   */
  fill?: string;
  scale?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * Props are compared shallowly. `Tracker` passes `false` as the style of an installed tracker, so
 * an unchanged icon is skipped when the amount changes, whereas a style object made during render
 * would draw it again each time.
 */
export const TrackerIcon = memo(({ icon = '', custom, color, fill = 'none', scale = 1, style }: Props) => {
  // A scale of 1.25 gives 20 * 1.25 = 25 points.
  const side = INDICATOR_HEIGHT * scale;
  // A name that isn't in the map still gets an icon, so a catalogue with newer names leaves no
  // hole in the ring.
  const Glyph = glyphs.get(icon) ?? Dna;
  // JSX takes a lower-case tag for a built-in element, so the component needs a capitalized name.
  const Custom = custom;
  return (
    <View style={[{ width: side, height: side }, style]} aria-hidden>
      {typeof Custom === 'string' ? (
        <Image source={{ uri: Custom }} style={{ width: side, height: side }} resizeMode="contain" />
      ) : Custom ? (
        <Custom width={side} height={side} color={color} />
      ) : (
        <Glyph size={side} color={color} fill={fill} />
      )}
    </View>
  );
});
