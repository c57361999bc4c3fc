import type { Engine } from './engine';

const WIDTH = 390;

/** A view that React Native has laid on the screen. */
export type View = {
  tag: number;
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each view has properties of its own
  props: Record<string, any>;
  handle: unknown;
  children: View[];
};

/** react-native-worklets asks for this key to see that it must not copy an object. */
const ENGINE_OBJECT = { REANIMATED_MAGIC_KEY: true };

type Event = (handle: unknown, type: string, payload: unknown) => void;

/**
 * The screen, on which a player sees, presses and types. There is no layout: a view that measures itself gets a
 * plausible size. `judge` is called with each view's props, `onChange` after each change.
 */
export function createScreen(
  engine: Engine,
  judge: (view: string, props: View['props']) => void,
  onChange: () => void,
) {
  let sendEvent: Event = () => {};
  const roots = new Map<number, View[]>();
  const measured = new Set<number>();

  const clone = (view: View, props: View['props'] | null, children: View[]): View => {
    if (props) judge(view.name, props);
    return { ...view, props: { ...view.props, ...props }, children };
  };

  const send = (view: View, type: string, payload = {}) =>
    engine.guard(sendEvent)(view.handle, type, engine.own({ target: view.tag, ...payload }));

  function tellSize(view: View) {
    if (!view.props.onLayout || measured.has(view.tag)) return;
    measured.add(view.tag);
    const layout = { x: 0, y: 0, width: WIDTH, height: view.name === 'RCTScrollView' ? 700 : 100 };
    engine.later(() => send(view, 'topLayout', { layout }));
  }

  /** React Native's UIManagerBinding.cpp. */
  const manager = {
    createNode(tag: number, name: string, _root: number, props: View['props'], handle: unknown): View {
      judge(name, props);
      return { tag, name, props: { ...props }, handle, children: [], ...ENGINE_OBJECT };
    },
    cloneNodeWithNewChildren: (view: View) => clone(view, null, []),
    cloneNodeWithNewProps: (view: View, props: View['props']) => clone(view, props, [...view.children]),
    cloneNodeWithNewChildrenAndProps: (view: View, props: View['props']) => clone(view, props, []),
    createChildSet: () => [],
    appendChild(parent: View, child: View) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(root: number, children: View[]) {
      roots.set(root, children);
      for (const view of children.flatMap((child) => listAll(child))) tellSize(view);
      onChange();
    },
    registerEventHandler(handler: Event) {
      sendEvent = handler;
    },
    /** Like the binding it looks only below the first child of each root. */
    findShadowNodeByTag_DEPRECATED: (tag: number) =>
      [...roots.values()]
        .flatMap(([first]) => (first ? listAll(first) : []))
        .find((view) => view.tag === tag) ?? null,
    dispatchCommand() {},
    sendAccessibilityEvent() {},
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  return {
    manager,
    send,
    /** Everything that a player can see. */
    list: () => withoutCovered([...roots.values()].flat().flatMap((view) => listAll(view, isShown))),
  };
}

/** Covered screens and tabs that are not selected stay in the tree. */
const isCovered = ({ name, props }: View) =>
  /^RNS(Modal)?Screen$/.test(name) && (props['aria-hidden'] === true || props.activityState === 0);
const isShown = (view: View) => view.props.display !== 'none' && !isCovered(view);

/** An iPhone's modal screen lies over everything else, except layers of their own such as dialogs. */
function withoutCovered(views: View[]): View[] {
  const modal = views.findLast(({ name }) => name === 'RNSModalScreen');
  if (!modal) return views;
  const layers = views.filter(({ name }) => name === 'RNSFullWindowOverlay');
  const seen = new Set([modal, ...layers].flatMap((view) => listAll(view, isShown)));
  return views.filter((view) => seen.has(view) || listAll(view).includes(modal));
}

/** The view and everything inside it, what lies on top last. */
export function listAll(view: View, isListed = (_: View) => true, found: View[] = []): View[] {
  if (isListed(view)) {
    found.push(view);
    for (const child of view.children) listAll(child, isListed, found);
  }
  return found;
}
