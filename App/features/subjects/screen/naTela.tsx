/*
 * Wraps a screen's component in the shared frame and passes its props through unchanged.
 */
import type {FunctionComponent} from 'react';

import {ScreenFrame} from '@/shared/screens/ScreenFrame';

export const naTela = <Props extends object>(Conteudo: FunctionComponent<Props>) =>
  function ConteudoNaTela(props: Props) {
    return (
      <ScreenFrame>
        <Conteudo {...props} />
      </ScreenFrame>
    );
  };
