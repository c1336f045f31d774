/*
 * Provides the buttons of a navigation header and the row that holds them. A button is either one
 * of the predefined types, which bring their own title and icon, or is described by the caller's
 * props. `Item` settles the title and colour, then asks `iconOf` for an icon and shows the title
 * as text if there is none. The title also serves as the accessibility label unless the caller
 * gives another.
 */
import Save from 'lucide-react-native/icons/save';
import type { ReactNode } from 'react';
import { Image, Platform, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { CustomIcon, CustomIconName, isGlyphName } from '@/common/icons';
import { ControlImages, type Drawing, lineDrawing } from '@/common/images';
import { AppColors, Margin, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';
import type { Bitmap } from '@/platform/media/bitmap';

const { buttons, profile } = ControlImages;

type ButtonType = {
  /**
   * A function, so that the text is translated when the button renders and not when the module
   * loads.
   */
  title: () => string;
  icon: Bitmap | Drawing;
  /** On iOS the button shows its title instead of its icon. */
  isTextOnIos?: boolean;
};

/**
 * `satisfies` checks the entries but keeps their exact keys, from which `ItemProps` takes the
 * permitted values of `type`. A new entry can thus be used as a type at once.
 */
const types = {
  cancel: {
    title: () => t('cancel-destructive-action-button', { defaultValue: 'Cancel' }),
    icon: buttons.close,
    isTextOnIos: true,
  },
  edit: {
    title: () => t('Edit'),
    icon: buttons.zq.pencil,
    isTextOnIos: true,
  },
  save: {
    title: () => t('save-action-button', { defaultValue: 'Save' }),
    icon: lineDrawing(Save),
    isTextOnIos: true,
  },
  settings: {
    title: () => t('Settings'),
    icon: profile.settings,
    isTextOnIos: true,
  },
  message: {
    title: () => t('Message'),
    icon: profile.message,
    isTextOnIos: true,
  },
  close: { title: () => t('Close'), icon: buttons.close },
  compose: { title: () => t('Compose'), icon: buttons.compose },
  add: { title: () => t('Add'), icon: buttons.add },
  share: { title: () => t('share-title', { defaultValue: 'Share' }), icon: buttons.zq.share },
} satisfies Record<string, ButtonType>;

export type ItemProps = {
  type?: keyof typeof types;
  title?: string;
  /** The name of a `CustomIcon`. `kwicon` shows `icon` instead, and an unknown name shows the title. */
  iconName?: string;
  icon?: Bitmap;
  onPress?: () => void;
  disabled?: boolean;
  color?: string;
  accessibilityLabel?: string;
  testID?: string;
};

const size = 23;

/**
 * Returns undefined when the title should be shown instead. A known type takes precedence over
 * `iconName` and `icon`, and a glyph name over `icon`.
 */
function iconOf({ type, iconName, icon }: ItemProps, color: string) {
  // The wider type lets `isTextOnIos` be read from entries that don't set it.
  const typed: ButtonType | undefined = type && types[type];
  if (typed?.isTextOnIos && Platform.OS === 'ios') return undefined;
  // With "kwicon" the check is skipped and `icon` is used. With an unknown name the title appears,
  // even if an `icon` was passed as well.
  if (!typed && iconName !== undefined && iconName !== CustomIconName.kwicon)
    return isGlyphName(iconName) ? <CustomIcon name={iconName} size={size} color={color} /> : undefined;
  const picture = typed?.icon ?? icon;
  if (picture === undefined) return undefined;
  // A bundled image is a number on native and an object on web, so test for the component instead.
  if (typeof picture === 'function') {
    const Icon = picture;
    return <Icon fill={color} width={size} height={size} />;
  }
  return (
    <Image testID="header-btn-component" source={picture} tintColor={color} style={{ width: size, height: size }} />
  );
}

/**
 * `iconOf` is called as a plain function because `??` has to see its undefined. Written as an
 * element, `<IconOf />` would never be undefined, and the title would not appear.
 */
export function Item(props: ItemProps) {
  const { type, disabled, color = AppColors.ovraBlue, onPress, testID } = props;
  // Catches names that get past the type checker. `hasOwn` also refuses inherited ones such as
  // "toString", which a plain lookup would find.
  if (type && !Object.hasOwn(types, type)) throw new Error(`No header button type matching type: ${type}`);
  // With a `type`, the `title` prop is ignored.
  const title = type ? types[type].title() : props.title;
  const shownColor = disabled ? AppColors.disabledText : color;
  return (
    <TouchableOpacityDebounced
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel ?? title}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={styles.item}
    >
      {iconOf(props, shownColor) ?? <Text style={[styles.title, { color: shownColor }]}>{title}</Text>}
    </TouchableOpacityDebounced>
  );
}

export const HeaderButtons = ({ children }: { children?: ReactNode }) => <View style={styles.buttons}>{children}</View>;

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };

const styles = StyleSheet.create({
  buttons: { ...row, marginHorizontal: Margin.xsmall },
  item: { ...row, justifyContent: 'center', minWidth: 44, minHeight: 44, paddingHorizontal: Margin.half },
  title: { ...textStyles.regular, ...textStyles.body },
});
