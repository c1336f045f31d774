export { Chevron, chevronPicture } from './Chevron';
export { CustomIcon, CustomIconName, type GlyphName, IconSize, isGlyphName } from './CustomIcon';
export { IconType, TypedIcon } from './TypedIcon';
