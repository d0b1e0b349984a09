/*
 * Lays out the subject categories as a grid of tiles and holds the bottom sheet that lists the
 * subjects of the pressed one. The state hook supplies categories, count texts and the sheet's
 * content; a press goes back to it, where it selects the category and opens the sheet through the
 * shared ref. The sheet's props follow the hook on each render, so an open sheet shows lists that
 * arrive later.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {useTileColumns} from '@/theme/useTileColumns';
import {CategoriaDisciplinasComponent} from './CategoriaDisciplinasComponent';
import {createRows} from './categorias';
import {DadosListagemDisciplinasComponent} from './DadosListagemDisciplinasComponent';
import {useSharedGridCategoriasDisciplinasComponentState} from './useSharedGridCategoriasDisciplinasComponentState';

interface Props {
  renderHeader?: () => ReactNode;
}

export function SharedGridCategoriasDisciplinasComponent({renderHeader}: Props) {
  const {
    categorias,
    flCarregando,
    dsQuantidade,
    onItemPress,
    disciplinasBottomSheetRef,
    disciplinasSelecionadas,
  } = useSharedGridCategoriasDisciplinasComponentState();
  const colunas = useTileColumns();
  // Seven categories in three columns give nine cells. The last two have no `cdItem`, so they take
  // up room but draw no tile.
  const celulas = createRows(categorias, colunas);
  return (
    <View>
      {renderHeader?.()}
      <View style={styles.grade}>
        {celulas.map(celula => (
          <View key={celula.nmItem} style={[styles.celula, {width: LARGURAS[colunas]}]}>
            {celula.cdItem && (
              <CategoriaDisciplinasComponent
                categoria={celula}
                quantidade={flCarregando ? 'carregando...' : dsQuantidade(celula)}
                onPress={onItemPress}
              />
            )}
          </View>
        ))}
      </View>
      <SharedBottomSheetComponent
        ref={disciplinasBottomSheetRef}
        component={DadosListagemDisciplinasComponent}
        componentProps={disciplinasSelecionadas}
        maxHeight={0.9}
        canScroll={false}
      />
    </View>
  );
}

/**
 * Has an entry for each possible number of columns. Three times 33.33% is 99.99%, just under the
 * full width, so rounding doesn't push the third tile onto the next row.
 */
const LARGURAS = {2: '50%', 3: '33.33%'} as const;

const styles = StyleSheet.create({
  // Makes up for the padding of the outer tiles.
  grade: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -5},
  celula: {padding: 5},
});
