/*
 * Loads a survey's questions over REST and tells whether one of them, at any depth, wants a photo.
 */
import { restApiClient } from '@/core/rest';
import type { SurveyParams } from '../routes';

export type QuestionnaireItem = {
  modifierExtension?: { valueString?: string }[];
  /** Questions can be nested in groups. */
  item?: QuestionnaireItem[];
};

/**
 * A group without a marker of its own matches through a nested question. Missing lists count as
 * empty, so an unmarked leaf ends the recursion with false.
 */
export const asksForPhoto = ({ modifierExtension = [], item = [] }: QuestionnaireItem): boolean =>
  modifierExtension.some(({ valueString }) => valueString === 'photo') || item.some(asksForPhoto);

type Survey = Pick<SurveyParams, 'account' | 'projectId' | 'questionnaire'>;

export async function fetchQuestions({ account, projectId, questionnaire }: Survey) {
  const read = async <Data>(kind: 'responses' | 'surveys', id: string) => {
    const path = ['/survey/projects', encodeURIComponent(projectId), kind, encodeURIComponent(id)].join('/');
    return (await restApiClient.client.get<Data>(path, { headers: { 'Norvale-Account': account } })).data;
  };
  // The given ID belongs to a response, whose reference names the survey, so the two reads can't
  // run in parallel.
  const response = await read<{ questionnaire: { reference: string } }>('responses', questionnaire);
  return (await read<QuestionnaireItem>('surveys', response.questionnaire.reference)).item ?? [];
}
