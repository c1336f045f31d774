// A page can't intercept the browser's Back button, only observe the result. So the app pushes a few history entries
// with the same URL. When the browser goes back to one, the app goes forward again and treats it as a back press.
//
// Browsers skip entries that were pushed without a user gesture, and Back isn't one. That is why entries are pushed on
// a click or key press, and why the app returns to its entry instead of pushing another.

/** With only one spare entry, a quick second press would leave the app before it had gone forward again. */
const SPARE_ENTRIES = 3;

let isWatching = false;
let isTraversing = false;
let knownLength = 0;

/** `onPress` returns whether it has handled the press; otherwise the browser leaves the app. */
export function watchBrowserBack(onPress: () => boolean) {
  // Without the Navigation API, Back keeps its default behaviour.
  if (!window.navigation) return () => {};
  const watching = new AbortController();
  const { signal } = watching;
  isWatching = true;
  knownLength = history.length;

  async function followTraversal({ navigationType, from }: NavigationCurrentEntryChangeEvent) {
    if (navigationType !== 'traverse' || isTraversing || currentIndex() > from.index) return;
    await traverseTo(from);
    if (onPress()) return;
    await traverseTo(firstEntry());
    history.back();
  }

  navigation.addEventListener('currententrychange', (event) => void followTraversal(event), { signal });
  for (const gesture of ['click', 'keydown']) addEventListener(gesture, addEntries, { capture: true, signal });
  return () => {
    isWatching = false;
    watching.abort();
  };
}

/** Maps the key of an iframe's history entry to the app's entry that was current when it was pushed. */
const pushedFrom = new Map<string | undefined, NavigationHistoryEntry | null>();

/**
 * Iframes share the window's history, and going back through their entries fires no event in the app. Call this after
 * each iframe navigation: it pushes an app entry on top, so that the app and its guards still handle Back.
 */
export function coverFrameEntry(frame: Window) {
  if (!isWatching || !frame.navigation.canGoBack) return;
  // The sandbox doesn't let the iframe go back past the app's entry itself.
  frame.history.back = () => void goBackInFrame(frame);
  const key = frame.navigation.currentEntry?.key;
  if (pushedFrom.has(key)) return;
  pushedFrom.set(key, navigation.currentEntry);
  pushAppEntry();
}

export async function goBackInFrame(frame: Window) {
  if (!isWatching) return frame.history.back();
  if (isTraversing || !frame.navigation.canGoBack) return;
  await traverseTo(pushedFrom.get(frame.navigation.currentEntry?.key));
  frame.navigation.back();
}

function pushAppEntry() {
  history.pushState(null, '');
  knownLength = history.length;
}

function addEntries() {
  if (isTraversing || !navigator.userActivation.isActive) return;
  // A cross-origin iframe doesn't report its entries, but they change `history.length`.
  if (history.length !== knownLength) pushAppEntry();
  const present = currentIndex() - (firstEntry()?.index ?? 0);
  for (let count = present; count < SPARE_ENTRIES; count += 1) pushAppEntry();
}

const currentIndex = () => navigation.currentEntry?.index ?? 0;

/** The entry with which the app was opened, also after a reload. */
const firstEntry = () => navigation.entries().find(({ sameDocument }) => sameDocument);

async function traverseTo(entry?: NavigationHistoryEntry | null) {
  isTraversing = true;
  // Retry, because another Back press cancels the traversal.
  for (let tries = 0; entry && currentIndex() !== entry.index && tries <= SPARE_ENTRIES; tries += 1) {
    const { committed, finished } = navigation.traverseTo(entry.key);
    await Promise.allSettled([committed, finished]);
  }
  isTraversing = false;
}
