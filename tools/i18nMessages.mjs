import { parse } from '@formatjs/icu-messageformat-parser';

/** The source of the module with a language's parsed messages, one per line. */
export function compiledMessages(messages) {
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

const namesIn = (nodes) =>
  nodes.flatMap(({ type, value, children, options }) => [
    ...(type === 0 ? [] : [value]),
    ...namesIn(children ?? []),
    ...Object.values(options ?? {}).flatMap((option) => namesIn(option.value)),
  ]);

/** The names of all arguments and tags of a message. */
export const argumentsOf = (text) => [...new Set(namesIn(parse(text)))].filter(Boolean).sort();
