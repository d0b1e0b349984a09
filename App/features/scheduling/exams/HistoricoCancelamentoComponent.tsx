import {StyleSheet, View} from 'react-native';

import type {AgendamentoCancelado} from '../../../api/main/agendamentoTypes';
import {dateUtil} from '../../../core/dates/dateUtil';
import {juntar} from '../../../core/texts/juntar';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedTextoH6Component} from '../../../shared/texts/SharedTextoH6Component';
import {Metrics} from '../../../theme/Metrics';
import {RotuloEValor} from '../../exams/public/partesDaAvaliacao';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {formatarDia} from './formatarDia';

const {ddmmyyhhmm} = dateUtil();

/** The cancelled bookings of one exam. */
export function HistoricoCancelamentoComponent() {
  const {historicos} = useAgendamentoAvaliacaoDigitalContext();
  return (
    <View style={styles.folha}>
      <SharedTextoH6Component accessibilityRole="header" style={styles.titulo}>
        Histórico de cancelamentos
      </SharedTextoH6Component>
      {historicos.map((cancelado, posicao) => (
        <Cancelado key={posicao} cancelado={cancelado} />
      ))}
    </View>
  );
}

const Cancelado = ({cancelado}: {cancelado: AgendamentoCancelado}) => {
  const {dhInsert, dtAvaliacao, hrInicial, hrFinal, nmPolo, dhCancelado} = cancelado;
  const horario = juntar(' | ', formatarDia(dtAvaliacao, 'DD/MMM/YYYY'), juntar(' - ', hrInicial, hrFinal));
  return (
    <SharedContainerListagemComponent containerStyle={styles.cartao}>
      <RotuloEValor rotulo="Data de agendamento" valor={ddmmyyhhmm(dhInsert)} />
      <View style={styles.colunas}>
        <View style={styles.larga}>
          <RotuloEValor rotulo="Agendado para" valor={`${horario} (horário local)`} />
        </View>
        <View style={styles.estreita}>
          <RotuloEValor rotulo="Local" valor={nmPolo} />
        </View>
      </View>
      <RotuloEValor rotulo="Data de cancelamento" valor={ddmmyyhhmm(dhCancelado)} />
    </SharedContainerListagemComponent>
  );
};

const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  titulo: {fontWeight: 'bold', marginBottom: 10},
  cartao: {gap: 8},
  colunas: {flexDirection: 'row', gap: 10},
  larga: {flex: 2},
  estreita: {flex: 1},
});
