/*
 * Renders a wizard step as a column of topic buttons: the given questions, then one for anything
 * else. A press reports the topic to analytics and moves the wizard on. The choice isn't stored,
 * so no button is ever drawn as selected, and the step needs no footer button to confirm it.
 */
import { ScrollView, Text } from 'react-native';
import { buildEventData, useAnalyticsContext } from '../../widget/analytics';
import { DialogContent, FormStep, FormStepHero, type WizardState } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import { makeStyles, OutlinedButton } from '../../widget/theme';
import { Question } from '../drawings';

const testIds = { root: 'connect-widget-question-picker-step', question: 'question-picker-item' };

type Props = Pick<WizardState, 'goToNextStep'> & { questions: string[] };

/** Asks which topic the user wants to talk about. The topic isn't sent with the booking. */
export const QuestionPicker = Object.assign(
  ({ goToNextStep, questions }: Props) => {
    const { t } = useTranslation();
    const styles = useStyles();
    const { onAnalyticsEvent } = useAnalyticsContext();
    // The general topic comes last, and is the only button when `questions` is empty. Each topic
    // is also the React key of its button, so the texts must differ from one another and from the
    // general one.
    const topics = [...questions, t('haveDifferentQuestion', { defaultValue: 'I have a different question...' })];

    // Serves the general topic too. The event carries the text as the user saw it, so that topic
    // is reported in its translated form.
    function choose(topic: string) {
      onAnalyticsEvent(buildEventData({ eventAction: `questionPicker - question selected: '${topic}'` }));
      // The topic isn't handed over: the next step is the same whichever button was pressed.
      goToNextStep();
    }

    return (
      <FormStep testID={testIds.root}>
        <ScrollView>
          <FormStepHero
            style={styles.hero}
            title={t('whatToTalkAbout', { defaultValue: 'What do you want to talk about?' })}
            icon={
              <>
                <Text style={styles.choose}>{t('chooseATopic', { defaultValue: 'Choose a topic below' })}</Text>
                <Question />
              </>
            }
          />
          <DialogContent style={styles.topics}>
            {topics.map((topic) => (
              <OutlinedButton key={topic} testID={testIds.question} title={topic} onPress={() => choose(topic)} />
            ))}
          </DialogContent>
        </ScrollView>
      </FormStep>
    );
  },
  { testIds },
);

const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  hero: { borderBottomWidth: 1, borderColor: palette.divider },
  choose: { ...typography.body2, color: palette.black.main, textAlign: 'center', marginBottom: spacing(2.5) },
  topics: { gap: spacing(1.5), paddingTop: spacing(2) },
}));
