/*
 * Gives the contact steps and buttons their translated labels, with English defaults.
 */
import type { WidgetT } from './useTranslation';

/**
 * The entries are functions, so a label is translated with the caller's `t` when it is asked for.
 * Their keys are also the names that `stepsLabel` accepts.
 */
const labels = {
  Name: (t: WidgetT) => t('name', { defaultValue: 'Name' }),
  Phone: (t: WidgetT) => t('phone', { defaultValue: 'Phone' }),
  Email: (t: WidgetT) => t('email', { defaultValue: 'Email' }),
  Next: (t: WidgetT) => t('next', { defaultValue: 'Next' }),
  Question: (t: WidgetT) => t('yourQuestion', { defaultValue: 'Your Question' }),
  Skip: (t: WidgetT) => t('skip', { defaultValue: 'Skip' }),
  Submit: (t: WidgetT) => t('submit', { defaultValue: 'Submit' }),
};

/** The label of a contact field or of a wizard's button. */
export const stepsLabel = (t: WidgetT, name: keyof typeof labels) => labels[name](t);
