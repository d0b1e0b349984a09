/*
 * Shows the active or the closed exams in a single list with a toggle above it, and hosts the
 * sheets for the questions, the cancellation history and the confirmation. Only the chosen tab is
 * kept here, while rows, flags, actions and sheet refs come from estado. On each render the data
 * of the chosen tab is put into one load object, so SharedList needs to know nothing about tabs.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedToggleComponent} from '@/shared/buttons/SharedToggleComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {ConfirmarCancelamentoComponent} from './ConfirmarCancelamentoComponent';
import {DuvidasFrequentesComponent} from './DuvidasFrequentesComponent';
import {HistoricoCancelamentoComponent} from './HistoricoCancelamentoComponent';
import {LinhaDoAgendamento} from './LinhaDoAgendamento';
import {TituloDaListagem} from './TituloDaListagem';
import type {useAgendamentoAvaliacaoDigitalScreenState} from './useAgendamentoAvaliacaoDigitalScreenState';

/**
 * Derived from the hook, so a change of what it returns shows up here as a type error.
 */
type Estado = ReturnType<typeof useAgendamentoAvaliacaoDigitalScreenState>;

/** Shown once the load of the active exams has ended, perhaps in failure. The closed ones may still be loading. */
export function ListaDeAgendamentos({estado}: {estado: Estado}) {
  const {abrirFaq, faqSheet, historicoSheet, cancelarSheet, confirmacao, aoFecharCancelamento} = estado;
  const [abaAtiva, setAbaAtiva] = useState(0);
  // Position 0 is the tab of the active exams, and any other position counts as the closed ones.
  const flAtivos = abaAtiva === 0;
  const flFetching = !flAtivos && estado.flFetchingEncerrados;
  // Undefined while the closed exams are loading, so that an unfinished load isn't taken for an
  // empty list.
  const encerrados = flFetching ? undefined : estado.agendamentosEncerrados;
  const carga = {
    data: flAtivos ? estado.agendamentosAtivos : encerrados,
    flFetching,
    hasFailed: flAtivos ? estado.flFalhouAtivos : estado.flFalhouEncerrados,
    // The async wrapper makes this a promise whatever estado.fetch returns.
    fetch: async () => estado.fetch(),
  };
  // A row without an id takes its position as key. The result of acoesDe is spread last, so a prop
  // of the same name in it would win over those written before it. The sheets stand beside the
  // list and so stay mounted when the tab changes.
  return (
    <>
      <SharedList
        load={carga}
        keyOf={({id}, posicao) => String(id ?? posicao)}
        header={
          <View style={styles.cabecalho}>
            <TituloDaListagem onFaq={abrirFaq} />
            <SharedToggleComponent
              dsLabelPrimario={'Avaliações\nativas'}
              dsLabelSecundario={'Avaliações\nencerradas'}
              onChange={setAbaAtiva}
            />
          </View>
        }
        renderRow={agendamento => (
          <LinhaDoAgendamento
            agendamento={agendamento}
            flAtivos={flAtivos}
            onFaq={abrirFaq}
            {...estado.acoesDe(agendamento, flAtivos)}
          />
        )}
        empty={
          <SemConteudoComponentRefresh
            texto={`No momento, não há agendamentos ${flAtivos ? 'ativos' : 'encerrados'}.`}
            onRefresh={estado.fetch}
          />
        }
      />
      <SharedBottomSheetComponent ref={faqSheet} component={DuvidasFrequentesComponent} />
      <SharedBottomSheetComponent ref={historicoSheet} component={HistoricoCancelamentoComponent} />
      <SharedBottomSheetComponent
        ref={cancelarSheet}
        component={ConfirmarCancelamentoComponent}
        componentProps={confirmacao}
        bottomSheetProps={{flBorderRadius: true, onClose: aoFecharCancelamento}}
      />
    </>
  );
}

const styles = StyleSheet.create({cabecalho: {marginBottom: 10}});
