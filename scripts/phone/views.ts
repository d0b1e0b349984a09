import {textFonts} from '../../plugins/textFonts.ts';
import {report} from './faults.ts';
import {isLinked} from './linked.ts';
import {realm} from './realm.ts';

type Props = Record<string, unknown>;
interface Handle {
  stateNode?: {canonical?: {currentProps?: Props}};
}
export interface Node {
  tag: number;
  view: string;
  props: Props;
  handle: Handle;
  children: Node[];
}

export const window = {width: 412, height: 892, scale: 2.625, fontScale: 1, densityDpi: 420};
const box = [0, 0, window.width, 40] as const;

let drawn = 0;
export const changes = () => drawn;

const roots = new Map<number, Node[]>();

export function views(): Node[] {
  const all = (nodes: Node[]): Node[] => nodes.flatMap(node => [node, ...all(node.children)]);
  return all([...roots.values()].flat());
}

/** Those that the build contains, and those that the app loads while it runs. */
export const fonts = new Set(textFonts.map(({fontFamily}) => fontFamily));

const isText = (view = '') => /Text$|TSpan$|^Paragraph$/.test(view) && view !== 'RCTRawText';

function check(node: Node, parent?: Node) {
  if (node.view === 'RCTRawText' && !isText(parent?.view))
    report(`Text outside a Text: ${JSON.stringify(node.props.text)} in ${parent?.view}`);
  // The native source code names the views of the framework and of Expo's modules without these prefixes.
  if (!isLinked(node.view) && !isLinked(node.view.replace(/^(RCT|ViewManagerAdapter_\w+_)/, '')))
    report(`No native view ${node.view}`);
  const {fontFamily} = node.props;
  if (typeof fontFamily === 'string' && !fonts.has(fontFamily)) report(`No font ${fontFamily}`);
  node.children.forEach(child => check(child, node));
}

const merge = (old: Props | null, changed: Props): Props =>
  Object.fromEntries(Object.entries({...old, ...changed}).filter(([, value]) => value !== null));
const clone = (node: Node, children = node.children, changed: Props = {}): Node => ({
  ...node,
  children: [...children],
  props: merge(node.props, changed),
});

realm.nativeFabricUIManager = {
  createNode(tag: number, view: string, _root: number, props: Props | null, handle: Handle): Node {
    return {tag, view, props: props ?? {}, handle, children: []};
  },
  cloneNode: (node: Node) => clone(node),
  cloneNodeWithNewChildren: (node: Node, children: Node[] = []) => clone(node, children),
  cloneNodeWithNewProps: (node: Node, props: Props) => clone(node, node.children, props),
  cloneNodeWithNewChildrenAndProps: (node: Node, ...[first, second]: [Props] | [Node[], Props]) =>
    Array.isArray(first) ? clone(node, first, second) : clone(node, [], first),
  createChildSet: () => [],
  appendChild(parent: Node, child: Node) {
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (set: Node[], child: Node) => void set.push(child),
  completeRoot(root: number, children: Node[]) {
    drawn++;
    roots.set(root, children);
    children.forEach(child => check(child));
  },
  registerEventHandler() {},
  measure: (_: Node, answer: (...box: number[]) => void) => answer(...box, 0, 0),
  measureInWindow: (_: Node, answer: (...box: number[]) => void) => answer(...box),
  measureLayout: (_: Node, _parent: Node, _fail: unknown, answer: (...box: number[]) => void) =>
    answer(...box),
  getBoundingClientRect: () => box,
  setNativeProps() {},
  dispatchCommand() {},
  setIsJSResponder() {},
  findNodeAtPoint() {},
  configureNextLayoutAnimation() {},
  sendAccessibilityEvent() {},
  compareDocumentPosition: () => 0,
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268435456,
  unstable_getCurrentEventPriority: () => 32,
};

Object.assign(realm, {
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({
    NativeProps: {},
    bubblingEventTypes: {},
    directEventTypes: {},
  }),
});
