import { cachedQuery } from '@/graphql/writes';
import { CircleToEditDocument } from './circleToEdit.generated';

/** What the form edits, with the circle's admins and their invitations. */
export const circleToEdit = cachedQuery(CircleToEditDocument, (id: string) => ({ id }));
