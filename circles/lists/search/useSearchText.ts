/*
 * Holds the live text of the search field beside a copy that follows after a pause. The field
 * shows the live text, while searches see only the copy.
 */
import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { Analytics, Events } from '@/core/analytics';

export const searchDebounceTime = 500;
const minTermLength = 3;

const animateLayout = () =>
  LayoutAnimation.configureNext({
    duration: 200,
    create: { type: 'easeOut', property: 'opacity' },
    delete: { type: 'easeIn', property: 'opacity' },
  });

/** The state of the search field. `terms` is its text after a pause in typing, once that is long enough. */
export function useSearchText() {
  const [isActive, setIsActive] = useState(false);
  const [text, setText] = useState('');
  const [settledText, setSettledText] = useState('');

  // Each change cancels the previous timer. With changes at 0 and 200 ms, only the second text
  // settles, at 700 ms.
  useEffect(() => {
    const timer = setTimeout(() => setSettledText(text), searchDebounceTime);
    return () => clearTimeout(timer);
  }, [text]);

  function onFocus() {
    animateLayout();
    void Analytics.track(Events.circle.searchBarTapped, { screen: 'PublicCirclesList' });
    setIsActive(true);
  }

  // Clearing the field ends the search at once, because `terms` needs `isActive` as well as the
  // settled text.
  function onChangeText(next: string) {
    if (!next) animateLayout();
    setIsActive(next !== '');
    setText(next);
  }

  return {
    isActive,
    terms: isActive && settledText.length >= minTermLength ? settledText : undefined,
    field: { value: text, onFocus, onChangeText },
  };
}
