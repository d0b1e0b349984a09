/*
 * Gives a screen its operations, its list of clicked items and its dialogs. The state lives here:
 * `ScreenOperations` changes it through the port, the dialogs show it, and their buttons call the
 * operations again.
 */
import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {useContext, useMemo, useState} from 'react';

import {useOnTop} from '@/core/hooks/useOnTop';
import {ScreenAlert, ScreenQuestion} from './ScreenDialogs';
import {ScreenOperations} from './ScreenOperations';
import {type AlertState, initialState} from './screenState';

/** The screen must render `dialogs`, which contain its alert and its question. */
export function useBaseComponent() {
  const navigation = useContext(NavigationContext);
  const params = useContext(NavigationRouteContext)?.params as
    {modal?: Partial<AlertState> | null} | undefined;
  const isOnTop = useOnTop();
  const [{modal, confirmation, idsItensClicado}, setState] = useState(initialState);

  const operations = useMemo(
    () =>
      new ScreenOperations({
        // Merges only one level deep, so a change to `modal` or `confirmation` must bring the
        // whole object.
        change: change =>
          setState(state => ({...state, ...(typeof change === 'function' ? change(state) : change)})),
        isOnTop,
        forgetParameter: () => navigation?.setParams({modal: null}),
      }),
    [isOnTop, navigation],
  );

  // Fields of an alert in the route's parameters win over those in the state.
  const dialogs = (
    <>
      <ScreenAlert {...modal} {...params?.modal} onOk={operations.fecharModal} />
      <ScreenQuestion {...confirmation} onAnswer={operations.answer} />
    </>
  );
  return {...operations, idsItensClicado, dialogs};
}
