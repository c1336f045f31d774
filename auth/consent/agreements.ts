/*
 * Builds the app's licence and privacy agreements as questionnaire forms, each paired with the
 * project under which consent to it is recorded. Both builders take project and version from the
 * configuration and the wording from local texts, then go through one shared function, so the two
 * forms have the same shape. The consent check and the pre-sign-up prompt take both as a list,
 * while the review route shows the licence form alone.
 */
import type { RouteTuple } from '@/common/navigation';
import { APIConfig, AppConfig } from '@/core/config';
import { t } from '@/core/i18n';
import { ReviewEULARoute } from '../routes';
import { licenceText, privacyText } from './agreementTexts';
import type { ConsentProject } from './consentForm';

export const createConsentProject = (
  projectId: string,
  version: string,
  title: string,
  body: string,
  checkboxLabel: string,
): ConsentProject => {
  // Spread into both items below. Their order matters, because consentBody reads the text at index
  // 0 and consentCheckboxLabel the one at index 1.
  const item = { __typename: 'QuestionnaireItem', linkId: null, code: null, option: null } as const;
  return {
    projectId,
    form: {
      __typename: 'Questionnaire',
      id: null,
      title,
      status: 'active',
      resourceType: 'Questionnaire',
      version,
      item: [
        { ...item, type: 'display', required: null, text: body },
        { ...item, type: 'boolean', required: true, text: checkboxLabel },
      ],
    },
  };
};

export function getEULAConsentProject() {
  const { id, version } = AppConfig.select(APIConfig.eulaConfig);
  return createConsentProject(
    id,
    version,
    t('end-user-license-agreement', { defaultValue: 'End User License Agreement' }),
    licenceText(),
    t('agree-to-terms-of-use', { defaultValue: 'I agree to the above terms of use' }),
  );
}

export function getPrivacyConsentProject() {
  const { id, version } = AppConfig.select(APIConfig.consentConfig);
  return createConsentProject(
    id,
    version,
    t('privacy-policy-agreement-header', { defaultValue: 'Privacy Policy Agreement' }),
    privacyText(),
    t('consent-to-privacy-policy', {
      defaultValue:
        'I hereby consent to the processing of my data, including personal data concerning my health and wellness, in accordance with the Norvale Privacy Policy',
    }),
  );
}

/**
 * The forms are built again on each call, so they use the configuration and translations of that
 * moment.
 */
export const getAppConsentProjects = async () => [getEULAConsentProject(), getPrivacyConsentProject()];

/** Shows the licence agreement read-only. */
export const reviewEULARoute = () =>
  [ReviewEULARoute, { forms: [{ form: getEULAConsentProject().form }], cancellable: true }] satisfies RouteTuple;
