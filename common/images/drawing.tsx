import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

export type DrawingProps = {
  fill?: string;
  width?: number;
  height?: number;
};

/** A single-colour SVG component. */
export type Drawing = ComponentType<DrawingProps>;

/** Adapts a line icon to `Drawing`: the `fill` prop becomes its stroke colour. */
export const lineDrawing =
  (Icon: ComponentType<SvgProps>): Drawing =>
  ({ fill, ...size }) => <Icon color={fill} {...size} />;
