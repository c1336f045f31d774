import type { DeviceLocale } from './locale';

/**
 * Finds the tag for the user's languages in order of preference: an exact match, or else one with the same language,
 * such as "de" or "de-DE" for a device set to "de-CH".
 */
export function bestLanguageTag(locales: DeviceLocale[], tags: readonly string[]) {
  for (const { languageTag, languageCode, isRTL } of locales) {
    const match =
      tags.find((tag) => tag.toLowerCase() === languageTag.toLowerCase()) ??
      tags.find((tag) => tag === languageCode) ??
      tags.find((tag) => tag.split('-')[0] === languageCode);
    if (match) return { languageTag: match, isRTL };
  }
  return undefined;
}
