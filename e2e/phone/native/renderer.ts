import type { Engine } from '../engine';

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

export const screen = { width: 390, height: 844 };
const keyboardHeight = 300;
export const insets = { top: 24, bottom: 16, left: 0, right: 0 };

function length(value: unknown, whole: number) {
  if (typeof value === 'string' && value.endsWith('%')) return (Number.parseFloat(value) / 100) * whole;
  return typeof value === 'number' ? value : undefined;
}

/** A rough layout: lists and animations need sizes, but nothing depends on the right ones. */
function sizeOf({ name, props }: View, space: Size): Size {
  const isStretched = props.position === 'absolute' && props.top !== undefined && props.bottom !== undefined;
  const fills = isStretched || props.flex || props.flexGrow || /Screen|SafeAreaProvider|Modal/.test(name);
  return {
    width: length(props.width, space.width) ?? space.width,
    height:
      length(props.height, space.height) ?? (fills ? space.height : (length(props.minHeight, space.height) ?? 40)),
  };
}

/** The native half of React Native's renderer: keeps the views and sends events to them. */
export function createRenderer({ global, later }: Engine, emitDeviceEvent: (event: string, payload: unknown) => void) {
  let root: View[] = [];
  let shown = new Map<number, View>();
  let dispatchEvent: DispatchEvent = () => {};

  function moveKeyboard(isShown: boolean) {
    const height = isShown ? keyboardHeight : 0;
    const endCoordinates = { screenX: 0, screenY: screen.height - height, width: screen.width, height };
    emitDeviceEvent(isShown ? 'keyboardDidShow' : 'keyboardDidHide', { duration: 0, endCoordinates });
  }

  function emit(view: View, type: string, event: object = {}) {
    if (type === 'topFocus' || type === 'topBlur') later(moveKeyboard, type === 'topFocus');
    later(() => dispatchEvent(view.handle, type, { target: view.tag, ...event }));
  }

  /** What Android tells a new view. */
  function welcome(view: View) {
    if (view.name === 'RNCSafeAreaProvider')
      emit(view, 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...screen } });
    if (view.name === 'RCTModalHostView') emit(view, 'topShow');
    if (view.name === 'RNCWebView') {
      emit(view, 'topLoadingProgress', { url: '', progress: 1 });
      emit(view, 'topLoadingFinish', { url: '', loading: false });
    }
    if (view.name.includes('ExpoImage'))
      emit(view, 'onLoad', { cacheType: 'none', source: { url: '', width: 100, height: 100, mediaType: null } });
  }

  function completeRoot(_root: number, children: View[]) {
    const previous = shown;
    root = children;
    shown = new Map();
    const layOut = (view: View, space: Size, parent?: View) => {
      const before = previous.get(view.tag);
      const size = sizeOf(view, space);
      Object.assign(view, { size, parent });
      shown.set(view.tag, view);
      if (!before) welcome(view);
      if (view.props.onLayout && (size.width !== before?.size?.width || size.height !== before.size.height))
        emit(view, 'topLayout', { layout: { x: 0, y: 0, ...size } });
      for (const child of view.children) layOut(child, size, view);
    };
    for (const view of root) layOut(view, screen);
  }

  const clone = (view: View, changes: object, children: View[]): View => ({
    ...view,
    props: Object.fromEntries(Object.entries({ ...view.props, ...changes }).filter(([, value]) => value !== null)),
    children: [...children],
  });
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
    dispatchCommand(view: View, command: string) {
      if (command === 'focus') emit(current(view), 'topFocus');
      if (command === 'blur') emit(current(view), 'topBlur');
    },
    setNativeProps: (view: View, props: object) => void Object.assign(current(view).props, props),
    ...measuring,
    findShadowNodeByTag_DEPRECATED: (tag: number) => shown.get(tag),
    configureNextLayoutAnimation: (_config: unknown, done: () => void) => global.setTimeout(done),
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    unstable_getCurrentEventPriority: () => 32,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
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

  return { emit, views: () => root, modules: { NativeDOMCxx } };
}
