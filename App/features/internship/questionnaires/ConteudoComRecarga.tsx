import type {ReactNode} from 'react';

import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import type {Carga} from '../../../shared/screens/Carga';
import {Conteudo} from '../../../shared/screens/Conteudo';

interface Props<T> {
  carga: Carga<T[]>;
  vazio: string;
  children: (lista: T[]) => ReactNode;
}

/**
 * Shows a list about the supervisor's questionnaires. If it is empty, the student can load it again, because the
 * supervisor may fill in something at any time.
 */
export const ConteudoComRecarga = <T,>({carga, vazio, children}: Props<T>) => (
  <Conteudo
    carga={carga}
    carregando={<SharedListagemPlaceHolderComponent height={50} />}
    textoFalha="Ocorreu um erro ao buscar os questionários"
    vazio={<SemConteudoComponentRefresh texto={vazio} onRefresh={() => void carga.fetch()} />}>
    {children}
  </Conteudo>
);
