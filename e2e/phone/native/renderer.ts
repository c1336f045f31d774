/*
 * Stands in for the native side of React's Fabric renderer with a tree of plain objects. React
 * creates and clones nodes through `nativeFabricUIManager` and hands the finished tree to
 * `completeRoot`, which sizes it, indexes it by tag in `shown` and sends new views their first
 * events. Events go the other way: `emit` passes a view's handle to the handler that React has
 * registered. The commands, the commit and the returned functions share the focused view, the
 * keyboard state and the time at which a modal last closed. As a clone replaces its view but keeps
 * the tag, views are compared by tag.
 */
import type { Engine } from '../engine';

/**
 * `size` and `parent` are missing until a commit lays the view out. A clone carries over the old
 * ones until its own commit overwrites them.
 */
export type View = {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  children: View[];
  /** By which React knows the view that an event is for. */
  handle: unknown;
  size?: Size;
  parent?: View;
};

type Size = { width: number; height: number };
type Box = [x: number, y: number, width: number, height: number];
type DispatchEvent = (handle: unknown, type: string, event: object) => void;

/** React renders what an event has changed as soon as JavaScript pauses, and everything else later. */
const priority = { event: 2, default: 32 };
/** How long the window under a modal needs to come to the front again, in milliseconds. */
const windowChange = 50;

export const screen = { width: 390, height: 844 };
const keyboardHeight = 300;
export const insets = { top: 24, bottom: 16, left: 0, right: 0 };

/**
 * A percentage is taken of `whole`, so '50%' of 390 gives 195. Any other text and a missing value
 * give undefined, which lets the `??` in `sizeOf` fall back, while a 0 is kept.
 */
function length(value: unknown, whole: number) {
  if (typeof value === 'string' && value.endsWith('%')) return (Number.parseFloat(value) / 100) * whole;
  return typeof value === 'number' ? value : undefined;
}

/** A rough layout: lists and animations need sizes, but nothing depends on the right ones. */
function sizeOf({ name, props }: View, space: Size): Size {
  const isStretched = props.position === 'absolute' && props.top !== undefined && props.bottom !== undefined;
  // Only matters without a usable `height`. On the whole screen, a view with `flex: 1` becomes 844
  // high, one with `minHeight: 60` becomes 60, and one with neither gets 40.
  const fills = isStretched || props.flex || props.flexGrow || /Screen|SafeAreaProvider|Modal/.test(name);
  return {
    width: length(props.width, space.width) ?? space.width,
    height:
      length(props.height, space.height) ?? (fills ? space.height : (length(props.minHeight, space.height) ?? 40)),
  };
}

/** The native half of React Native's renderer: keeps the views and sends events to them. */
export function createRenderer({ global, send }: Engine, emitDeviceEvent: (event: string, payload: unknown) => void) {
  let root: View[] = [];
  let shown = new Map<number, View>();
  let dispatchEvent: DispatchEvent = () => {};
  let currentPriority = priority.default;
  let focused: View | undefined;
  let isKeyboardOpen = false;
  let modalClosedAt = 0;

  function emit(view: View, type: string, event: object = {}) {
    send(() => {
      // React asks for the priority while its handler runs, through
      // `unstable_getCurrentEventPriority`, so it is raised just around the dispatch.
      currentPriority = priority.event;
      dispatchEvent(view.handle, type, { target: view.tag, ...event });
      currentPriority = priority.default;
    });
  }

  function moveKeyboard(opens: boolean) {
    // The app hears of the keyboard only when it really changes, however often a focus or a modal
    // asks for the same state.
    if (opens === isKeyboardOpen) return;
    isKeyboardOpen = opens;
    const height = opens ? keyboardHeight : 0;
    // Open, the keyboard starts at 844 - 300 = 544; closed, it has no height and starts at the
    // bottom edge, 844.
    const endCoordinates = { screenX: 0, screenY: screen.height - height, width: screen.width, height };
    send(emitDeviceEvent, opens ? 'keyboardDidShow' : 'keyboardDidHide', { duration: 0, endCoordinates });
  }

  // Gives the nearest modal around the view, or the view itself if it is one, and undefined for
  // views of the main window.
  const modalOf = (view?: View): View | undefined =>
    view?.name === 'RCTModalHostView' ? view : view && modalOf(view.parent);
  /** Whether the keyboard opens for this view: a modal is a window of its own, and covers the others. */
  function isInFront(view: View) {
    // `shown` is filled in the order of the tree, so the last modal is the innermost or latest
    // one. Without a modal both tags are undefined and thus equal, which puts the main window in
    // front.
    const top = [...shown.values()].findLast(({ name }) => name === 'RCTModalHostView');
    return modalOf(view)?.tag === top?.tag && Date.now() - modalClosedAt > windowChange;
  }

  // The old field hears of its blur before the new one hears of its focus. Focusing the same view
  // again sends no events but can bring back a keyboard that `hideKeyboard` has closed.
  function focus(view: View) {
    if (focused?.tag !== view.tag) {
      if (focused) emit(focused, 'topBlur');
      focused = view;
      emit(view, 'topFocus');
    }
    if (isInFront(view)) moveKeyboard(true);
  }

  function blur(view: View) {
    // A blur for a field that has already lost the focus must not close the keyboard of its
    // successor.
    if (focused?.tag !== view.tag) return;
    focused = undefined;
    emit(view, 'topBlur');
    moveKeyboard(false);
  }

  /** What Android tells a new view. */
  function welcome(view: View) {
    if (view.name === 'RNCSafeAreaProvider')
      emit(view, 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...screen } });
    if (view.name === 'RCTModalHostView') {
      emit(view, 'topShow');
      // The field that has the focus keeps it.
      moveKeyboard(false);
    }
    if (view.name === 'RNCWebView') {
      // No page is loaded, so a web view reports success as soon as it appears.
      emit(view, 'topLoadingProgress', { url: '', progress: 1 });
      emit(view, 'topLoadingFinish', { url: '', loading: false });
    }
    if (view.name.includes('ExpoImage'))
      emit(view, 'onLoad', { cacheType: 'none', source: { url: '', width: 100, height: 100, mediaType: null } });
  }

  // The old map is kept during the walk, because comparing with it tells which views are new and
  // which modals have gone.
  function completeRoot(_root: number, children: View[]) {
    const previous = shown;
    root = children;
    shown = new Map();
    const layOut = (view: View, space: Size, parent?: View) => {
      const before = previous.get(view.tag);
      const size = sizeOf(view, space);
      // Parents come before their children, whose percentages and full heights refer to the
      // parent's size.
      Object.assign(view, { size, parent });
      shown.set(view.tag, view);
      if (!before) welcome(view);
      // For a new view the widths already differ, as one is undefined, so its first layout is
      // reported and `before.size.height` isn't reached.
      if (view.props.onLayout && (size.width !== before?.size?.width || size.height !== before.size.height))
        emit(view, 'topLayout', { layout: { x: 0, y: 0, ...size } });
      for (const child of view.children) layOut(child, size, view);
    };
    for (const view of root) layOut(view, screen);
    // Has to follow the walk, since `shown` is complete only then. The time starts the wait in
    // `isInFront`.
    for (const { tag, name } of previous.values())
      if (name === 'RCTModalHostView' && !shown.has(tag)) modalClosedAt = Date.now();
    if (focused && !shown.has(focused.tag)) blur(focused);
  }

  // A null removes a prop: `{ color: 'red' }` with the change `{ color: null }` becomes `{}`. The
  // list of children is copied so that appending to the clone leaves the old view as it was.
  const clone = (view: View, changes: object, children: View[]): View => ({
    ...view,
    props: Object.fromEntries(Object.entries({ ...view.props, ...changes }).filter(([, value]) => value !== null)),
    children: [...children],
  });
  // React may hold another clone than the one on show. A view that isn't shown stands for itself.
  const current = (view: View) => shown.get(view.tag) ?? view;
  const box = (view: View): Box => {
    const { width, height } = current(view).size ?? screen;
    return [0, 0, width, height];
  };

  const measuring = {
    getBoundingClientRect: box,
    measure: (view: View, done: (...box: [...Box, number, number]) => void) => done(...box(view), 0, 0),
    measureInWindow: (view: View, done: (...box: Box) => void) => done(...box(view)),
    measureLayout: (view: View, _relativeTo: View, _onFail: unknown, done: (...box: Box) => void) => done(...box(view)),
  };

  global.nativeFabricUIManager = {
    createNode: (tag: number, name: string, _root: number, props: object, handle: unknown): View => ({
      tag,
      name,
      props: { ...props },
      children: [],
      handle,
    }),
    // Starts without children, because React appends the new ones afterwards.
    cloneNodeWithNewChildren: (view: View) => clone(view, {}, []),
    cloneNodeWithNewProps: (view: View, props: object) => clone(view, props, view.children),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => clone(view, props, []),
    createChildSet: () => [],
    appendChild(parent: View, child: View) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (children: View[], child: View) => void children.push(child),
    completeRoot,
    registerEventHandler(handler: DispatchEvent) {
      dispatchEvent = handler;
    },
    // Commands other than these two have no effect.
    dispatchCommand(view: View, command: string) {
      if (command === 'focus') focus(current(view));
      if (command === 'blur') blur(current(view));
    },
    setNativeProps: (view: View, props: object) => void Object.assign(current(view).props, props),
    ...measuring,
    findShadowNodeByTag_DEPRECATED: (tag: number) => shown.get(tag),
    configureNextLayoutAnimation: (_config: unknown, done: () => void) => global.setTimeout(done),
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    unstable_getCurrentEventPriority: () => currentPriority,
    unstable_DefaultEventPriority: priority.default,
    unstable_DiscreteEventPriority: priority.event,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
  };

  /** The module behind a ref to a view. */
  const NativeDOMCxx = {
    ...measuring,
    getInnerSize: (view: View) => box(view).slice(2),
    getScrollSize: (view: View) => box(view).slice(2),
    getScrollPosition: () => [0, 0],
    getOffset: () => [null, 0, 0],
    isConnected: (view: View) => shown.has(view.tag),
  };

  return {
    emit,
    focus,
    blur,
    /** Hides the keyboard as Android's back button does: the field keeps the focus. Returns whether it was open. */
    hideKeyboard() {
      const wasOpen = isKeyboardOpen;
      moveKeyboard(false);
      return wasOpen;
    },
    // A function, because every commit replaces `root`.
    views: () => root,
    modules: { NativeDOMCxx },
  };
}
