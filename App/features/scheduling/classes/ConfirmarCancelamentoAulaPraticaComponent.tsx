/*
 * Asks the student to confirm the cancellation of a practical class and warns that it cannot be
 * undone.
 */
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {ConfirmacaoComponent} from '../ConfirmacaoComponent';

/**
 * The same busy flag and two answers that `ConfirmacaoComponent` takes, so `useCancelamentoDeAula`
 * can supply them as one object, `confirmacao`.
 */
interface Props {
  flOcupado: boolean;
  onSim: () => void;
  onNao: () => void;
}

export const ConfirmarCancelamentoAulaPraticaComponent = ({flOcupado, onSim, onNao}: Props) => (
  <ConfirmacaoComponent
    dsTitulo="Confirmar cancelamento"
    dsSubtitulo="Leia atentamente as instruções abaixo."
    flOcupado={flOcupado}
    onNao={onNao}
    onSim={onSim}>
    <SharedTextoSpanComponent>
      {`Uma vez cancelado, o agendamento não poderá ser restaurado e você deverá realizar um novo agendamento.\n\nDeseja confirmar esta ação?`}
    </SharedTextoSpanComponent>
  </ConfirmacaoComponent>
);
