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

/** The supervisor may fill something in at any time, so an empty list can be loaded again too. */
export const ConteudoComRecarga = <T,>({carga, vazio, children}: Props<T>) => (
  <Conteudo
    carga={carga}
    carregando={<SharedListagemPlaceHolderComponent height={50} />}
    textoFalha="Ocorreu um erro ao buscar os questionários"
    vazio={<SemConteudoComponentRefresh texto={vazio} onRefresh={() => void carga.fetch()} />}>
    {children}
  </Conteudo>
);
