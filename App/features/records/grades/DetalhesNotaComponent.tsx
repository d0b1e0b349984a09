/*
 * Loads the partial grades of one online subject and reshapes them into the name and grade pairs
 * that ItensComNota draws.
 */
import type {BoletimEad} from '@/api/main/lyceum/notasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ItensComNota} from '../sheet/ItensComNota';
import {SEM_DETALHES} from './textos';

export function DetalhesNotaComponent({boletim: {disciplina, ano, semestre}}: {boletim: BoletimEad}) {
  const {getNotasDetalhes} = mainApi();
  // Subject, year and semester together select the grades. In the mapping below, only null or
  // undefined becomes an empty text, so a conceito of 0 is still shown as 0.
  const carga = useLoad(() => getNotasDetalhes(disciplina, ano, semestre));
  return (
    <LoadedContent
      load={carga}
      placeholder={<SharedListagemPlaceHolderComponent qtItens={4} />}
      defaultFailureText="Ocorreu um erro ao carregar os detalhes da disciplina."
      empty={SEM_DETALHES}>
      {itens => (
        <ItensComNota
          itens={itens.map(({descricao, conceito}) => ({
            nome: String(descricao ?? '').toLowerCase(),
            nota: String(conceito ?? ''),
          }))}
        />
      )}
    </LoadedContent>
  );
}
