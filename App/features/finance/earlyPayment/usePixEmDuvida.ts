import {useEffect, useEffectEvent} from 'react';

import type {Codigo} from '@/api/types';
import {useOnReturn} from '@/core/hooks/useOnReturn';
import {useOnTop} from '@/core/hooks/useOnTop';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {foreground} from '@/core/platform/phone/foreground';
import {captureSession} from '@/core/session/captureSession';
import {keptForStudent} from '@/core/session/keptForStudent';
import {useBuscaDoPagamento} from '../cards/payment/useBuscaDoPagamento';
import {querPagarDeNovo} from '../public/pagamentoNoAparelho';

const UM_DIA = 24 * 60 * 60 * 1000;
/** Within a minute nobody can have scanned the Pix code with another phone and paid. */
const UM_MINUTO = 60 * 1000;

interface TituloEmDuvida {
  boleto: Codigo;
  /** How many fees could be paid early when the charge was created. */
  disponiveis: number;
}
const doAluno = keptForStudent<TituloEmDuvida>('antecipacaoPorPix', UM_DIA);
const TITULO = 'titulo';

let naFrenteDesde = Date.now();
foreground.onReturn(() => {
  naFrenteDesde = Date.now();
});

/** The bank's app reports nothing. Without the charge noted here, the student could pay its fees twice. */
export function usePixEmDuvida(disponiveis: number) {
  const {isPago} = useBuscaDoPagamento();
  const isOnTop = useOnTop();
  const irAoFinanceiro = useWhenOnTop(() => reset('FinanceiroScreen'));

  /** True if the charge is paid but its fees are still offered, undefined if the payments can't be read. */
  const conferir = async (): Promise<boolean | undefined> => {
    const isCurrent = captureSession();
    const emDuvida = await doAluno();
    const titulo = emDuvida.read(TITULO);
    if (!titulo) return false;
    const flPago = await isPago(titulo);
    // With fewer fees on offer, the server already knows of the payment, and only others can be chosen.
    const flSoAsOutras = disponiveis < titulo.disponiveis;
    if (flPago && isCurrent() && emDuvida.read(TITULO)?.boleto === titulo.boleto) {
      void emDuvida.forget(TITULO);
      if (flSoAsOutras) return false;
      announceSave();
      dialog.alert('Sucesso!', 'Sucesso ao realizar o pagamento!');
      irAoFinanceiro();
    }
    return flPago && !flSoAsOutras;
  };
  const aoChegar = useEffectEvent(() => void conferir());
  useEffect(() => aoChegar(), []);
  useOnReturn(() => void conferir());

  return {
    conferir,
    anotar: async (boleto: Codigo) => (await doAluno()).keep(TITULO, {boleto, disponiveis}),
    podeGerar: async (): Promise<boolean> => {
      const emDuvida = await doAluno();
      const titulo = emDuvida.read(TITULO);
      if (!titulo) return isOnTop();
      const flPago = await conferir();
      if (flPago || !isOnTop()) return false;
      // The student may have paid in the bank's app or with another phone, although no list shows it yet.
      const flTalvez =
        flPago === undefined || naFrenteDesde > titulo.at || Date.now() > titulo.at + UM_MINUTO;
      if (emDuvida.read(TITULO) && flTalvez && !((await querPagarDeNovo()) && isOnTop())) return false;
      await emDuvida.forget(TITULO);
      return true;
    },
  };
}
