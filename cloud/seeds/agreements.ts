/*
 * Provides the licence and privacy agreements in two shapes: as pages to read, looked up by page
 * name, and as consent forms, chosen by project id. Both shapes share the same text constants, so
 * a page and its form show the same wording. The texts are resolved once, when the module loads.
 */
import { agreements } from '@/core/config/identifiers';
import { t } from '../texts';

/** A consent form: the text, then the question. */
export const consentForm = (id: string, version: string, title: string, text: string, question: string) => ({
  id,
  title,
  version,
  status: 'active',
  resourceType: 'Questionnaire',
  item: [
    { linkId: 'text', type: 'display', text },
    { linkId: 'acceptance', type: 'boolean', required: true, text: question },
  ],
});

/**
 * Appears in both the `eula` page and the licence form. The form's version comes from
 * `agreements`, so editing this text leaves the version as it is.
 */
const licence = t('licence', {
  defaultValue: `### Using the app

This app supports healthy habits. It does not replace the advice of a doctor.

- Talk to a doctor before you fast if you are pregnant, under 18, or take medication.
- Be kind in what you post. We remove hurtful content.

### Your account

Keep your password to yourself. Write to us if you want to close your account.`,
});

const privacy = t('privacy', {
  defaultValue: `### What we keep

We keep what you record in the app: your habits, measurements and answers.

### Who sees it

Only you, and the research projects that you have joined. You can leave a project at any time.

### Your rights

You can ask for a copy of your data, or have all of it deleted.`,
});

/** Keyed by page name. */
export const agreementTexts: Record<string, { title: string; text: string }> = {
  eula: { title: t('End User License Agreement'), text: licence },
  'privacy-policy': { title: t('Privacy Policy'), text: privacy },
};

/**
 * `agreementForm` picks by position, so the licence must stay first. `as const` keeps the array a
 * fixed pair for the type checker.
 */
const forms = [
  consentForm(
    'form-licence',
    agreements.licence.version,
    t('End User License Agreement'),
    licence,
    t('I agree to the above terms of use'),
  ),
  consentForm(
    'form-privacy',
    agreements.privacy.version,
    t('Privacy Policy Agreement'),
    privacy,
    t(
      'I hereby consent to the processing of my data, including personal data concerning my health and wellness, in accordance with the Norvale Privacy Policy',
    ),
  ),
] as const;

/**
 * Any id other than the licence's gets the privacy form, even an unknown one; nothing is thrown.
 */
export const agreementForm = (projectId: string) => (projectId === agreements.licence.id ? forms[0] : forms[1]);
