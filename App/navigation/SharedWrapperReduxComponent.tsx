import {type FunctionComponent, useMemo} from 'react';

import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import type {UserDetail} from '@/core/session/types';

/** The props through which a screen gets the signed-in user. */
export interface AuthState {
  authState: {userDetail: UserDetail | null};
}

/** Renders a screen and adds the signed-in user to its props. */
export function SharedWrapperReduxComponent(props: {tela: FunctionComponent<AuthState>}) {
  const {userDetail} = useGlobalContextService();
  const authState = useMemo(() => ({userDetail}), [userDetail]);
  return <props.tela {...props} authState={authState} />;
}
