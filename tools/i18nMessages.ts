import { isLiteralElement, isPoundElement, type MessageFormatElement, parse } from '@formatjs/icu-messageformat-parser';

/** The source of the module with a language's parsed messages, one per line. */
export function compiledMessages(messages: Record<string, string>) {
  const lines = Object.entries(messages).map(
    ([id, text]) => `  ${JSON.stringify(id)}: ${JSON.stringify(parse(text))},`,
  );
  return `// Generated from messages.json by "npm run texts". Do not edit.
import type { CompiledMessages } from '../tables';

export const messages: CompiledMessages = {
${lines.join('\n')}
};
`;
}

const namesIn = (elements: MessageFormatElement[]): string[] =>
  elements.flatMap((element) => [
    ...(isLiteralElement(element) || isPoundElement(element) ? [] : [element.value]),
    ...('children' in element ? namesIn(element.children) : []),
    ...('options' in element ? Object.values(element.options).flatMap(({ value }) => namesIn(value)) : []),
  ]);

export const argumentsOf = (text: string) => [...new Set(namesIn(parse(text)))].sort();
