/*
 * Shows the open popover with different experts and biographies. The box has a fixed height
 * because the drawer lies over its container and takes its own height as a percentage of it.
 * Closing does nothing here.
 */
import { View } from 'react-native';
import { sampleExpert } from '../presentations/sampleWidget';
import { ExpertBioPopover } from './ExpertBioPopover';

const nothing = () => {};

/** The reviews come from the stand-in server. */
const popover = (id: string, bio = sampleExpert.bio) => (
  <View style={{ height: 600 }}>
    <ExpertBioPopover
      expertiseSourceData={{ ...sampleExpert, id, bio, account: { id: 'lakeside-coaches', schedulingBlockSize: null } }}
      onSelectConversationType={nothing}
      onClose={nothing}
    />
  </View>
);

export default {
  'with reviews': popover('expert-grace'),
  'without reviews': popover('expert-ruben'),
  'with a long biography': popover('expert-omar', `${sampleExpert.bio} `.repeat(20)),
};
