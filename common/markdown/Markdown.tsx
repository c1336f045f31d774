import { type ComponentType, useState } from 'react';
import { Text } from 'react-native';
import { useLoaded } from '@/common/helpers/useLoaded';
import { P1 } from '@/common/theme';
import type { MarkdownProps } from './markdownTypes';

let loadedView: ComponentType<MarkdownProps> | undefined;

/** markdown-it is large, so it loads when the first text is rendered. */
async function loadView() {
  loadedView = (await import('./MarkdownView')).MarkdownView;
  return { View: loadedView };
}

export function Markdown(props: MarkdownProps) {
  const [View] = useState(() => loadedView ?? AwaitedView);
  return <View {...props} />;
}

/** Reserves the text's space while the parser loads, and shows the raw text if that fails. */
function AwaitedView(props: MarkdownProps) {
  const parser = useLoaded(loadView);
  if (parser.kind === 'ready') return <parser.value.View {...props} />;
  return (
    <P1 style={parser.kind === 'loading' && { opacity: 0 }}>
      <Text style={props.style?.body}>{props.children}</Text>
    </P1>
  );
}

export const RestrictedMarkdown = (props: Omit<MarkdownProps, 'restricted'>) => <Markdown {...props} restricted />;
