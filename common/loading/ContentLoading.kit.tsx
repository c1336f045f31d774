/*
 * Two samples of the skeleton, one pulsing and one still. Both take their size from the same
 * invisible block, and `alignSelf` keeps them from stretching across the parent.
 */
import { View } from 'react-native';
import { ContentLoading } from './ContentLoading';

const block = <View style={{ width: 200, height: 40 }} />;

export default {
  animated: <ContentLoading style={{ alignSelf: 'flex-start', borderRadius: 8 }}>{block}</ContentLoading>,
  still: (
    <ContentLoading animate={false} style={{ alignSelf: 'flex-start', borderRadius: 8 }}>
      {block}
    </ContentLoading>
  ),
};
