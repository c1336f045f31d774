/*
 * Shows the shared minutes screen with the activity pillar's configuration, wrapped in the
 * activity theme so that everything below it can read that theme.
 */
import type { ScreenProps } from '@/common/navigation';
import { ActivityPillarTheme, withThemeProvider } from '@/common/theme';
import { MinutesPillarScreen } from '../minutes/MinutesPillarScreen';
import type { PillarParams } from '../routes';
import { activityPillar } from './activityPillar';

const ActivityPillarScreen = ({ route }: ScreenProps<PillarParams>) => (
  <MinutesPillarScreen minutesPillar={activityPillar} route={route} />
);

export default withThemeProvider(ActivityPillarTheme)(ActivityPillarScreen);
