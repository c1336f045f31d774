import { t } from '@/core/i18n';

type Response = { data?: object | null };
type Accepted<Result extends Response> = Result & {
  data: { [Field in keyof NonNullable<Result['data']>]: NonNullable<NonNullable<Result['data']>[Field]> };
};

const isAccepted = <Result extends Response>(result: Result): result is Accepted<Result> =>
  Object.values(result.data ?? { data: null }).every(Boolean);

/** Rejects if the server has refused a mutation with null or false, as it often does instead of sending an error. */
export async function accepted<Result extends Response>(request: Promise<Result>) {
  const result = await request;
  if (!isAccepted(result)) throw new Error(t('The request was refused.'));
  return result;
}
