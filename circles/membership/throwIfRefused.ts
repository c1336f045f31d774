import { t } from '@/core/i18n';

/** The membership mutations refuse by returning false, not with an error. */
export function throwIfRefused(result: boolean | null | undefined) {
  if (!result) throw new Error(t('7793f5e86b7a0c3faafbdb3b1e777b3d', { defaultValue: 'The request was refused.' }));
}
