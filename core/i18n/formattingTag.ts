/**
 * The tag to format numbers and dates with. The Arabic texts have Arabic-Indic digits, but whether a platform uses them
 * depends on the region, so one screen would show both. Digits that the user has chosen are kept.
 */
export const formattingTag = (languageTag: string) =>
  /^ar\b(?!.*-u-)/i.test(languageTag) ? `${languageTag}-u-nu-arab` : languageTag;
