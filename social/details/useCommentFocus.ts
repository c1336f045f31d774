import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { isKeyboardShown, onKeyboardChange } from '@/platform/views/keyboard';

/** The time that the list needs to lay out new rows, or to shrink above the keyboard. */
const layoutDelay = 200;

type Request = { id?: string; delay: number; needsKeyboard?: boolean };

/** Scrolls to the end of the list, where the newest comments are, and highlights a row. */
export function useCommentFocus<Row>() {
  const list = useRef<FlatList<Row>>(null);
  const [highlightedId, setHighlightedId] = useState<string>();
  const [request, setRequest] = useState<Request>();

  useEffect(() => {
    if (!request) return;
    if (request.needsKeyboard && !isKeyboardShown()) {
      return onKeyboardChange((isShown) => isShown && setRequest({ ...request, needsKeyboard: false }));
    }
    const timer = setTimeout(() => {
      list.current?.scrollToEnd({ animated: true });
      setHighlightedId(request.id);
    }, request.delay);
    return () => clearTimeout(timer);
  }, [request]);

  return {
    list,
    highlightedId,
    focusComment: (id?: string) => setRequest({ id, delay: layoutDelay }),
    focusCommentAboveKeyboard: (id: string) => setRequest({ id, delay: 2 * layoutDelay, needsKeyboard: true }),
  };
}
