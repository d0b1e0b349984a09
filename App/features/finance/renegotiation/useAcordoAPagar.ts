import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {useWait} from '../../../core/hooks/useWait';
import {reset} from '../../../core/navigation/navigate';
import {dialog} from '../../../core/platform/dialog';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {isAcordo} from '../charges/cobranca';
import type {RenegociacaoService} from './createRenegociacaoService';

const NAO_LOCALIZADO = 'Não foi possível localizar os dados do atendimento para pagamento. ';

/** Finds the charge of the agreement that awaits payment, and opens it among the student's charges. */
export function useAcordoAPagar({buscarDadosAtendimento, buscarDadosCartaoPagamento}: RenegociacaoService) {
  const isOnTop = useOnTop();
  const esperar = useWait();

  async function localizar() {
    const {data: acordos} = await buscarDadosAtendimento();
    const nossoNumero = Array.isArray(acordos) ? acordos[0]?.nosso_numero : undefined;
    const abertas = await buscarDadosCartaoPagamento();
    if (!abertas.ok) return {flFalhou: true};
    const lista: Cobranca[] = abertas.data ?? [];
    const cobranca = lista.find(({boleto}) => mesmoCodigo(boleto, nossoNumero)) ?? lista.find(isAcordo);
    return {flFalhou: false, cobranca};
  }

  const {send: abrir, flEnviando: flAbrindo} = useSend(async () => {
    const {cobranca, flFalhou} = await localizar();
    if (!isOnTop()) return;
    if (flFalhou) dialog.alert('Erro', `${NAO_LOCALIZADO}Por favor, tente novamente.`);
    else if (!cobranca?.boleto) dialog.alert('Atenção', `${NAO_LOCALIZADO}Tente novamente mais tarde.`);
    else esperar(500, () => reset('FinanceiroScreen', {cobrancaParaAbrir: cobranca.boleto}));
  });
  return {localizar, abrir, flAbrindo};
}
