/*
 * Goes from the cheapest check to the permission prompt and stops as soon as nothing is left to
 * ask. Failures end as console warnings, so the survey continues without waiting for the result.
 */
import { t } from '@/core/i18n';
import { reducedFailure } from '@/core/monitoring';
import { arePhotosAllowed, askForPhotos } from '@/platform/media/photoPermissions';
import { showAlert } from '@/platform/views/dialogs';
import { asksForPhoto, type QuestionnaireItem } from './photoQuestions';

/** Requests photo permissions for the survey's page, if it has a photo question. */
export async function allowPhotos(fetchQuestions: () => Promise<QuestionnaireItem[]>) {
  try {
    if (await arePhotosAllowed()) return;
    // A failed fetch counts as a survey without questions: the user sees neither a prompt nor an
    // alert.
    const questions = await fetchQuestions().catch((failure) => {
      console.warn('Error occurred fetching survey for photos evaluation', reducedFailure(failure));
      return [];
    });
    if (!questions.some(asksForPhoto)) return;
    if (await askForPhotos()) return;
    console.warn('The survey may not use the camera and the photo library');
    showAlert(
      t('Missing Permissions'),
      t('This feature may not work as intended without allowing Camera and Photo Library permissions.'),
    );
  } catch (failure) {
    console.warn('Error occurred requesting camera and storage permissions', reducedFailure(failure));
  }
}
