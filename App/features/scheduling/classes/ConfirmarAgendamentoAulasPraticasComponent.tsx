/*
 * Fills the shared confirmation with the place, room, day and time of a practical class that is
 * about to be booked. It only displays what it receives: the form prepares the texts and handles
 * both answers, and `flAgendando` passes through as the busy state of the accepting button.
 */
import {StyleSheet, View} from 'react-native';

import type {OfertaAgendamento} from '@/api/main/ambiente/aulasPraticasTypes';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {RotuloValor} from '../../../shared/texts/RotuloValor';
import {ConfirmacaoComponent} from '../ConfirmacaoComponent';

interface Props extends Pick<OfertaAgendamento, 'nmPolo' | 'nmSala'> {
  /**
   * Text that is ready to show, such as `15/05/2026`, not a date to format. The form passes the
   * names of the chosen day and time, and both are undefined until the student has chosen.
   */
  dtAgendamento?: string;
  horario?: string;
  flAgendando: boolean;
  onAgendar: () => void;
  /**
   * Takes the place of a "no": the refusing button reads "Voltar" here.
   */
  onVoltar: () => void;
}

export const ConfirmarAgendamentoAulasPraticasComponent = ({
  nmPolo,
  nmSala,
  dtAgendamento,
  horario,
  flAgendando,
  onAgendar,
  onVoltar,
}: Props) => (
  <ConfirmacaoComponent
    dsTitulo="Confirmar agendamento"
    dsSubtitulo="Leia atentamente as instruções abaixo."
    dsNao="Voltar"
    corDoNao={Colors.redRibbon}
    dsSim="Sim, agendar"
    flOcupado={flAgendando}
    onNao={onVoltar}
    onSim={onAgendar}>
    <SharedTextoSpanComponent>
      {`Ao confirmar os dados inseridos será gerado um agendamento de aula prática.\nVerifique suas informações de agendamento:`}
    </SharedTextoSpanComponent>
    <View style={styles.dados}>
      <RotuloValor rotulo=" • Polo: " valor={nmPolo} />
      <RotuloValor rotulo=" • Espaço físico: " valor={nmSala} />
      <RotuloValor rotulo=" • Dia: " valor={dtAgendamento} />
      <RotuloValor rotulo=" • Horário: " valor={horario} />
    </View>
    <SharedTextoSpanComponent>Deseja prosseguir?</SharedTextoSpanComponent>
  </ConfirmacaoComponent>
);

const styles = StyleSheet.create({dados: {marginVertical: 10, marginLeft: 10}});
