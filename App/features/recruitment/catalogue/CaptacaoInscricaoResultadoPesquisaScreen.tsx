/*
 * Searches the course catalogue and lists what it finds, under a header that holds the search
 * field, the title and the states of loading and failure. The route's areas or course type narrow
 * the search, which `usePesquisaDeCursos` starts by itself once the screen is mounted and repeats
 * as the text changes. A tapped course goes through `useEscolhaDeCurso`, and the details screen
 * opens once that choice is accepted.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Nicho} from '@/api/gateway/captacaoTypes';
import {goBack} from '@/core/navigation/goBack';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {abrirEtapa} from '../flow/navegarNaInscricao';
import {CampoDePesquisa} from './CampoDePesquisa';
import {FaixaDaInscricao} from './FaixaDaInscricao';
import {ListaDeCursos} from './ListaDeCursos';
import {PainelDeEscolha} from './PainelDeEscolha';
import {TituloDaBusca} from './TituloDaBusca';
import {nomeDaUnidade} from './unidadesDeEnsino';
import {useEscolhaDeCurso} from './useEscolhaDeCurso';
import {usePesquisaDeCursos} from './usePesquisaDeCursos';

interface Props {
  route: {params?: {nichos?: Nicho[]; tipoModalidade?: string}};
}

export default function CaptacaoInscricaoResultadoPesquisaScreen({route: {params = {}}}: Props) {
  const {cursos, buscar, flTexto, mudarTexto} = usePesquisaDeCursos(params);
  const {escolher, idOcupado} = useEscolhaDeCurso();
  // Serves as `key` of the search field: a new number remounts the field, which empties it.
  const [limpezas, setLimpezas] = useState(0);
  const {data = [], flFetching, hasFailed} = cursos;
  // Results of an earlier search must not stand beside a placeholder or an error, so the list and
  // the count wait for this flag.
  const flLista = !flFetching && !hasFailed;

  const cabecalho = (
    <View style={styles.cabecalho}>
      <FaixaDaInscricao onPress={() => void goBack()} />
      <PainelDeEscolha>
        <CampoDePesquisa key={limpezas} onMudar={mudarTexto} />
      </PainelDeEscolha>
      <View style={[readableWidth, styles.titulo]}>
        <TituloDaBusca
          titulo={tituloDa(params, flTexto)}
          quantidade={flLista ? data.length : undefined}
          textoLimpar="limpar busca"
          onLimpar={
            flTexto
              ? () => {
                  // Two steps, as the field and the search keep the text apart: the new key
                  // empties the field, and `mudarTexto('')` resets the text and schedules a search
                  // without it.
                  setLimpezas(limpezas + 1);
                  mudarTexto('');
                }
              : undefined
          }
        />
        {flFetching && (
          <>
            <SharedTextoLinhaUnicaPlaceHolderComponent width="40%" />
            <SharedListagemPlaceHolderComponent qtItens={5} />
          </>
        )}
        {hasFailed && (
          <SemConteudoComponentRefresh
            texto="Houve um problema ao realizar a busca"
            onRefresh={() => void buscar()}
          />
        )}
      </View>
    </View>
  );
  return (
    <ListaDeCursos
      cabecalho={cabecalho}
      cursos={flLista ? data : []}
      etiquetas={({idUnidadeEnsino}) => (idUnidadeEnsino ? [nomeDaUnidade(idUnidadeEnsino)] : [])}
      idOcupado={idOcupado}
      onCurso={async curso => {
        // `escolher` also gives false or undefined, and then the list stays open.
        if (await escolher(curso)) abrirEtapa('CaptacaoInscricaoDetalheCursoScreen');
      }}
    />
  );
}

/**
 * An area wins over a course type, and just the first area gives its name. With `tipoModalidade`
 * 'EAD-TEC' and an empty field the title is 'Técnico'.
 */
function tituloDa({nichos, tipoModalidade}: NonNullable<Props['route']['params']>, flTexto: boolean): string {
  if (nichos?.length) return nichos[0].nmNicho;
  if (!tipoModalidade) return 'Todos os cursos';
  return flTexto ? 'Todos os cursos ' : nomeDaUnidade(tipoModalidade);
}

const styles = StyleSheet.create({
  cabecalho: {gap: 16},
  titulo: {paddingHorizontal: 16},
});
