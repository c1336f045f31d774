import { randomUUID } from 'node:crypto';
import type { Cloud } from '../cloud';
import { open, Refusal, Reply, type Route } from '../routes';

/** Stores an upload and returns its path. A full URL would break if the port changes at the next start. */
export function keepFile({ store }: Cloud, userId: string, type: string, bytes: Uint8Array): string {
  const id = randomUUID();
  store.uploads.write(id, bytes);
  store.files.put({ id, userId, type });
  return `/v1/files/${id}`;
}

export const addressOf = (cloud: Cloud, path: string) => new URL(path, cloud.address).href;

export const routes: Route[] = [
  open('GET /v1/files/:id', ({ cloud, params }) => {
    const file = cloud.store.files.get(params.id);
    const bytes = file && cloud.store.uploads.read(file.id);
    if (!bytes) throw new Refusal(404, 'NotFound');
    return new Reply(200, bytes, { 'Content-Type': file.type, 'Cache-Control': 'private, max-age=31536000' });
  }),
];
