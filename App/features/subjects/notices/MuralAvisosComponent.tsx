/*
 * Shows a placeholder while the selector is fetching, and nothing otherwise.
 */
import {MuralAvisosPlaceHolderComponent} from './MuralAvisosPlaceHolderComponent';
import type {SelectorMural} from './SelectorMural';

interface Props<T> {
  /**
   * A hook, so it must stay the same between renders.
   */
  selector: SelectorMural<T>;
  disciplina?: {cdShortname?: string};
}

export function MuralAvisosComponent<T>({selector: useSelector, disciplina}: Props<T>) {
  const {state} = useSelector(disciplina?.cdShortname);
  return state.fetching ? <MuralAvisosPlaceHolderComponent /> : null;
}
