/*
 * Exports two previews: a wrapping row of the drawings, where CheckComplete gets the size it
 * requires and white Info a gray backdrop, and ConfettiHero in a box 150 high.
 */
import { View } from 'react-native';
import * as drawings from '.';

const { CheckComplete, ConfettiHero, ...others } = drawings;

export default {
  all: (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
      {Object.entries(others).map(([name, Drawing]) => (
        <View key={name} style={name === 'Info' && { backgroundColor: 'gray' }}>
          <Drawing />
        </View>
      ))}
      <CheckComplete size={24} />
    </View>
  ),
  confetti: (
    <View style={{ height: 150 }}>
      <ConfettiHero />
    </View>
  ),
};
