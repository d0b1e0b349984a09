/*
 * Shows the outcome of a filtered search: the caller's header, then a placeholder, or the title
 * with its count, and the courses found. The search itself lives in `useBuscaDeCursos`, whose
 * result comes in as `busca`; this component reads its state and calls `limparBusca`.
 */
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import type {CursoCaptacao} from '@/api/gateway/captacaoTypes';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {ListaDeCursos} from './ListaDeCursos';
import {TituloDaBusca} from './TituloDaBusca';
import {isTodos, nomeDaUnidade} from './unidadesDeEnsino';
import type {useBuscaDeCursos} from './useBuscaDeCursos';

interface Props {
  cabecalho: ReactElement;
  busca: ReturnType<typeof useBuscaDeCursos>;
  onCurso: (curso: CursoCaptacao) => void;
  idOcupado?: string;
}

/**
 * The rest, `onCurso` and `idOcupado`, passes unchanged to `ListaDeCursos`.
 */
export function ResultadoDaBusca({cabecalho, busca, ...escolha}: Props) {
  // `data` is kept out of the list while loading and after a failure. A failed search keeps its
  // title and the link to clear the filters, but shows no count, as 0 would claim that nothing was
  // found.
  const {data = [], flFetching, hasFailed} = busca.cursos;
  const modalidades = busca.filtros.filtrosPorModalidade;
  return (
    <ListaDeCursos
      {...escolha}
      cursos={flFetching || hasFailed ? [] : data}
      etiquetas={({nmNicho, dsModalidade, idUnidadeEnsino}) => [
        nmNicho || dsModalidade || '',
        ...(idUnidadeEnsino ? [nomeDaUnidade(idUnidadeEnsino)] : []),
      ]}
      cabecalho={
        <>
          {cabecalho}
          <View style={[readableWidth, styles.titulo]}>
            {flFetching ? (
              <SharedListagemPlaceHolderComponent qtItens={4} />
            ) : (
              <TituloDaBusca
                titulo={isTodos(modalidades) ? 'Todos os cursos ' : modalidades.map(nomeDaUnidade).join(', ')}
                quantidade={hasFailed ? undefined : data.length}
                textoLimpar="limpar filtros"
                onLimpar={busca.limparBusca}
              />
            )}
            {hasFailed && <SemConteudoComponent texto="Houve um problema ao realizar a busca" />}
          </View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({titulo: {paddingHorizontal: 16, paddingTop: 16}});
