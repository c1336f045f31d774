/*
 * Draws the logos of the wearable integrations as SVG, hidden from screen readers. `Logo` sets the
 * frame, 31 high, that the drawings are fitted to, and several of them start with a `Tile` as
 * their background.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, ClipPath, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/**
 * `fill="none"` is inherited, so a shape without its own `fill` shows just its stroke. The view
 * box follows `width`, so the drawing isn't scaled.
 */
const Logo = ({ width = 31, children }: { width?: number; children: ReactNode }) => (
  <Svg width={width} height={31} viewBox={`0 0 ${width} 31`} fill="none" aria-hidden>
    {children}
  </Svg>
);

const Tile = ({ fill }: { fill?: string }) => <Rect width={31} height={31} rx={7} fill={fill} />;

const whiteLine = { stroke: '#fff', strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The fill refers to the gradient by its id. On the web such ids are looked up in the whole page,
 * so they must differ between logos.
 */
export const AppleHealthLogo = () => (
  <Logo>
    <Defs>
      <LinearGradient id="apple-health" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#FF61AD" />
        <Stop offset="1" stopColor="#FF2616" />
      </LinearGradient>
    </Defs>
    <Path
      fill="url(#apple-health)"
      d="M15.5 29C6 22.5 1 17 1 10.8a7.6 7.6 0 0 1 14.5-3.4A7.6 7.6 0 0 1 30 10.8C30 17 25 22.5 15.5 29z"
    />
  </Logo>
);

export const GoogleFitLogo = () => (
  <Logo width={30}>
    <G strokeWidth={4}>
      <Path stroke="#34A853" d="M4.5 15.5l4.5 4.5" />
      <Path stroke="#FBBC04" d="M4.5 15.5a5.66 5.66 0 0 1 8-8" />
      <Path stroke="#4285F4" d="M9 20l6 6 10.5-10.5a5.66 5.66 0 0 0-8-8L9 16" />
      <Path stroke="#EA4335" d="M12.5 7.5l5 5" />
    </G>
  </Logo>
);

export const KetoMojoLogo = () => (
  <Logo>
    <Path fill="#10B3CF" d="M15.5 1C21 8 26 13.5 26 19.5a10.5 10.5 0 0 1-21 0C5 13.5 10 8 15.5 1z" />
    <Circle cx={15.5} cy={20} r={5.5} fill="#685A50" stroke="#fff" strokeWidth={2} />
  </Logo>
);

/**
 * The bands are made by covering: each path starts at a diagonal further to the lower right, at x
 * + y = 16, 31 and 46, and fills the rest of the square. The clip rounds the corners by 10, more
 * than the tile's own 7.
 */
export const SamsungHealthLogo = () => (
  <Logo>
    <Defs>
      <ClipPath id="samsung-health">
        <Rect width={31} height={31} rx={10} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#samsung-health)">
      <Tile fill="#8C9EFF" />
      <Path fill="#5AB4F0" d="M0 16L16 0h15v31H0z" />
      <Path fill="#3CCBC4" d="M0 31L31 0v31z" />
      <Path fill="#4CD68A" d="M15 31l16-16v16z" />
    </G>
    <Circle cx={17} cy={8} r={2.4} fill="#fff" />
    <Path {...whiteLine} d="M9 12l7 1.5 7-2M16 13.5L15 19l-5 5M15 19l5 1.5V25" />
  </Logo>
);

/**
 * A stroke of 4 on a radius of 7.5 gives a ring from 5.5 to 9.5.
 */
export const DexcomLogo = () => (
  <Logo>
    <Tile fill="#62AB55" />
    <Circle cx={15.5} cy={15.5} r={7.5} stroke="#fff" strokeWidth={4} />
  </Logo>
);

export const FitbitLogo = () => (
  <Logo>
    <Tile fill="#12A5AE" />
    <Path {...whiteLine} d="M6 16h4.5l3-7 4 13 3-6H25" />
  </Logo>
);

export const GarminLogo = () => (
  <Logo>
    <Tile fill="#1673B8" />
    <Path fill="#fff" d="M15.5 6L23 24l-7.5-4L8 24z" />
  </Logo>
);

export const OuraLogo = () => (
  <Logo>
    <Tile fill="#2B3340" />
    <Path fill="#fff" d="M14 7a8.7 8.7 0 1 0 10 10A7.5 7.5 0 0 1 14 7z" />
  </Logo>
);

export const ReadoutHealthLogo = () => (
  <Logo>
    <Tile fill="#7A5CD6" />
    <Path {...whiteLine} d="M7 13h12a3 3 0 1 0-3-3M7 18h14a3 3 0 1 1-3 3" />
  </Logo>
);
