/*
 * Builds the seed rows for a weekly survey and for one unfinished response to it, made for the
 * account and project that the caller passes in.
 */
import type { Seed, Survey } from '../rows';
import { t } from '../texts';
import { mayaId } from './people';

/**
 * Only mood and sleep are required. The photo question is nested in the meals group, so a search
 * of the top-level items doesn't find it.
 */
const weekly: Survey = {
  id: 'survey-weekly',
  title: t('Weekly Check-in'),
  description: t('Four short questions about your week.'),
  item: [
    {
      linkId: 'mood',
      text: t('How was your week?'),
      type: 'choice',
      required: true,
      option: [t('Great'), t('Good'), t('So-so'), t('Hard')],
    },
    {
      linkId: 'sleep',
      text: t('How well did you sleep?'),
      type: 'choice',
      required: true,
      option: [t('Very well'), t('Well'), t('Badly')],
    },
    { linkId: 'help', text: t('What helped you most?'), type: 'text' },
    {
      linkId: 'meals',
      text: t('Your meals'),
      type: 'group',
      item: [
        {
          linkId: 'photo',
          text: t('A photo of a meal that you liked'),
          type: 'attachment',
          modifierExtension: [{ valueString: 'photo' }],
        },
      ],
    },
  ],
};

/**
 * The response holds no answers yet. Its surveyId is read from weekly, so the link survives a
 * change of that id, and its patientId differs by account.
 */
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
