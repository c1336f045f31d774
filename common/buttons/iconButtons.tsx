/*
 * Provides two icon buttons that differ in how they reach a comfortable touch area: the small one
 * extends its hit slop, and the medium one has a minimum layout size. Each has a plain `Base`
 * component, which is then wrapped once by `DebouncedTouchable` at module level, so the wrapped
 * component keeps its identity between renders. Both dim when disabled, unless the caller's style
 * sets another opacity.
 */
import { Image, type ImageResizeMode, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { CustomIcon, type GlyphName, IconSize } from '@/common/icons';
import type { Drawing, DrawingProps } from '@/common/images';
import { AppColors } from '@/common/theme';
import { bitmapWidth, isBitmap } from '@/platform/media/bitmap';
import { Touchable, type TouchableProps } from '@/platform/views/touchable';
import { DebouncedTouchable } from './DebouncedTouchable';

export interface MediumIconButtonProps extends Omit<TouchableProps, 'style'> {
  icon?: ImageSourcePropType;
  IconComponent?: Drawing;
  IconComponentProps?: DrawingProps;
  size?: number;
  color?: string;
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ViewStyle>;
}

export interface SmallIconButtonProps extends MediumIconButtonProps {
  /**
   * Takes precedence: with a name set, `icon` and `IconComponent` are ignored.
   */
  iconName?: GlyphName;
}

const faded = { opacity: 0.3 };

export function SmallIconButtonBase({
  iconName,
  icon,
  IconComponent,
  IconComponentProps,
  size = IconSize.large,
  color,
  resizeMode = 'center',
  style,
  ...props
}: SmallIconButtonProps) {
  // The role can be overridden by the caller, but the hit slop can't, as it follows `props`. An
  // icon larger than `IconSize.large` gets 0 instead of a negative slop.
  return (
    <Touchable
      accessibilityRole="imagebutton"
      {...props}
      hitSlop={Math.max(0, IconSize.large - size)}
      style={[props.disabled && faded, style]}
    >
      {iconName ? (
        <CustomIcon name={iconName} size={size} color={color} />
      ) : (
        <>
          {icon !== undefined && <ButtonPicture icon={icon} size={size} color={color} resizeMode={resizeMode} />}
          {IconComponent && <IconComponent fill={color ?? AppColors.ovraBlue} {...IconComponentProps} />}
        </>
      )}
    </Touchable>
  );
}

type ButtonPictureProps = {
  icon: ImageSourcePropType;
  size: number;
  color?: string;
  resizeMode: ImageResizeMode;
};

/**
 * `resizeMode="center"` never scales a bundled image up on native, but does on web, so size and margin are set here.
 */
function ButtonPicture({ icon, size, color, resizeMode }: ButtonPictureProps) {
  const isCentered = resizeMode === 'center' && isBitmap(icon);
  // A bitmap 16 wide in a button of size 24 is drawn at 16 with a margin of (24 - 16) / 2 = 4, so
  // it still takes up 24. One 40 wide is reduced to 24 without a margin.
  const renderedSize = isCentered ? Math.min(size, bitmapWidth(icon)) : size;
  return (
    <Image
      source={icon}
      resizeMode={isCentered ? 'contain' : resizeMode}
      tintColor={color}
      style={{ width: renderedSize, height: renderedSize, margin: (size - renderedSize) / 2 }}
    />
  );
}

export const SmallIconButton = DebouncedTouchable(SmallIconButtonBase);

/**
 * These are minimums, so a larger icon can still stretch the button.
 */
const area: ViewStyle = { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' };

export function MediumIconButtonBase({
  icon,
  IconComponent,
  IconComponentProps,
  size,
  color,
  resizeMode,
  style,
  ...props
}: MediumIconButtonProps) {
  // Without `size` the image gets no style and keeps its own dimensions. `size` doesn't reach
  // `IconComponent`, which takes its dimensions from `IconComponentProps`; a `fill` in there also
  // wins over `color`.
  return (
    <Touchable accessibilityRole="imagebutton" {...props} style={[area, props.disabled && faded, style]}>
      {icon !== undefined && (
        <Image
          source={icon}
          resizeMode={resizeMode}
          tintColor={color}
          style={size !== undefined && { width: size, height: size }}
        />
      )}
      {IconComponent && <IconComponent fill={color ?? AppColors.ovraBlue} {...IconComponentProps} />}
    </Touchable>
  );
}

export const MediumIconButton = DebouncedTouchable(MediumIconButtonBase);
