/*
 * Shows one internship's attendance days as cards, with filter chips, a PDF export and a sheet for
 * correcting a day. It keeps no state itself: the hook supplies the load, the filter and the
 * handlers. A chip changes the filter, and the filtered days feed both the cards and the exported
 * report. Pressing a card stores that day and opens the sheet through the `folhaDeEdicao` ref,
 * with `estado.edicao` as its props.
 */
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxChipComponent} from '@/shared/buttons/SharedCheckboxChipComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Metrics} from '@/theme/Metrics';
import type {PropsDaFolha} from '../sheet/propsDaFolha';
import {CartaoDaFrequencia} from './CartaoDaFrequencia';
import {EditarFrequenciaComponent} from './EditarFrequenciaComponent';
import {CHIPS} from './filtros';
import {useMinhasFrequenciasComponentState} from './useMinhasFrequenciasComponentState';

/**
 * `flEstagioObrigatorio` picks nothing but the subtitle here; which days are listed depends on
 * `estagio` alone.
 */
export function MinhasFrequenciasComponent({estagio, flEstagioObrigatorio}: PropsDaFolha) {
  const {carga, frequencias, filtro, folhaDeEdicao, ...estado} = useMinhasFrequenciasComponentState(estagio);
  return (
    <View style={styles.folha}>
      <SharedTituloTelaComponent
        dsTitulo="Minhas Frequências"
        dsSubtitulo={flEstagioObrigatorio ? 'Estágio Obrigatório' : 'Estágio Remunerado'}
      />
      <View style={styles.chips}>
        {CHIPS.map(chip => (
          <SharedCheckboxChipComponent
            key={chip.filterId}
            {...chip}
            flAtivo={chip.filterId === filtro}
            toggleFiltro={estado.toggleFiltro}
          />
        ))}
      </View>
      {frequencias.length > 0 && (
        <SharedButtonComponent
          mode="text"
          loading={estado.flExportando}
          style={styles.exportar}
          onPress={estado.exportar}>
          exportar .pdf
        </SharedButtonComponent>
      )}
      <LoadedContent
        load={carga}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        defaultFailureText="Ocorreu um erro ao carregar as frequências"
        empty={
          <SemConteudoComponentRefresh
            texto={
              filtro === 'todos'
                ? 'Não foi encontrado nenhuma frequência'
                : 'Não foi encontrado nenhuma frequência com os filtros selecionados'
            }
            onRefresh={() => void carga.fetch()}
          />
        }>
        {lista =>
          lista.map(frequencia => (
            <CartaoDaFrequencia
              key={frequencia.idEstagioFrequenciaAluno}
              frequencia={frequencia}
              onPress={() => estado.onEditar(frequencia)}
            />
          ))
        }
      </LoadedContent>
      <SharedBottomSheetComponent
        ref={folhaDeEdicao}
        component={EditarFrequenciaComponent}
        componentProps={estado.edicao}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 10},
  exportar: {alignSelf: 'flex-end'},
});
