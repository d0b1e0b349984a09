/*
 * Draws the screen given as `tela` with the props it received and adds `authState` from the global
 * context.
 */
import {type FunctionComponent, useMemo} from 'react';

import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import type {UserDetail} from '@/core/session/types';

export interface AuthState {
  authState: {userDetail: UserDetail | null};
}

export function SharedWrapperReduxComponent(props: {tela: FunctionComponent<AuthState>}) {
  const {userDetail} = useGlobalContextService();
  // Keeps the same object until `userDetail` changes, so effects that depend on `authState` don't
  // run at each render.
  const authState = useMemo(() => ({userDetail}), [userDetail]);
  return <props.tela {...props} authState={authState} />;
}
