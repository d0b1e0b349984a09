import {guarded} from './faults.ts';
import {openRequests} from './network.ts';
import {changes, views, type Node} from './views.ts';

const propsOf = ({handle, props}: Node) => handle.stateNode?.canonical?.currentProps ?? props;
const textOf = ({props, children}: Node): string => `${props.text ?? ''}${children.map(textOf).join(' ')}`;

export const labelOf = (node: Node) =>
  String(propsOf(node)['aria-label'] ?? propsOf(node).accessibilityLabel ?? textOf(node))
    .replace(/\s+/g, ' ')
    .trim();

function happen(node: Node, event: string, nativeEvent: object = {}) {
  const handler = propsOf(node)[event];
  const nothing = () => {};
  if (typeof handler !== 'function') return;
  guarded(handler as (event: object) => void)({
    nativeEvent: {target: node.tag, ...nativeEvent},
    currentTarget: node.tag,
    target: node.tag,
    persist: nothing,
    stopPropagation: nothing,
    preventDefault: nothing,
    isDefaultPrevented: () => false,
  });
}

const moment = () => new Promise(resolve => setTimeout(resolve, 25));

/** Gives up after some three seconds, because some animations never end. */
export async function settled(): Promise<void> {
  for (let moments = 0, quiet = 0; quiet < 4 && moments < 120; moments++) {
    const before = changes();
    await moment();
    quiet = changes() === before && !openRequests() ? quiet + 1 : 0;
  }
}

/** Of several views it returns the last one, which lies on top. */
async function awaited(what: string, fits: (node: Node) => unknown): Promise<Node> {
  for (let moments = 0; moments < 1200; moments++) {
    const node = views().findLast(fits);
    if (node) return node;
    await moment();
  }
  throw new Error(`${what} never came; on the screen: ${views().map(labelOf)[0]}`);
}

export const buttons = () => views().filter(node => propsOf(node).onClick);
export const isTab = (button: Node) => propsOf(button).accessibilityRole === 'tab';

export async function press(button: Node) {
  happen(button, 'onClick');
  await settled();
}

export const pressNamed = async (label: string) =>
  press(await awaited(`"${label}"`, node => propsOf(node).onClick && labelOf(node).startsWith(label)));

async function type(text: string) {
  const field = await awaited('A field', ({view}) => view.includes('TextInput'));
  happen(field, 'onFocus');
  happen(field, 'onChange', {text, eventCount: 1});
  await settled();
}

export async function signIn(username: string, password: string) {
  await pressNamed('Entrar');
  await type(username);
  await pressNamed('Próximo');
  await type(password);
  await pressNamed('Entrar');
}
