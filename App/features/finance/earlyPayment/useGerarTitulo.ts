/*
 * Creates the charge for fees paid early and reports one of three ends: sent with the charge's
 * code, failed with a message, or uncertain. The request goes through `sendOnce`, which also gets
 * functions that read the open charges of the same amount, so the code can come from that list as
 * well as from the answer. What comes back is then reduced to the three ends.
 */
import type {PedidoAntecipacao, RespostaAntecipacao} from '@/api/kestraboni/financeiroTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {isRecord} from '@/core/basics/recordsOf';
import {dataOf} from '@/core/http/dataOf';
import {ifLoaded, ifLoadedOrNone} from '@/core/http/ifLoaded';
import {isDecided} from '@/core/http/isDecided';
import {sendOnce} from '@/core/http/sendOnce';
import type {ApiResponse} from '@/core/http/types';
import {comStatus, valorDaCobranca} from '../charges/cobranca';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {useKestraboniService} from '../public/useKestraboniService';
import {centavos} from '../sums/centavos';

/**
 * 'incerto' has neither code nor message: the charge may exist, so a caller must not treat this
 * end as a plain failure.
 */
type Resultado = {end: 'enviado'; boleto: Codigo} | {end: 'falhou'; mensagem: string} | {end: 'incerto'};

const SEM_COBRANCAS =
  'A cobrança não foi gerada, pois não foi possível consultar as que estão em aberto. Tente novamente.';

const mensagemDe = ({data}: ApiResponse) =>
  isRecord(data) ? (data as RespostaAntecipacao).message : undefined;

export function useGerarTitulo() {
  const {gerarFinanceiroAntecipacao} = useKestraboniService();
  const {getCobrancasEmAberto} = useFinanceiroService();

  return async (pedido: PedidoAntecipacao, valor: number): Promise<Resultado> => {
    // The amount is what identifies a charge in the list. Both sides go through `centavos`, so
    // that they are compared in the same unit. Charges without a `boleto` drop out.
    const desteValor = (cobrancas: Cobranca[] = []) =>
      cobrancas
        .filter(cobranca => centavos(valorDaCobranca(comStatus(cobranca))) === centavos(valor))
        .flatMap(({boleto}) => boleto ?? []);
    // The key contains the whole request, so another number of fees makes another key.
    const desfecho = await sendOnce({
      key: `antecipação ${JSON.stringify(pedido)}`,
      send: () => gerarFinanceiroAntecipacao(pedido),
      findRecords: () => ifLoaded(getCobrancasEmAberto(), desteValor),
      recordsBefore: () => ifLoadedOrNone(getCobrancasEmAberto(), desteValor),
      needsRecordsBefore: true,
      // A successful status isn't enough; the answer must also name the charge.
      isAccepted: ({ok, data}) => ok && Boolean(data?.paymentTitle),
      // An ok answer counts as a refusal if it carries a message. Other answers are left to
      // `isDecided`.
      isRefused: resposta => (resposta.ok ? Boolean(mensagemDe(resposta)) : isDecided(resposta)),
    });
    const {end, answer} = desfecho;
    if (end === 'incerto') return {end};
    if (end === 'falhou' && desfecho.lacksRecordsBefore) return {end, mensagem: SEM_COBRANCAS};
    // A code found in the list takes precedence over the one in the answer. With neither, the end
    // becomes 'falhou'.
    const boleto = end === 'enviado' && (desfecho.record ?? (answer && dataOf(answer)?.paymentTitle));
    return boleto
      ? {end: 'enviado', boleto}
      : {end: 'falhou', mensagem: String((answer && mensagemDe(answer)) || 'Erro ao processar pagamento')};
  };
}
