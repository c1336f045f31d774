/*
 * Sample elements of the three brand buttons, once enabled and once disabled.
 */
import { View } from 'react-native';
import { AppColors } from '@/common/theme';
import { LinkButtonBase, PrimaryButton, SecondaryButton } from './buttons';

/**
 * The dark ground makes the link button readable, as it has a very light title and no background.
 */
const ground = { gap: 16, padding: 16, backgroundColor: AppColors.backgroundDarkGray };

const all = (disabled: boolean) => (
  <View style={ground}>
    <PrimaryButton title="Save" disabled={disabled} />
    <SecondaryButton title="Save" disabled={disabled} />
    <LinkButtonBase title="Save" disabled={disabled} />
  </View>
);

export default { ready: all(false), disabled: all(true) };
