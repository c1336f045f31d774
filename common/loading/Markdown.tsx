import { lazy, Suspense } from 'react';
import { Text } from 'react-native';
import { P1 } from '@/common/theme';
import type { MarkdownProps } from './markdownTypes';

/** The parser is large and loads with the first text. */
const MarkdownView = lazy(() => import('./MarkdownView'));

export const Markdown = (props: MarkdownProps) => (
  <Suspense
    fallback={
      // Keeps the place. Its markup isn't for readers.
      <P1 style={{ opacity: 0 }}>
        <Text style={props.style?.body}>{props.children}</Text>
      </P1>
    }
  >
    <MarkdownView {...props} />
  </Suspense>
);

export const RestrictedMarkdown = (props: Omit<MarkdownProps, 'restricted'>) => <Markdown {...props} restricted />;
