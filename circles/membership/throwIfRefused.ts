import { t } from '@/core/i18n';

/** The membership mutations refuse by returning false, not with an error. */
export function throwIfRefused(result: boolean | null | undefined) {
  if (!result) throw new Error(t('The request was refused.'));
}
