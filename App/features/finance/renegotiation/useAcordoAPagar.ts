/*
 * Finds the charge that belongs to an agreement and opens it in `FinanceiroScreen`. `localizar`
 * does the search and tells a failed request from a charge that isn't there; `abrir` turns that
 * into navigation, a call to `conferir` or an alert.
 */
import type {AcordoGerado} from '@/api/ava/servicosTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import type {LoadAnswer} from '@/core/basics/settle';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {useWait} from '@/core/hooks/useWait';
import {lookTwice} from '@/core/http/lookTwice';
import {reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {isAcordo} from '../charges/cobranca';
import {type AcordoFeito, cobrancaDaProposta, cobrancaDoAtendimento, isNumerada} from './cobrancaDoAcordo';
import type {RenegociacaoService} from './createRenegociacaoService';

const NAO_LOCALIZADO = 'Não foi possível localizar os dados do atendimento para pagamento. ';

/**
 * Undefined stands for a failed request, so an empty list still counts as an answer.
 */
const listaDe = <T>({ok, data}: LoadAnswer<T[]>) => (ok ? recordsOf(data) : undefined);

export function useAcordoAPagar({buscarDadosAtendimento, buscarDadosCartaoPagamento}: RenegociacaoService) {
  const isOnTop = useOnTop();
  const esperar = useWait();

  /** The open charges may lack that of a new agreement, and the student mustn't pay for an older one. */
  async function localizar({resposta, atendimento, flNovo}: AcordoFeito) {
    const flNumerada = isNumerada(resposta);
    let acordos: AcordoGerado[] | undefined;
    let abertas: Cobranca[] | undefined;
    const cobranca = await lookTwice(async () => {
      // A numbered proposal needs no list of agreements. The empty array still lets the charges be
      // fetched, while a failed first request leaves `abertas` undefined, so `hasFailed` covers
      // both.
      acordos = flNumerada ? [] : listaDe(await buscarDadosAtendimento());
      abertas = acordos && listaDe(await buscarDadosCartaoPagamento());
      if (!acordos || !abertas) return undefined;
      return resposta && flNumerada
        ? cobrancaDaProposta(abertas, resposta)
        : cobrancaDoAtendimento(abertas, acordos, atendimento);
    });
    const primeira = () =>
      cobrancaDoAtendimento(abertas ?? [], acordos ?? [], undefined) ?? abertas?.find(isAcordo);
    // Rules out the fallback to `primeira` when the charge sought is known, as any other would
    // belong to a different agreement.
    const flSoEsta = flNumerada || (flNovo && atendimento);
    return {hasFailed: !abertas, cobranca: cobranca ?? (flSoEsta ? undefined : primeira())};
  }

  /** A charge that isn't found may have been paid, which `conferir` finds out. */
  const {send: abrir, flEnviando: flAbrindo} = useSend(
    async (acordo: AcordoFeito, conferir: () => Promise<boolean>) => {
      const {cobranca, hasFailed} = await localizar(acordo);
      // The student may have left during the search, and neither an alert nor a navigation should
      // then interrupt another screen. It is asked again after `conferir` for the same reason.
      if (!isOnTop()) return;
      if (hasFailed) dialog.alert('Erro', `${NAO_LOCALIZADO}Por favor, tente novamente.`);
      else if (cobranca?.boleto)
        esperar(500, () => reset('FinanceiroScreen', {cobrancaParaAbrir: cobranca.boleto}));
      else if (!(await conferir()) && isOnTop())
        dialog.alert('Atenção', `${NAO_LOCALIZADO}Tente novamente mais tarde.`);
    },
  );
  return {localizar, abrir, flAbrindo};
}
