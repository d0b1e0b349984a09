import type {ReactElement, ReactNode} from 'react';

import {SemConteudoComponent} from '../lists/SemConteudoComponent';
import {SharedListagemPlaceHolderComponent} from '../lists/SharedListagemPlaceHolderComponent';
import {type Carga, temConteudo} from './Carga';
import {FalhaDaCarga, type TextosDaFalha} from './FalhaDaCarga';

export interface AspectoDoConteudo extends TextosDaFalha {
  /** The placeholder of the first load. */
  carregando?: ReactElement;
  /** What stands where the server has nothing: a text, or a look of its own. */
  vazio?: string | ReactElement;
}

interface Props<T> extends AspectoDoConteudo {
  carga: Carga<T>;
  children: (data: NonNullable<T>) => ReactNode;
}

/**
 * Shows what was loaded, or that it loads, has failed or is empty. What was there once stays during a further load,
 * and under the message when that one fails.
 */
export function Conteudo<T>({carga, carregando, vazio, children, ...textos}: Props<T>) {
  const {data, flFetching, flFalhou} = carga;
  const falha = <FalhaDaCarga carga={carga} {...textos} />;
  if (temConteudo(data))
    return (
      <>
        {falha}
        {children(data)}
      </>
    );
  if (flFetching) return carregando ?? <SharedListagemPlaceHolderComponent qtItens={3} />;
  if (flFalhou) return falha;
  return <Vazio vazio={vazio} />;
}

export const Vazio = ({vazio}: Pick<AspectoDoConteudo, 'vazio'>) =>
  typeof vazio === 'object' ? vazio : <SemConteudoComponent texto={vazio} />;
