import type {PedidoAntecipacao, RespostaAntecipacao} from '../../../api/kestraboni/financeiroTypes';
import type {Codigo} from '../../../api/types';
import {useEnvioComLista} from '../../../core/hooks/useEnvioComLista';
import {dataOf} from '../../../core/http/dataOf';
import {isDecidido} from '../../../core/http/isDecidido';
import {isRegistro} from '../../../core/http/registros';
import type {ApiResponse} from '../../../core/http/types';
import {comStatus, valorDaCobranca} from '../charges/cobranca';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {useKestraboniService} from '../public/useKestraboniService';
import {centavos} from '../sums/centavos';

type Resultado = {fim: 'enviado'; boleto: Codigo} | {fim: 'falhou'; mensagem: string} | {fim: 'incerto'};

const SEM_COBRANCAS =
  'A cobrança não foi gerada, pois não foi possível consultar as que estão em aberto. Tente novamente.';

const mensagemDe = ({data}: ApiResponse) =>
  isRegistro(data) ? (data as RespostaAntecipacao).message : undefined;

/**
 * Creates the charge with which the student pays fees in advance, and never creates it twice. If the server's answer
 * is lost, the new charge is looked for among the open charges.
 */
export function useGerarTitulo() {
  const {gerarFinanceiroAntecipacao} = useKestraboniService();
  const {getCobrancasEmAberto} = useFinanceiroService();
  const enviarUmaVez = useEnvioComLista(getCobrancasEmAberto);

  return async (pedido: PedidoAntecipacao, valor: number): Promise<Resultado> => {
    const desfecho = await enviarUmaVez({
      chave: `antecipação ${JSON.stringify(pedido)}`,
      enviar: () => gerarFinanceiroAntecipacao(pedido),
      parecidos: (cobrancas = []) =>
        cobrancas
          .filter(cobranca => centavos(valorDaCobranca(comStatus(cobranca))) === centavos(valor))
          .flatMap(({boleto}) => boleto ?? []),
      flSoComAntes: true,
      isAceito: ({ok, data}) => ok && Boolean(data?.paymentTitle),
      isRecusado: resposta => (resposta.ok ? Boolean(mensagemDe(resposta)) : isDecidido(resposta)),
    });
    const {fim, answer} = desfecho;
    if (fim === 'incerto') return {fim};
    if (fim === 'falhou' && desfecho.flSemAntes) return {fim, mensagem: SEM_COBRANCAS};
    const boleto = fim === 'enviado' && (desfecho.registro ?? (answer && dataOf(answer)?.paymentTitle));
    return boleto
      ? {fim: 'enviado', boleto}
      : {fim: 'falhou', mensagem: String((answer && mensagemDe(answer)) || 'Erro ao processar pagamento')};
  };
}
