/*
 * Tells a substitute exam from the others and words the texts about its fee. `useAgendar` uses the
 * check to choose its path, asks the question before anything is ordered, and books only from the
 * confirm button. Once the booking is made, `useSucessoDaSubstitutiva` takes its message from
 * here.
 */
import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import type {useQuestion} from '@/core/hooks/useQuestion';

/**
 * A missing type counts as not a substitute, and letter case makes no difference.
 */
export const isSubstitutiva = ({dsTipoOportunidade}: AgendamentoAvaliacaoDigital) =>
  String(dsTipoOportunidade ?? '').toUpperCase() === 'SUBSTITUTIVA';

const OUTRA_COBRANCA = 'agendá-la de novo pode gerar outra cobrança, além da anterior. ';

/**
 * Undefined means that earlier bookings couldn't be ruled out, so the warning turns conditional
 * instead of being dropped. Only false gives no warning.
 */
function avisoDeOutraCobranca(flJaAgendada: boolean | undefined) {
  if (flJaAgendada === undefined) return `Se esta prova já foi agendada, ${OUTRA_COBRANCA}`;
  return flJaAgendada ? `Esta prova já foi agendada: ${OUTRA_COBRANCA}` : '';
}

export const perguntarServicoPago = (
  perguntar: ReturnType<typeof useQuestion>,
  flJaAgendada: boolean | undefined,
  agendar: () => void,
) =>
  perguntar(
    'ATENÇÃO!! Agendamento de prova substitutiva',
    avisoDeOutraCobranca(flJaAgendada) +
      'Este serviço é pago e o lançamento da nota está vinculado ao pagamento. Para concluir o agendamento da prova substitutiva, clique no botão abaixo. ',
    [
      {text: 'Cancelar', style: 'cancel'},
      {text: 'Sim, agendar', onPress: agendar},
    ],
  );

const GRATUITAS: Record<string, string | undefined> = {
  ingressante:
    'Essa avaliação será gratuita por concessão da Drovenalia, por se tratar da primeira prova solicitada em seu módulo de ingresso. Próximas solicitações poderão ter cobrança de taxa pelo serviço.',
  prouni: 'Essa avaliação será gratuita por concessão da Drovenalia, pois você é aluno bolsista PROUNI.',
};

/**
 * The keys match in lower case only. A null or unlisted type gets the text about the boleto.
 */
export const getMensagemProvaSubSucesso = (exemptionType: string | null | undefined): string =>
  GRATUITAS[exemptionType ?? ''] ?? 'Para ter acesso ao boleto gerado clique no botão abaixo';
