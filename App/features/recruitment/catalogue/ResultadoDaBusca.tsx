import {StyleSheet, View} from 'react-native';

import type {CursoCaptacao} from '../../../api/gateway/captacaoTypes';
import type {Codigo} from '../../../api/types';
import type {Load} from '../../../core/hooks/useLoad';
import {SemConteudoComponent} from '../../../shared/lists/SemConteudoComponent';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {larguraDaTela} from '../../../shared/screens/larguraDaTela';
import {CartaoDeCurso} from './CartaoDeCurso';
import {TituloDaBusca} from './TituloDaBusca';
import {nomeDaUnidade} from './unidadesDeEnsino';
import {isTodos} from './useBuscaDeCursos';

interface Props {
  cursos: Pick<Load<CursoCaptacao[]>, 'data' | 'flFetching' | 'flFalhou'>;
  modalidades: Codigo[];
  onLimpar: () => void;
  onCurso: (curso: CursoCaptacao) => void;
  idOcupado?: string;
}

/** What the search of the course detail has found. */
export function ResultadoDaBusca({cursos, modalidades, onLimpar, onCurso, idOcupado}: Props) {
  const {data = [], flFetching, flFalhou} = cursos;
  const titulo = isTodos(modalidades) ? 'Todos os cursos ' : modalidades.map(nomeDaUnidade).join(', ');
  return (
    <View style={[larguraDaTela, styles.bloco]}>
      {flFetching ? (
        <SharedListagemPlaceHolderComponent qtItens={4} />
      ) : (
        <>
          <TituloDaBusca
            titulo={titulo}
            quantidade={data.length}
            textoLimpar="limpar filtros"
            onLimpar={onLimpar}
          />
          {flFalhou ? (
            <SemConteudoComponent texto="Houve um problema ao realizar a busca" />
          ) : (
            data.map((curso, posicao) => (
              <CartaoDeCurso
                key={posicao}
                curso={curso}
                etiquetas={[
                  curso.nmNicho || curso.dsModalidade || '',
                  ...(curso.idUnidadeEnsino ? [nomeDaUnidade(curso.idUnidadeEnsino)] : []),
                ]}
                flOcupado={idOcupado === curso.idCurso}
                onPress={() => onCurso(curso)}
              />
            ))
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({bloco: {padding: 16}});
