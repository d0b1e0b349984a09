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

const listaDe = <T>({ok, data}: LoadAnswer<T[]>) => (ok ? recordsOf(data) : undefined);

/** Finds the charge of an agreement that awaits payment, and opens it in the student's list of charges. */
export function useAcordoAPagar({buscarDadosAtendimento, buscarDadosCartaoPagamento}: RenegociacaoService) {
  const isOnTop = useOnTop();
  const esperar = useWait();

  /**
   * Finds the agreement's charge among the open charges. The list of open charges is updated with a delay, so it may
   * lack the charge of a new agreement and still contain that of an older one.
   *
   * 1. If a number of the agreement or of its charge is known, the charge is searched by this number.
   * 2. If the charge isn't found, the first charge of an agreement that awaits payment is taken instead. This doesn't
   *    happen for a new agreement, because the student would pay for an older one by mistake.
   */
  async function localizar({resposta, atendimento, flNovo}: AcordoFeito) {
    const flNumerada = isNumerada(resposta);
    let acordos: AcordoGerado[] | undefined;
    let abertas: Cobranca[] | undefined;
    const cobranca = await lookTwice(async () => {
      acordos = flNumerada ? [] : listaDe(await buscarDadosAtendimento());
      abertas = acordos && listaDe(await buscarDadosCartaoPagamento());
      if (!acordos || !abertas) return undefined;
      return resposta && flNumerada
        ? cobrancaDaProposta(abertas, resposta)
        : cobrancaDoAtendimento(abertas, acordos, atendimento);
    });
    const primeira = () =>
      cobrancaDoAtendimento(abertas ?? [], acordos ?? [], undefined) ?? abertas?.find(isAcordo);
    const flSoEsta = flNumerada || (flNovo && atendimento);
    return {hasFailed: !abertas, cobranca: cobranca ?? (flSoEsta ? undefined : primeira())};
  }

  /**
   * Opens the agreement's charge. If the charge isn't found, `conferir` checks whether the student has paid it. If
   * not, the student reads that the charge wasn't found.
   */
  const {send: abrir, flEnviando: flAbrindo} = useSend(
    async (acordo: AcordoFeito, conferir: () => Promise<boolean>) => {
      const {cobranca, hasFailed} = await localizar(acordo);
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
