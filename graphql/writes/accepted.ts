import { t } from '@/core/i18n';

/** Rejects if the server has refused a mutation with null or false, as it often does instead of sending an error. */
export async function accepted<Result extends { data?: object | null }>(request: Promise<Result>) {
  const result = await request;
  if (!Object.values(result.data ?? {}).every(Boolean)) throw new Error(t('The request was refused.'));
  return result;
}
