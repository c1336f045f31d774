import { GraphQLError } from 'graphql';

/** For texts without a limit in the app, such as a person's name. Others download them too, often many at once. */
export const maxShortText = 255;

export function checkLength(text: string | null | undefined, maximum = maxShortText) {
  if (text && text.length > maximum) throw new GraphQLError('This text is too long');
}
