/*
 * Lists the cancelled bookings held by the scheduling context, one card each. The slot and the
 * study centre share a row that may wrap, and their base widths grow with the device's font scale.
 * With large text or a long word in the name, the study centre therefore moves to a line of its
 * own.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import type {AgendamentoCancelado} from '@/api/main/agendamentoTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {joinPresent} from '@/core/texts/joinPresent';
import {RotuloEValor} from '@/features/exams/public/partesDaAvaliacao';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {Metrics} from '@/theme/Metrics';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {formatarDia} from './formatarDia';

const {ddmmyyhhmm} = dateUtil();

/**
 * The cards are keyed by position, so any state added to Cancelado would stay with the position
 * and not follow the booking.
 */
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

/**
 * Base width of the slot column at font scale 1.
 */
const LARGURA_DO_HORARIO = 150;
/**
 * Width reckoned for one letter at font scale 1. A longest word of 9 letters asks for 99, so with
 * the 150 of the slot and the gap of 10 both columns need 259.
 */
const LARGURA_DA_LETRA = 11;

/**
 * A missing nmPolo becomes an empty string, which still splits into one part of length 0, so the
 * width is 0 and Math.max never runs without arguments.
 */
const Cancelado = ({cancelado}: {cancelado: AgendamentoCancelado}) => {
  const {fontScale} = useWindowDimensions();
  const {dhInsert, dtAvaliacao, hrInicial, hrFinal, nmPolo, dhCancelado} = cancelado;
  const horario = joinPresent(
    ' | ',
    formatarDia(dtAvaliacao, 'DD/MMM/YYYY'),
    joinPresent(' - ', hrInicial, hrFinal),
  );
  // The columns stand side by side only if the longest word of the study centre's name fits in.
  const maiorPalavra = Math.max(
    ...String(nmPolo ?? '')
      .split(/\s/)
      .map(({length}) => length),
  );
  return (
    <SharedContainerListagemComponent containerStyle={styles.cartao}>
      <RotuloEValor rotulo="Data de agendamento" valor={ddmmyyhhmm(dhInsert)} />
      <View style={styles.colunas}>
        <View style={[styles.larga, {flexBasis: LARGURA_DO_HORARIO * fontScale}]}>
          <RotuloEValor rotulo="Agendado para" valor={`${horario} (horário local)`} />
        </View>
        <View style={[styles.estreita, {flexBasis: LARGURA_DA_LETRA * maiorPalavra * fontScale}]}>
          <RotuloEValor rotulo="Local" valor={nmPolo} />
        </View>
      </View>
      <RotuloEValor rotulo="Data de cancelamento" valor={ddmmyyhhmm(dhCancelado)} />
    </SharedContainerListagemComponent>
  );
};

/**
 * Spare width is shared two to one in favour of the slot, and a column wider than the whole line
 * may shrink to fit.
 */
const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  titulo: {fontWeight: 'bold', marginBottom: 10},
  cartao: {gap: 8},
  colunas: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 8},
  larga: {flexGrow: 2, flexShrink: 1},
  estreita: {flexGrow: 1, flexShrink: 1},
});
