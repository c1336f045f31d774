import { View } from 'react-native';
import { KitIcon } from './KitIcon';

const names = ['ClockRewind', 'PauseCircle', 'PlayCircle', 'ClockForward', 'PlayVideo', 'Maximize'] as const;
const row = { flexDirection: 'row', gap: 16 } as const;

export default {
  small: (
    <View style={row}>
      {names.map((name) => (
        <KitIcon key={name} name={name} size={16} color="auto" />
      ))}
    </View>
  ),
  large: (
    <View style={row}>
      {names.map((name) => (
        <KitIcon key={name} name={name} size={40} color="auto" />
      ))}
    </View>
  ),
};
