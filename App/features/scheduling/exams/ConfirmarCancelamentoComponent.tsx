import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {Colors} from '../../../theme/Colors';
import {ConfirmacaoComponent} from '../ConfirmacaoComponent';

interface Props {
  flCancelando: boolean;
  onCancelar: () => void;
  onClose: () => void;
}

/** Asks whether the booking of an exam is to be cancelled. */
export const ConfirmarCancelamentoComponent = ({flCancelando, onCancelar, onClose}: Props) => (
  <ConfirmacaoComponent
    dsTitulo="Confirmar cancelamento"
    dsSubtitulo="Leia atentamente as instruções abaixo."
    corDoSim={Colors.redRibbon}
    flOcupado={flCancelando}
    onSim={onCancelar}
    onNao={onClose}>
    <SharedTextoSpanComponent>
      {
        'Uma vez cancelado, o agendamento não poderá ser restaurado e você deverá realizar um novo agendamento.\nLembre-se, você poderá cancelar/reagendar a avaliação apenas duas vezes.\n\nDeseja confirmar esta ação?'
      }
    </SharedTextoSpanComponent>
  </ConfirmacaoComponent>
);
