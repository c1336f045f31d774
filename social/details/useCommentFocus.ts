import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { isKeyboardShown, onKeyboardChange } from '@/platform/views/keyboard';

/** The time that the list needs to lay out new rows, or to shrink above the keyboard. */
const layoutDelay = 200;
/** For how long the list must keep its height until it counts as fully rendered. */
const settlingTime = 3000;

type Request = { id?: string; delay: number; needsKeyboard?: boolean };

/** Scrolls to the end of the list, where the newest comments are, and highlights a row. */
export function useCommentFocus<Row>() {
  const list = useRef<FlatList<Row>>(null);
  const [highlightedId, setHighlightedId] = useState<string>();
  const [request, setRequest] = useState<Request>();

  const listHeight = useRef(0);
  const followsUntil = useRef(0);
  const scrollToEnd = useStableCallback(() => {
    followsUntil.current = Date.now() + settlingTime;
    // The list's own `scrollToEnd` goes to where it expects the last row, which may not have been measured yet.
    list.current?.scrollToOffset({ offset: listHeight.current, animated: true });
  });

  useEffect(() => {
    if (!request) return;
    if (request.needsKeyboard && !isKeyboardShown()) {
      return onKeyboardChange((isShown) => isShown && setRequest({ ...request, needsKeyboard: false }));
    }
    const timer = setTimeout(() => {
      scrollToEnd();
      setHighlightedId(request.id);
    }, request.delay);
    return () => clearTimeout(timer);
  }, [request, scrollToEnd]);

  const letGo = () => {
    followsUntil.current = 0;
  };

  return {
    list,
    /**
     * For the list. It only estimates the height of rows that it has yet to render, so in a long thread its end moves
     * away while it scrolls there.
     */
    followEnd: {
      onContentSizeChange(_: number, height: number) {
        listHeight.current = height;
        if (Date.now() < followsUntil.current) scrollToEnd();
      },
      onTouchStart: letGo,
      onWheel: letGo,
    },
    highlightedId,
    focusComment: (id?: string) => setRequest({ id, delay: layoutDelay }),
    focusCommentAboveKeyboard: (id: string) => setRequest({ id, delay: 2 * layoutDelay, needsKeyboard: true }),
  };
}
