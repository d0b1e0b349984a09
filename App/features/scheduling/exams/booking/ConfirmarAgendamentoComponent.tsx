/*
 * Shows the exam, study centre, day and time once more before the booking is made. The advice
 * below them depends on polo.flTransicao, which chooses between attending in person and taking the
 * exam online. The booking itself is left to onAgendar, and flAgendando marks the dialog as busy
 * meanwhile.
 */
import {StyleSheet} from 'react-native';

import type {AgendamentoAvaliacaoDigital, HorarioAvaliacao, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {joinPresent} from '@/core/texts/joinPresent';
import {sentenceCase} from '@/core/texts/names';
import {RotuloValor} from '@/shared/texts/RotuloValor';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {ConfirmacaoComponent} from '../../ConfirmacaoComponent';
import {DUAS_VEZES} from '../textosDoAgendamento';

/**
 * Joined without a separator, so the line breaks have to stand in the pieces themselves.
 */
const NO_POLO = [
  DUAS_VEZES,
  '\nFique atento ao prazo.\n',
  'No dia e horário agendado, compareça ao polo com um documento de identificação com foto. Não atrase, você terá apenas 10min de tolerância, não esqueça suas credenciais de acesso ao Norvel (R.A. e senha).',
].join('');
/**
 * Chosen by the study centre and not by the exam, so the same exam shows NO_POLO at a centre
 * without flTransicao.
 */
const ONLINE = [
  'Para esta avaliação devido ao processo de transição do seu polo, você não precisará comparecer presencialmente. Acesse o Norvel no dia e horário agendado e realize sua avaliação de forma online. Não atrase.',
  'Lembre-se que esta condição é válida apenas para esta avaliação.\n',
  DUAS_VEZES,
  '\nFique atento ao prazo.',
].join('');

interface Props {
  agendamento: AgendamentoAvaliacaoDigital;
  polo: PoloAvaliacao;
  horario: HorarioAvaliacao;
  flAgendando: boolean;
  /**
   * Gets no arguments, so the owner must book the same polo and horario that it passed in to be
   * shown.
   */
  onAgendar: () => void;
  onClose: () => void;
}

/**
 * Names go through sentenceCase for display only, and the objects passed in stay as they are.
 */
export const ConfirmarAgendamentoComponent = ({agendamento, polo, horario, ...props}: Props) => (
  <ConfirmacaoComponent
    dsTitulo="Confirmar agendamento"
    dsSubtitulo="Confirme os dados abaixo para gerar o agendamento da sua avaliação."
    flOcupado={props.flAgendando}
    onSim={props.onAgendar}
    onNao={props.onClose}>
    <RotuloValor rotulo="Disciplina: " valor={sentenceCase(agendamento.nmDisciplina)} />
    <RotuloValor rotulo="Polo: " valor={sentenceCase(polo.nmPolo)} />
    <RotuloValor rotulo="Dia: " valor={dateUtil().ddmmyy(horario.dtAvaliacao)} />
    <RotuloValor rotulo="Horário: " valor={joinPresent(' - ', horario.hrInicial, horario.hrFinal)} />
    <SharedTextoSpanComponent style={[styles.negrito, styles.importante]}>
      Importante:
    </SharedTextoSpanComponent>
    <SharedTextoSpanComponent>
      {polo.flTransicao ? ONLINE : NO_POLO}
      {'\n\nDeseja prosseguir?'}
    </SharedTextoSpanComponent>
  </ConfirmacaoComponent>
);

const styles = StyleSheet.create({negrito: {fontWeight: 'bold'}, importante: {marginTop: 10}});
