import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

export type DrawingProps = {
  fill?: string;
  width?: number;
  height?: number;
};

/** A vector picture of one colour. */
export type Drawing = ComponentType<DrawingProps>;

/** An icon of the free set as a drawing: what others fill, it strokes. */
export const lineDrawing =
  (Icon: ComponentType<SvgProps>): Drawing =>
  ({ fill, ...size }) => <Icon color={fill} {...size} />;
