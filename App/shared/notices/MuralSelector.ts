import type {ReactElement} from 'react';

export interface MuralState<T> {
  /** The notices. Null if they couldn't be loaded. */
  data: readonly T[] | null;
  /** True until the first load has ended. */
  fetching: boolean;
}

/**
 * A hook that loads the notices of one board and renders each of them. `cdShortname` names the subject; the home
 * screen passes none.
 */
export type MuralSelector<T> = (cdShortname?: string) => {
  state: MuralState<T>;
  customRenderItem: (item: T) => ReactElement | null;
  /** The address of the picture that is open over the whole screen. */
  dsUrlModalAberto?: string;
  setDsUrlModalAberto?: (dsUrl: string | undefined) => void;
};
