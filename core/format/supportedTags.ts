import { formattingTag } from '@/core/i18n/formattingTag';
import { availableLanguages } from '@/core/i18n/language';

/** Limits formatting to the app's languages: a device set to Japanese, then Swiss German, gets Swiss German. */
export function supportedTags(localeTags: readonly string[]) {
  const supported: readonly string[] = availableLanguages();
  const tags = localeTags.filter((tag) => supported.includes(tag.split('-')[0] ?? ''));
  return tags.length > 0 ? tags.map(formattingTag) : ['en'];
}
