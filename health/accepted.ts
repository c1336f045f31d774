/** Rejects for a write that the server has refused. It answers such a write with null or false, and without an error. */
export async function accepted<Result extends { data?: object | null }>(request: Promise<Result>) {
  const result = await request;
  if (!Object.values(result.data ?? {}).every(Boolean)) throw new Error('The server has refused the change');
  return result;
}
