/*
 * Lists the slots of one day under a heading with the weekday, the date and the total of places.
 * Each slot becomes a card with its own free places, its hours and the buttons that its flags
 * allow. The cards know nothing about sheets or requests: a tap goes up through `onAgendar` or
 * `onCancelar`, and the list adds the slot it belongs to.
 */
import {StyleSheet, View} from 'react-native';

import type {HorarioAvaliacao} from '@/api/main/agendamentoTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {joinPresent} from '@/core/texts/joinPresent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Metrics} from '@/theme/Metrics';
import {formatarDia} from '../formatarDia';
import type {DiaAvaliacao} from './diasDaAvaliacao';

interface Props {
  /**
   * May be replaced while the sheet is open, when newer days arrive; the heading and the cards
   * then follow it.
   */
  horarioAgendamento: DiaAvaliacao;
  onAgendar: (horario: HorarioAvaliacao) => void;
  /**
   * Receives the whole slot, because the parent needs its `idQuestionarioAluno` to cancel the
   * booking.
   */
  onCancelar: (horario: HorarioAvaliacao) => void;
}

export const ListagemHorariosDisponiveisComponent = ({
  horarioAgendamento: {dtAvaliacao, vagasTotais, item},
  onAgendar,
  onCancelar,
}: Props) => (
  <View style={styles.folha}>
    <SharedTextoSpanComponent accessibilityRole="header" style={styles.titulo}>
      {joinPresent(
        ' | ',
        formatarDia(dtAvaliacao, 'dddd'),
        dateUtil().ddmmyy(dtAvaliacao),
        `${vagasTotais} vagas`,
      )}
    </SharedTextoSpanComponent>
    {item.map(horario => (
      <CartaoDoHorario
        key={horario.idHorario}
        horario={horario}
        onAgendar={() => onAgendar(horario)}
        onCancelar={() => onCancelar(horario)}
      />
    ))}
  </View>
);

/**
 * The callbacks take no slot here: the list has already bound them to the slot of the card.
 */
interface CartaoProps {
  horario: HorarioAvaliacao;
  onAgendar: () => void;
  onCancelar: () => void;
}

/**
 * The two buttons depend on separate flags, so a card can show both, one or neither. `Boolean`
 * turns a missing flag into false, which React leaves out.
 */
function CartaoDoHorario({horario, onAgendar, onCancelar}: CartaoProps) {
  // A missing number of places is shown as 0. `Number` lets a count that arrives as the text '1'
  // take the singular too, while null becomes 0 and takes the plural.
  const {nrVagasDisponiveis, dsIndisponivel, hrInicial, hrFinal} = horario;
  return (
    <SharedContainerListagemComponent containerStyle={styles.cartao}>
      <View style={styles.vagas}>
        <SharedTextoSpanComponent>
          {nrVagasDisponiveis ?? 0} {Number(nrVagasDisponiveis) === 1 ? 'vaga' : 'vagas'}
        </SharedTextoSpanComponent>
        {Boolean(dsIndisponivel) && (
          <SharedTextoCaptionComponent cor={Colors.amber}>{dsIndisponivel}</SharedTextoCaptionComponent>
        )}
      </View>
      <SharedTextoSpanComponent>
        Horário da avaliação: {joinPresent(' - ', hrInicial, hrFinal)}
      </SharedTextoSpanComponent>
      <View style={styles.botoes}>
        {Boolean(horario.flPodeCancelarAgendamento) && (
          <SharedButtonComponent
            mode="outlined"
            cor={Colors.redRibbon}
            onPress={onCancelar}
            style={styles.botao}>
            Cancelar agendamento
          </SharedButtonComponent>
        )}
        {Boolean(horario.flPodeAgendar) && (
          <SharedButtonComponent onPress={onAgendar}>Agendar</SharedButtonComponent>
        )}
      </View>
    </SharedContainerListagemComponent>
  );
}

/**
 * The rows wrap, so a long reason for unavailability or a second button moves to the next line
 * instead of running off the card. `botao` may also shrink, because its label is long.
 */
const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  titulo: {fontWeight: 'bold', marginBottom: 10},
  cartao: {gap: 8},
  vagas: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10},
  botao: {flexShrink: 1},
  botoes: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 10},
});
