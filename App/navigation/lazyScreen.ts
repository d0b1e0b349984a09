import {type ComponentType, createElement, type ReactNode, useEffect, useState} from 'react';

/**
 * A screen that is loaded when it is first opened; it is its file's default export. React's own `lazy` would leave it
 * blank for up to 300 ms after it has come, so that fallbacks don't flicker; there is none here.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<{default: ComponentType<Props>}>,
): (props: Props) => ReactNode {
  let loaded: ComponentType<Props> | undefined;
  return function LazyScreen(props) {
    const [Screen, setScreen] = useState(() => loaded);
    useEffect(() => {
      if (loaded) return;
      load().then(
        file => {
          loaded = file.default;
          setScreen(() => loaded);
        },
        // Thrown while drawing, where an error boundary can catch it.
        error =>
          setScreen(() => {
            throw error;
          }),
      );
    }, []);
    return Screen ? createElement(Screen, props) : null;
  };
}
