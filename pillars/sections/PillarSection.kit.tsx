/*
 * Maps names of examples to rendered sections: one with a heading and text, one with only a
 * subtitle, one without heading and divider, and the variant that leads to more information.
 */
import { P1 } from '@/common/theme';
import { LearnMoreSection } from './LearnMoreSection';
import { PillarSection } from './PillarSection';

/**
 * Shared by three examples. On a narrow screen it runs over more than three lines, so
 * `numberOfLines={3}` in the last example has something to cut.
 */
const text =
  'Regular exercise lowers the risk of many diseases of ageing. It strengthens the heart, keeps muscles and bones in ' +
  'shape, lifts the mood and helps you sleep. Aim for at least 30 minutes a day, with a mix of endurance and strength.';

export default {
  'with a heading': (
    <PillarSection title="Weekly Metrics" subtitle="Total Minutes A Day">
      <P1>{text}</P1>
    </PillarSection>
  ),
  'with a subtitle longer than a line': <PillarSection subtitle="Guided Meditations And Breathing Exercises" />,
  'without a heading and divider': (
    <PillarSection showDivider={false}>
      <P1>{text}</P1>
    </PillarSection>
  ),
  'to learn more': (
    <LearnMoreSection
      title="The Science Of"
      subHeader="Activity"
      infoText={text}
      numberOfLines={3}
      learnMoreAction={() => {}}
    />
  ),
};
