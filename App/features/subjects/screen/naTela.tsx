import type {FunctionComponent} from 'react';

import {ScreenFrame} from '@/shared/screens/ScreenFrame';

/** Turns a component that is normally shown in a sheet into a screen of its own. */
export const naTela = <Props extends object>(Conteudo: FunctionComponent<Props>) =>
  function ConteudoNaTela(props: Props) {
    return (
      <ScreenFrame>
        <Conteudo {...props} />
      </ScreenFrame>
    );
  };
