/*
 * Stacks a tile's page over the home screen. Titles start empty, and the page fills in its own
 * from the tile.
 */
import { Stack } from '@/common/navigation';
import { AppTileScreen } from '../home/AppTileScreen';
import { HomeScreen } from '../home/HomeScreen';
import { kitScreens } from './kitScreens';

export const HomeStack = () => (
  <Stack.Navigator screenOptions={{ title: '', headerBackTitle: '' }}>
    {kitScreens({
      Home: { screen: HomeScreen, navigationOptions: { headerShown: false } },
      'tiles/AppTile': { screen: AppTileScreen },
    })}
  </Stack.Navigator>
);
