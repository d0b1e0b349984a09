import {useState} from 'react';

import type {PropsDaEtapa} from '../timeline/EtapaTimelineCaptacao';
import {OpcaoDaEtapa} from './OpcaoDaEtapa';

/** Whether the applicant wants credit transfer; off whenever the steps are drawn anew. */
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
