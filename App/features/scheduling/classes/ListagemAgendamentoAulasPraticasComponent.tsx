/*
 * Lists practical classes and the student's bookings of them, and holds the sheet that confirms a
 * cancellation. The state hook supplies the load and the handlers. Pressing an offer or "editar"
 * on a booking leads to `onAgendar`, while "Cancelar" leads to `onCancelar`. An empty list offers
 * a refresh that fetches again.
 */
import {StyleSheet, View} from 'react-native';

import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {ConfirmarCancelamentoAulaPraticaComponent} from './ConfirmarCancelamentoAulaPraticaComponent';
import {podeEditarCancelar} from './datasDaAula';
import {ItemDadosOfertaAulasPraticasComponent} from './ItemDadosOfertaAulasPraticasComponent';
import {
  type ListagemAulasProps,
  useListagemAgendamentoAulasPraticasComponentState,
} from './useListagemAgendamentoAulasPraticasComponentState';

/**
 * A row that is already a booking gets no `onPress`, so it can be changed only through its
 * "editar" button. That button appears only while `podeEditarCancelar` accepts the last day in
 * `dtAgendaFim`. Both routes pass the whole item, because its booking fields later tell a change
 * from a new booking.
 */
export default function ListagemAgendamentoAulasPraticasComponent(props: ListagemAulasProps) {
  const {carga, onAgendar, onCancelar, confirmarCancelamentoBottomSheetRef, confirmacao} =
    useListagemAgendamentoAulasPraticasComponentState(props);
  // The sheet stays outside the loading branch. A reload swaps the rows for a placeholder, but the
  // sheet remains mounted and its ref keeps working.
  return (
    <View style={styles.conteudo}>
      <SharedTextoH6Component accessibilityRole="header">
        Agendamento de Aulas Práticas
      </SharedTextoH6Component>
      <SharedEspacoVerticalComponent />
      {carga.flFetching ? (
        // The old rows could still contain a booking that has just been cancelled.
        <SharedListagemPlaceHolderComponent height={150} />
      ) : (
        <LoadedContent
          load={carga}
          empty={
            <SemConteudoComponentRefresh
              texto="Não há agendamentos no momento."
              onRefresh={() => void carga.fetch()}
            />
          }>
          {linhas =>
            linhas.map((item, posicao) => (
              <ItemDadosOfertaAulasPraticasComponent
                // A class and the student's booking of it have the same `idOfertaAgendamento`.
                key={posicao}
                {...item}
                isPodeEditarCancelar={podeEditarCancelar(item.dtAgendaFim)}
                onPress={item.ofertaAgendamentoItem ? undefined : () => onAgendar(item)}
                onEditar={() => onAgendar(item)}
                onCancelar={() => onCancelar(item)}
              />
            ))
          }
        </LoadedContent>
      )}
      <SharedBottomSheetComponent
        ref={confirmarCancelamentoBottomSheetRef}
        component={ConfirmarCancelamentoAulaPraticaComponent}
        componentProps={confirmacao}
      />
    </View>
  );
}

const styles = StyleSheet.create({conteudo: {padding: 10}});
