import {type FunctionComponent, useMemo} from 'react';

import {useGlobalContextService} from '../core/session/GlobalContextProvider';
import type {UserDetail} from '../core/session/types';

/** What the older screens take the signed-in user from. */
export interface AuthState {
  authState: {userDetail: UserDetail | null};
}

/** Draws a screen with the signed-in user beside its own properties. */
export function SharedWrapperReduxComponent(props: {tela: FunctionComponent<AuthState>}) {
  const {userDetail} = useGlobalContextService();
  const authState = useMemo(() => ({userDetail}), [userDetail]);
  return <props.tela {...props} authState={authState} />;
}
