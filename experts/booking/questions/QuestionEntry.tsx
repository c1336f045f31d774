/*
 * Renders a wizard step with a multiline text box that the user may fill in or skip. The text
 * lives in this component's own state, where it sets the box's value and the label of the footer
 * button. One of the given questions, drawn at random, serves as the example in the placeholder.
 * Moving between steps is left to the callbacks from the wizard.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { DialogContent, DialogFooter, FormStep, FormStepHero, type WizardState } from '../../widget/dialog';
import { TextInput } from '../../widget/inputs';
import { stepsLabel, useTranslation } from '../../widget/text';
import { Question } from '../drawings';

/**
 * QuestionPicker has the same root id, so a lookup by it finds either form of the step.
 */
const testIds = { root: 'connect-widget-question-picker-step', question: 'question-text-input' };

type Props = Pick<WizardState, 'goToNextStep' | 'goToStepAtIndex' | 'currentStep' | 'steps'> & { questions: string[] };

/** Asks what the user wants to talk about. The text isn't sent with the booking. */
export const QuestionEntry = Object.assign(
  ({ questions, goToNextStep, goToStepAtIndex, currentStep, steps }: Props) => {
    const { t } = useTranslation();
    // A single character, even a space, turns the button from "Skip" into "Next". Both labels run
    // the same callback.
    const [text, setText] = useState('');
    // Math.random is passed and not called, so React runs it once, on mount. Without the state,
    // each keystroke would bring another example.
    const [choice] = useState(Math.random);
    // With 4 questions and a choice of 0.6, floor(2.4) picks index 2. The choice stays below 1, so
    // the index can't reach the length. An empty list gives undefined, and the general example
    // steps in.
    const example =
      questions[Math.floor(choice * questions.length)] ??
      t('whatShouldIDo', { defaultValue: 'What should I do when...?' });
    return (
      <FormStep testID={testIds.root}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <FormStepHero
            title={t('talkAboutQuestion', { defaultValue: 'What do you want to talk about?' })}
            icon={<Question />}
          />
          <DialogContent>
            <TextInput
              testID={testIds.question}
              multiline
              numberOfLines={5}
              textContentType="none"
              accessibilityLabel={stepsLabel(t, 'Question')}
              placeholder={t('questionPlaceholder', {
                defaultValue: 'e.g., "{{question}}"\nIf you aren\'t sure yet, feel free to skip this for now.',
                question: example,
              })}
              value={text}
              onChangeText={setText}
            />
          </DialogContent>
        </ScrollView>
        <DialogFooter
          steps={steps}
          currentStep={currentStep}
          onStepIndicatorPress={goToStepAtIndex}
          buttonTitle={stepsLabel(t, text ? 'Next' : 'Skip')}
          onButtonPress={goToNextStep}
        />
      </FormStep>
    );
  },
  { testIds },
);
