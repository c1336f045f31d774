/*
 * Two sign-in logos as SVG components that fit the `Drawing` type. Google's is made of four rough
 * colour areas that together cover the square, and the clip path cuts them to the logo's outline.
 */
import Svg, { ClipPath, Defs, G, Path } from 'react-native-svg';
import type { Drawing } from '@/common/images';
import { logoPaths } from './logoPaths';

/**
 * Takes its colour from `fill`, whereas `GoogleLogo` ignores that prop.
 */
export const FacebookLogo: Drawing = ({ width = 24, height = 24, fill }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Path fill={fill} d={logoPaths.facebook} />
  </Svg>
);

/** Google's brand guidelines require the four colours on a light background. */
export const GoogleLogo: Drawing = ({ width = 24, height = 24 }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Defs>
      <ClipPath id="google">
        <Path d={logoPaths.google} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#google)">
      <Path fill="#4285F4" d="M12 10h12v14H12z" />
      <Path fill="#34A853" d="M0 24V17.8L5 14l7 3 4-1 7 6v2z" />
      <Path fill="#FBBC05" d="M0 5l5.5 4.5v5L0 19z" />
      <Path fill="#EA4335" d="M0 6V0h24v8l-6-1-6 3-6.5-.5z" />
    </G>
  </Svg>
);
