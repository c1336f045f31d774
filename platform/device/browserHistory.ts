// A page can't listen to the browser's Back, only to its result. So the app keeps a few history entries of its own,
// all with the same URL. When the browser steps back onto one, the app steps forward again and treats it as a press.
//
// Browsers skip entries that were pushed without a user gesture, and Back isn't one. That is why entries are pushed
// on a click or a key, and why the app returns to its entry instead of pushing another.

/** With a single one, a second press that comes before the app has returned would leave it. */
const SPARE_ENTRIES = 3;

let isWatching = false;
let isTraversing = false;
let knownLength = 0;

/** `onPress` returns whether it has handled the press; otherwise the browser leaves the app. */
export function watchBrowserBack(onPress: () => boolean) {
  // Without the Navigation API the browser keeps its own Back.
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

/** By the key of a frame's entry, the app's entry from which the frame pushed it. */
const pushedFrom = new Map<string | undefined, NavigationHistoryEntry | null>();

/**
 * Frames share the window's history, and Back through their entries tells the app nothing. Called after each of a
 * frame's navigations, this puts an entry of the app on top, so that Back stays with the app and its guards.
 */
export function coverFrameEntry(frame: Window) {
  if (!isWatching || !frame.navigation.canGoBack) return;
  // The sandbox doesn't let the page step over the app's entry by itself.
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
  // A frame of another origin doesn't report its entries, but they show in the length.
  if (history.length !== knownLength) pushAppEntry();
  const present = currentIndex() - (firstEntry()?.index ?? 0);
  for (let count = present; count < SPARE_ENTRIES; count += 1) pushAppEntry();
}

const currentIndex = () => navigation.currentEntry?.index ?? 0;

/** The entry with which the app was opened, also after a reload. */
const firstEntry = () => navigation.entries().find(({ sameDocument }) => sameDocument);

async function traverseTo(entry?: NavigationHistoryEntry | null) {
  isTraversing = true;
  // A further press cancels the traversal.
  for (let tries = 0; entry && currentIndex() !== entry.index && tries <= SPARE_ENTRIES; tries += 1) {
    const { committed, finished } = navigation.traverseTo(entry.key);
    await Promise.allSettled([committed, finished]);
  }
  isTraversing = false;
}
