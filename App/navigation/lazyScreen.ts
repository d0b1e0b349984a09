import {type ComponentType, createElement, type ReactNode, useEffect, useState} from 'react';

/** React's `lazy` would keep the screen blank for up to 300 milliseconds after the file has arrived. */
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
        // Thrown during rendering, so that the nearest error boundary catches it.
        error =>
          setScreen(() => {
            throw error;
          }),
      );
    }, []);
    return Screen ? createElement(Screen, props) : null;
  };
}
