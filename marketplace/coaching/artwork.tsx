/*
 * Draws the banners' decorations as vector graphics from theme colours. They are hidden from
 * screen readers, as they carry no information of their own.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { groupSessionColors } from '@/common/group-sessions';
import { AppColors } from '@/common/theme';

const { white } = AppColors;

/** Stretches to any size. */
export const Waves = () => (
  <Svg width="100%" height="100%" viewBox="0 0 360 122" preserveAspectRatio="none" aria-hidden>
    <Path d="M0 84c70-44 130 26 210 6s100-56 150-44v76H0z" fill={white} opacity={0.1} />
    <Path d="M0 104c80 22 130-34 210-10s110 16 150-6v34H0z" fill={white} opacity={0.1} />
  </Svg>
);

/**
 * The circles share a centre near the top right corner and overlap, so the faint white adds up
 * towards the middle. The edges of the drawing cut off the rest.
 */
export const Rings = () => (
  <Svg width={160} height={130} viewBox="0 0 160 130" aria-hidden>
    {[50, 85, 120].map((radius) => (
      <Circle key={radius} cx={130} cy={6} r={radius} fill={white} opacity={0.08} />
    ))}
  </Svg>
);

/**
 * The colours fill a grid of two columns, row by row: index 3 lands in column 1, row 1, at (58,
 * 44). They also serve as React keys, so they must differ. A fifth would fall below the white
 * screen.
 */
const callers = [groupSessionColors.orange, AppColors.pillar.sleep, AppColors.ovraBlue, AppColors.selectedGreen];

/** A screen with four people in a call. */
export const VideoCall = () => (
  <Svg width={112} height={96} viewBox="0 0 112 96" aria-hidden>
    <Rect width={112} height={84} rx={10} fill={white} />
    <Rect x={36} y={90} width={40} height={6} rx={3} fill={white} />
    {callers.map((color, index) => (
      <G key={color} transform={`translate(${6 + (index % 2) * 52} ${6 + Math.floor(index / 2) * 38})`} fill={color}>
        <Rect width={48} height={34} rx={5} opacity={0.2} />
        <Circle cx={24} cy={14} r={7} />
        <Path d="M11 34c1-8 6-11 13-11s12 3 13 11z" />
      </G>
    ))}
  </Svg>
);
