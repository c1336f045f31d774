/*
 * Gives `ZQButton` a fixed look, large and contained with a white chevron, so that callers set
 * just the title and the action.
 */
import { StyleSheet } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { Chevron } from '@/common/icons';
import { AppColors, ZQSpacing } from '@/common/theme';

type Props = { title: string; onPress: () => void };

/** A section's button that opens another page. */
export const DisclosureButton = (props: Props) => (
  <ZQButton
    {...props}
    type={ZQButtonType.contained}
    size={ZQButtonSize.lg}
    IconComponent={Disclosure}
    style={styles.button}
  />
);

/**
 * Defined at module level to keep its identity stable, since a component created during rendering
 * would be remounted each time.
 */
const Disclosure = () => <Chevron color={AppColors.white} size={20} />;

const styles = StyleSheet.create({ button: { marginTop: ZQSpacing.l } });
