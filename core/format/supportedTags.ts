import { SupportedLocales } from '@/translations/tables';

/** Dates and numbers speak the languages of the texts: on a device set to Japanese, then Swiss German, the latter. */
export function supportedTags(localeTags: readonly string[]) {
  const supported: readonly string[] = SupportedLocales;
  const tags = localeTags.filter((tag) => supported.includes(tag.split('-')[0] ?? ''));
  return tags.length > 0 ? tags : ['en'];
}
