import { formattersOf } from './formattersOf';
import { namespaces } from './NamespaceLoader';

const namedFormats: Record<string, Intl.DateTimeFormatOptions> = {
  'h:mm': { hour: 'numeric', minute: 'numeric' },
  dddd: { weekday: 'long' },
};

/** `{name}` or `{name, date, dddd}`. The tables are shared with i18next, so their placeholders have double braces. */
const placeholder = /\{\{?\s*(\w+)\s*(?:,\s*(\w+)\s*(?:,\s*([\w:]+)\s*)?)?\}\}?/g;

let locale = 'en';

/** Chooses the locale of `formatTrackTileMessage`. A regional tag, such as "pt-BR", reads its language's table. */
export function setupTrackTileTranslations(language: string) {
  locale = language;
}

/** Formats a track tile message in ICU syntax. Falls back to the source message if the id has no translation. */
export function formatTrackTileMessage(
  id: string,
  source: string,
  values: Record<string, string | number | Date> = {},
) {
  const { numbers, dates } = formattersOf(locale);
  const table = namespaces['track-tile-ui']?.(locale.replace(/-.*/, ''))?.();
  return (table?.[id] || source).replace(placeholder, (whole, name: string, type?: string, format = '') => {
    const value = values[name] ?? whole;
    if (typeof value === 'string') return value;
    if (typeof value === 'number' && type !== 'date' && type !== 'time') return numbers().format(value);
    return dates(namedFormats[format] ?? (type === 'time' ? { timeStyle: 'medium' } : {})).format(value);
  });
}
