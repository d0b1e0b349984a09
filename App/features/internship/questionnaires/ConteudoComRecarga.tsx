import type {ReactNode} from 'react';

import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import type {LoadState} from '@/shared/screens/LoadState';

interface Props<T> {
  carga: LoadState<T[]>;
  vazio: string;
  children: (lista: T[]) => ReactNode;
}

/** An empty list can be loaded again, because the supervisor may fill in something at any time. */
export const ConteudoComRecarga = <T,>({carga, vazio, children}: Props<T>) => (
  <LoadedContent
    load={carga}
    placeholder={<SharedListagemPlaceHolderComponent height={50} />}
    defaultFailureText="Ocorreu um erro ao buscar os questionários"
    empty={<SemConteudoComponentRefresh texto={vazio} onRefresh={() => void carga.fetch()} />}>
    {children}
  </LoadedContent>
);
