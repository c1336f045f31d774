import type { Seed, Survey } from '../rows';
import { mayaId } from './people';

const weekly: Survey = {
  id: 'survey-weekly',
  title: 'Weekly Check-in',
  description: 'Four short questions about your week.',
  item: [
    {
      linkId: 'mood',
      text: 'How was your week?',
      type: 'choice',
      required: true,
      option: ['Great', 'Good', 'So-so', 'Hard'],
    },
    {
      linkId: 'sleep',
      text: 'How well did you sleep?',
      type: 'choice',
      required: true,
      option: ['Very well', 'Well', 'Badly'],
    },
    { linkId: 'help', text: 'What helped you most?', type: 'text' },
    {
      linkId: 'meals',
      text: 'Your meals',
      type: 'group',
      item: [
        {
          linkId: 'photo',
          text: 'A photo of a meal that you liked',
          type: 'attachment',
          modifierExtension: [{ valueString: 'photo' }],
        },
      ],
    },
  ],
};

export const surveys = (accountId: string, projectId: string): Seed => ({
  surveys: [weekly],
  surveyResponses: [
    {
      id: 'response-weekly',
      projectId,
      patientId: `${mayaId}-${accountId}`,
      surveyId: weekly.id,
      status: 'in-progress',
      meta: { tag: [] },
    },
  ],
});
