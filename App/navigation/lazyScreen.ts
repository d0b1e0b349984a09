import {lazy, type ComponentType, type ReactNode} from 'react';

/** A screen that is loaded when it is first opened; it is its file's default export. */
export const lazyScreen = <Props extends object>(
  load: () => Promise<{default: ComponentType<Props>}>,
): ((props: Props) => ReactNode) => lazy(load) as (props: Props) => ReactNode;
