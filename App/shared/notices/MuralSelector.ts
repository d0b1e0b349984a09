import type {ReactElement} from 'react';

export interface MuralState<T> {
  /** Nothing after a failure. */
  data: readonly T[] | null;
  /** Until the first load has ended. */
  fetching: boolean;
}

/** The hook that loads the items of one notice board and draws each. The home screen has no short name. */
export type MuralSelector<T> = (cdShortname?: string) => {
  state: MuralState<T>;
  customRenderItem: (item: T) => ReactElement | null;
  /** The picture shown full screen. */
  dsUrlModalAberto?: string;
  setDsUrlModalAberto?: (dsUrl: string | undefined) => void;
};
