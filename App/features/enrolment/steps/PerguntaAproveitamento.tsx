/*
 * Asks whether the candidate wants credit transfer. The hook holds the answer and the component
 * draws it, so the step that calls the hook keeps the answer even while the question isn't
 * rendered.
 */
import {useState} from 'react';

import type {PropsDaEtapa} from '../timeline/EtapaTimelineCaptacao';
import {OpcaoDaEtapa} from './OpcaoDaEtapa';

export function usePerguntaAproveitamento({
  onAlterarAproveitamento,
}: Pick<PropsDaEtapa, 'onAlterarAproveitamento'>) {
  const [flAlterarAproveitamento, setFlAlterarAproveitamento] = useState(false);
  return {
    flAlterarAproveitamento,
    onAlterarAproveitamentoState: () => {
      // Both calls negate the value of the same render, so the mark and the parent receive the
      // same answer: from false, both get true.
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
