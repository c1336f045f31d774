/*
 * Sample elements of the small filled button in both colours and disabled.
 */
import { Text, View } from 'react-native';
import { AppColors } from '@/common/theme';
import { Button, ButtonColors } from './Button';

const row = { flexDirection: 'row', gap: 16, padding: 12, backgroundColor: AppColors.backgroundLightGray } as const;

/**
 * The white button brings its own Text, because a plain string would be drawn in white.
 */
export default {
  colours: (
    <View style={row}>
      <Button title="Invite" />
      <Button color={ButtonColors.white}>
        <Text style={{ color: AppColors.ovraBlue }}>Invite</Text>
      </Button>
    </View>
  ),
  disabled: (
    <View style={row}>
      <Button title="Invite" disabled />
    </View>
  ),
};
