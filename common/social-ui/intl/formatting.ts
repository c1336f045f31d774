/*
 * Formats messages, numbers, dates and relative times for one fixed language. A message is stored
 * as a tree of nodes, and two functions that call each other walk it, passing down the values and
 * the number that the nearest plural has chosen. The result is a plain string unless a tag's
 * function has put an element into it. A change of language needs a new formatting object, since
 * the language and its messages are captured at creation.
 */
import { createElement, Fragment, type ReactNode } from 'react';
import { insertedText } from '@/core/i18n/bidi';
import { formattersOf } from '@/core/i18n/formattersOf';
import { formattingTag } from '@/core/i18n/formattingTag';
import { byOptions } from '@/core/remember';
import { type Language, type MessageId, type MessageNode, messagesOf } from '@/translations/tables';

export type Message = {
  id: MessageId;
  /** The English text. `npm run texts` writes it into the catalogue, where the message is read from. */
  defaultMessage?: string;
};
type TextValues = Record<string, string | number | null | undefined>;
/** A tag's value is a function, which receives what is between, for example, `<strong>` and `</strong>`. */
type RichValues = Record<string, TextValues[string] | ((children: ReactNode) => ReactNode)>;

/** The messages, numbers and times of one language. */
export function createFormatting(language: Language) {
  const messages = messagesOf(language);
  const { numbers, dates } = formattersOf(language);
  const plurals = byOptions((options?: Intl.PluralRulesOptions) => new Intl.PluralRules(language, options));
  const relativeTimes = byOptions((options?: Intl.RelativeTimeFormatOptions) => {
    // The narrow style is clear in English alone: German has "vor 5 m", French "-5 min".
    const isUnclear = options?.style === 'narrow' && language !== 'en';
    return new Intl.RelativeTimeFormat(formattingTag(language), isUnclear ? { ...options, style: 'short' } : options);
  });

  function formatNode(node: MessageNode, values: RichValues, count: number): ReactNode {
    if (node.type === 0) return node.value;
    // Shows the number of the enclosing plural, after its offset, in the digits and grouping of
    // the language.
    if (node.type === 7) return numbers().format(count);
    const value = values[node.value];
    if (node.type === 8) {
      const children = formatNodes(node.children, values, count);
      // Without a function for the tag its content is kept, so the same message can also be read
      // as plain text.
      return typeof value === 'function' ? value(children) : children;
    }
    if (node.type === 1) {
      if (typeof value === 'number') return numbers().format(value);
      // Null, undefined and functions leave no trace in the text.
      return typeof value === 'string' ? insertedText(value, language) : '';
    }
    const number = Number(value) - node.offset;
    // An exact case is compared with the value before the offset, the plural rules with the number
    // after it. For 3 and an offset of 1, "=3" is tried first, then the category of 2, then
    // "other".
    const option = node.options[`=${value}`] ?? node.options[plurals({ type: node.pluralType }).select(number)];
    return formatNodes((option ?? node.options.other)?.value ?? [], values, number);
  }

  function formatNodes(nodes: readonly MessageNode[], values: RichValues, count: number): ReactNode {
    const parts = nodes.map((node) => formatNode(node, values, count));
    // Joining keeps the promise of the string overload. Elements are passed as separate children,
    // so React asks for no keys.
    return parts.every((part) => typeof part === 'string') ? parts.join('') : createElement(Fragment, null, ...parts);
  }

  function formatMessage(message: Message, values?: TextValues): string;
  function formatMessage(message: Message, values: RichValues): ReactNode;
  function formatMessage({ id, defaultMessage = id }: Message, values: RichValues = {}): ReactNode {
    // Falls back to the English message, then to the default text, and finally to the id.
    const nodes = messages[id] ?? messagesOf('en')[id];
    return nodes ? formatNodes(nodes, values, 0) : defaultMessage;
  }

  return {
    language,
    formatMessage,
    formatNumber: (value: number, options?: Intl.NumberFormatOptions) => numbers(options).format(value),
    formatDate: (value: Date | number, options?: Intl.DateTimeFormatOptions) => dates(options).format(value),
    formatRelativeTime: (value: number, unit: Intl.RelativeTimeFormatUnit, options?: Intl.RelativeTimeFormatOptions) =>
      relativeTimes(options).format(value, unit),
  };
}

export type Formatting = ReturnType<typeof createFormatting>;
