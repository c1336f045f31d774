/*
 * Shows the text components in three groups: the plain texts, the design texts, and the design
 * texts again on a dark ground. A separate sample covers the shrinking title.
 */
import { View } from 'react-native';
import { AppColors } from './AppColors';
import * as typography from './typography';

/**
 * The components are picked by name because the module also exports style objects and sizes, which
 * can't be rendered. A new text component must be added to these lists to appear.
 */
const { Body, Caption, Title, NumberTitle, SectionSubHeader, SectionHeader, TileSubHeading, TileCaption } = typography;
const { H1, H2, H3, H4, H5, H6, H7, B1, B2, B3, Subtitle1, Subtitle2, P1 } = typography;

/**
 * Kept apart from `design`, because these components have no `onDark` prop.
 */
const plain = { Body, Caption, Title, NumberTitle, SectionSubHeader, SectionHeader, TileSubHeading, TileCaption };
const design = { H1, H2, H3, H4, H5, H6, H7, B1, B2, B3, Subtitle1, Subtitle2, P1 };

export default {
  'plain texts': (
    <>
      {Object.entries(plain).map(([name, Text]) => (
        <Text key={name}>{name} 72.5 kg</Text>
      ))}
    </>
  ),
  'design system': (
    <>
      {Object.entries(design).map(([name, Text]) => (
        <Text key={name}>{name} Every day counts</Text>
      ))}
    </>
  ),
  'on a dark ground': (
    <View style={{ backgroundColor: AppColors.backgroundDarkGray, padding: 12 }}>
      {Object.entries(design).map(([name, Text]) => (
        <Text key={name} onDark>
          {name} Every day counts
        </Text>
      ))}
    </View>
  ),
  'a title that shrinks to one line': <H2 autoscaling>Your progress in the last week</H2>,
};
