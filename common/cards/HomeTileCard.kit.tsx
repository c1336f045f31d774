/*
 * Sample renderings of the home tile: with an icon, a badge, a title too long for its two lines,
 * and no action. The last one takes the path that returns the bare card without a touchable.
 */
import Footprints from 'lucide-react-native/icons/footprints';
import { View } from 'react-native';
import { NotificationsBadge } from '@/common/brand/NotificationsBadge';
import { HomeTileCard } from './HomeTileCard';
import { homeTileStyles } from './homeTileStyles';

/**
 * Does nothing, but a handler must be present for the card to be pressable and to show its badge.
 */
const act = () => undefined;

export default {
  'with an icon': <HomeTileCard Icon={Footprints} title="Today" onPress={act} />,
  'with a badge': (
    <HomeTileCard Icon={Footprints} title="Today" onPress={act}>
      <View style={homeTileStyles.badge}>
        <NotificationsBadge unreadCount={3} accessibilityLabel="3 activities to complete" />
      </View>
    </HomeTileCard>
  ),
  'with a long title': (
    <HomeTileCard
      Icon={Footprints}
      title="Everything that you always wanted to know about walking in the woods by the lake, and much more"
      onPress={act}
    />
  ),
  'without an action': <HomeTileCard title="Learning Library" />,
};
