import type { DeviceLocale } from './locale';

/** A tag fits by itself, else by its language: "de" or "de-DE" fit a device set to "de-CH". */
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
