/*
 * Asks for confirmation before an exam booking is cancelled. The text is put together from the
 * fixed rules, a warning about another charge if isSubstitutiva holds for the exam, and the
 * closing question. Cancelling and closing are left to the callbacks.
 */
import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {joinPresent} from '@/core/texts/joinPresent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {ConfirmacaoComponent} from '../ConfirmacaoComponent';
import {isSubstitutiva} from './booking/provaSubstitutiva';

const TITULO = 'Confirmar cancelamento';
const REGRAS =
  'Uma vez cancelado, o agendamento não poderá ser restaurado e você deverá realizar um novo agendamento.\nLembre-se, você poderá cancelar/reagendar a avaliação apenas duas vezes.';
/**
 * Starts with its own blank line, because it is appended straight after REGRAS in the same text.
 */
const OUTRA_COBRANCA =
  '\n\nEste serviço é pago: agendar a prova de novo pode gerar outra cobrança, além da anterior.';

interface Props {
  /**
   * Without a booking the dialog still renders, just without the warning about another charge. The
   * subject's name goes only into the spoken title.
   */
  agendamento?: AgendamentoAvaliacaoDigital;
  flCancelando: boolean;
  onCancelar: () => void;
  onClose: () => void;
}

export const ConfirmarCancelamentoComponent = ({agendamento, flCancelando, onCancelar, onClose}: Props) => (
  <ConfirmacaoComponent
    dsTitulo={TITULO}
    dsTituloFalado={joinPresent(', ', TITULO, agendamento?.nmDisciplina)}
    dsSubtitulo="Leia atentamente as instruções abaixo."
    corDoSim={Colors.redRibbon}
    flOcupado={flCancelando}
    onSim={onCancelar}
    onNao={onClose}>
    <SharedTextoSpanComponent>
      {REGRAS}
      {agendamento && isSubstitutiva(agendamento) && OUTRA_COBRANCA}
      {'\n\nDeseja confirmar esta ação?'}
    </SharedTextoSpanComponent>
  </ConfirmacaoComponent>
);
