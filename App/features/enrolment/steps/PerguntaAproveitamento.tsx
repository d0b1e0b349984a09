import {useState} from 'react';

import type {PropsDaEtapa} from '../timeline/EtapaTimelineCaptacao';
import {OpcaoDaEtapa} from './OpcaoDaEtapa';

/** Keeps whether the applicant wants credit transfer. The option is unchecked again each time the step is mounted. */
export function usePerguntaAproveitamento({
  onAlterarAproveitamento,
}: Pick<PropsDaEtapa, 'onAlterarAproveitamento'>) {
  const [flAlterarAproveitamento, setFlAlterarAproveitamento] = useState(false);
  return {
    flAlterarAproveitamento,
    onAlterarAproveitamentoState: () => {
      setFlAlterarAproveitamento(!flAlterarAproveitamento);
      onAlterarAproveitamento(!flAlterarAproveitamento);
    },
  };
}

export const PerguntaAproveitamento = ({
  flAlterarAproveitamento,
  onAlterarAproveitamentoState,
}: ReturnType<typeof usePerguntaAproveitamento>) => (
  <OpcaoDaEtapa
    flRedonda
    dsOpcao="Deseja solicitar aproveitamento?"
    checked={flAlterarAproveitamento}
    onPress={onAlterarAproveitamentoState}
  />
);
