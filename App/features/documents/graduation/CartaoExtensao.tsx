/*
 * Shows the step of the extension activities, with a wording that depends on whether the student
 * owes any hours. MedidaDoPasso handles the load and the bar, and gets the link as a child.
 */
import {percentage} from '@/core/texts/percentage';
import {useAbrirExtensao} from '../public/useAbrirExtensao';
import {AcesseAqui, MedidaDoPasso} from './CartaoDoPasso';
import {CartaoElevado} from './CartaoElevado';
import type {CargaInsistente} from './useCargaInsistente';
import type {Valor} from './valores';

interface Props {
  carga: CargaInsistente;
  valor: Valor;
  flExige: boolean;
}

const ATIVIDADES = 'Atividades de Extensão';

export function CartaoExtensao({carga, valor, flExige}: Props) {
  const abrir = useAbrirExtensao();
  // With no value yet the sentence says 0%, as it can't be known that nothing is pending.
  const flPendente = flExige || valor === undefined;
  return (
    <CartaoElevado titulo={`AE - ${ATIVIDADES}`}>
      <MedidaDoPasso
        carga={carga}
        valor={valor}
        sentenca={
          flPendente
            ? `Você tem ${percentage(valor ?? 0)} das suas atividades entregues.`
            : 'Não há pendências.'
        }
        situacao={situacaoDaExtensao(valor, flExige)}>
        <AcesseAqui onPress={abrir} />
      </MedidaDoPasso>
    </CartaoElevado>
  );
}

function situacaoDaExtensao(valor: Valor, flExige: boolean): string | undefined {
  if (valor === undefined) return undefined;
  // Must come before the test for 100: extensao also gives 100 to a student who owes nothing, who
  // would otherwise read that the hours are complete.
  if (!flExige) return `Aluno não possui obrigatoriedade na carga horária de ${ATIVIDADES}.`;
  if (valor === 100) return `Você completou a carga horária de ${ATIVIDADES}.`;
  return valor === 0
    ? `Você ainda não possui carga horária em ${ATIVIDADES}.`
    : `Você não completou a carga horária de ${ATIVIDADES}.`;
}
