/**
 * The tag to format numbers and dates with. The Arabic texts have Arabic-Indic digits, but whether a platform uses them
 * depends on the region, so one screen would show both. Digits that the user has chosen are kept. For Saudi Arabia,
 * Android writes Islamic dates whatever calendar it is asked for, and some of the app's dates are always Gregorian.
 */
export function formattingTag(languageTag: string) {
  if (!/^ar\b/i.test(languageTag)) return languageTag;
  const tag = languageTag.replace(/^ar-SA\b/i, 'ar');
  if (/-u-(.+-)?nu-/i.test(tag)) return tag;
  return /-u-/i.test(tag) ? tag.replace(/-u-/i, '-u-nu-arab-') : `${tag}-u-nu-arab`;
}
