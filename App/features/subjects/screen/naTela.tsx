import type {FunctionComponent} from 'react';

import {Tela} from '../../../shared/screens/Tela';

/** A content that usually lies in a sheet, as a screen of its own. */
export const naTela = <Props extends object>(Conteudo: FunctionComponent<Props>) =>
  function ConteudoNaTela(props: Props) {
    return (
      <Tela>
        <Conteudo {...props} />
      </Tela>
    );
  };
