import type {ReactElement} from 'react';

interface MuralState<T> {
  /** Null if the notices couldn't be loaded. */
  data: readonly T[] | null;
  /** Only true while nothing has been loaded yet. */
  fetching: boolean;
}

/** The home screen passes no `cdShortname`. */
export type MuralSelector<T> = (cdShortname?: string) => {
  state: MuralState<T>;
  customRenderItem: (item: T) => ReactElement | null;
  /** The address of a picture. */
  dsUrlModalAberto?: string;
  setDsUrlModalAberto?: (dsUrl: string | undefined) => void;
};
