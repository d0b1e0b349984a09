/*
 * Shows the subjects of one category inside a bottom sheet. With entries it renders a searchable
 * list; without them it tells apart a list that is loading, one that failed and can be fetched
 * again, and one that is really empty. Search text and measured height are local to the list,
 * while the press handlers and the short name being looked up come from the state hook. A press
 * goes from the row to one of two handlers, depending on the category.
 */
import {useDeferredValue, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';

import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import type {LoadState} from '@/shared/screens/LoadState';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import type {CategoriaDisciplinas} from './categorias';
import {DisciplinaDaListaComponent} from './DisciplinaDaListaComponent';
import {disciplinaDaEntrada, entradaCombina, type EntradaDisciplina} from './entradaDisciplina';
import {useDadosListagemDisciplinasState} from './useDadosListagemDisciplinasState';

interface Props {
  tipo: CategoriaDisciplinas;
  data: readonly EntradaDisciplina[];
  /**
   * The load behind `data`; it is only consulted when there are no entries.
   */
  carga: LoadState<unknown>;
}

export function DadosListagemDisciplinasComponent(props: Props & BottomSheetContentProps) {
  const {tipo, data, carga} = props;
  // Entries win over the load state, so a reload that is running or has failed doesn't hide what
  // is already there. The list is a component of its own because its hooks could not follow this
  // early return.
  if (data.length) return <Lista {...props} />;
  return (
    <View style={styles.conteudo}>
      {carga.flFetching ? (
        <SharedListagemPlaceHolderComponent qtItens={4} />
      ) : carga.hasFailed ? (
        <SemConteudoComponentRefresh
          texto="Não foi possível carregar as disciplinas."
          icone={tipo.cdIcone}
          onRefresh={() => void carga.fetch()}
        />
      ) : (
        <Vazia tipo={tipo} />
      )}
    </View>
  );
}

/**
 * Unmounts when `data` becomes empty, and the search text and the height are lost with it.
 */
function Lista({tipo, data, toastRef, rbSheetRef}: Props & BottomSheetContentProps) {
  const {onDisciplinaPress, onPendentePress, cdShortnameBuscando} = useDadosListagemDisciplinasState({
    toastRef,
    rbSheetRef,
  });
  const [busca, setBusca] = useState('');
  // Undefined until the first layout, which leaves the height to the content.
  const [altura, setAltura] = useState<number>();
  // Filtering uses the deferred text, so typing stays fluid with a long list; the rows may lag
  // behind the field for a moment.
  const procurada = useDeferredValue(busca);

  // The position is taken before filtering and later serves as the key, as an entry need not have
  // a short name. If a search leaves the first and the fourth entry, their keys are still 0 and 3,
  // and the rows keep their identity.
  const linhas = data
    .map((entrada, posicao) => ({entrada, posicao}))
    .filter(({entrada}) => entradaCombina(entrada, tipo.cdItem, procurada));
  // Without the first test, an entry that has no short name would equal the undefined value of an
  // idle look-up and show as busy.
  const isBuscando = ({cdShortname}: Partial<Disciplina>) =>
    Boolean(cdShortname) && cdShortname === cdShortnameBuscando;

  return (
    // The height stays during a search: the sheet would shrink with the results and move the search field.
    <View
      style={[styles.lista, busca !== '' && {height: altura}]}
      onLayout={({nativeEvent}) => {
        // Measured only while the field is empty; otherwise the fixed height would be stored again
        // as if it were the natural one. Clearing the search releases the height.
        if (busca === '') setAltura(nativeEvent.layout.height);
      }}>
      <View style={styles.busca}>
        <CustomTextInput
          mode="outlined"
          label="Pesquisar"
          placeholder="Busque por nome, ano/modulo"
          autoCapitalize="none"
          value={busca}
          onChangeText={setBusca}
        />
      </View>
      <FlatList
        data={linhas}
        keyExtractor={({posicao}) => String(posicao)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.conteudo}
        ListEmptyComponent={<Vazia tipo={tipo} />}
        renderItem={({item: {entrada}}) => (
          <DisciplinaDaListaComponent
            entrada={entrada}
            tipo={tipo}
            flBuscando={isBuscando(disciplinaDaEntrada(entrada, tipo.cdItem))}
            onPress={tipo.cdItem === 'PENDENTES' ? onPendentePress : onDisciplinaPress}
          />
        )}
      />
    </View>
  );
}

const Vazia = ({tipo}: Pick<Props, 'tipo'>) => (
  <SemConteudoComponent icone={tipo.cdIcone} texto="Nenhuma disciplina encontrada" />
);

const styles = StyleSheet.create({
  lista: {flexShrink: 1},
  busca: {paddingHorizontal: 10, paddingBottom: 4},
  conteudo: {padding: 10},
});
