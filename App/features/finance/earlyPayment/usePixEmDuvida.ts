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
/** The shortest time in which a student can pay by scanning the Pix code with another phone. */
const UM_MINUTO = 60 * 1000;

interface TituloEmDuvida {
  boleto: Codigo;
  /** How many fees the student could pay in advance when the charge was created. */
  disponiveis: number;
}
const doAluno = keptForStudent<TituloEmDuvida>('antecipacaoPorPix', UM_DIA);
const TITULO = 'titulo';

/** When the app was started or last came to the foreground. */
let naFrenteDesde = Date.now();
foreground.onReturn(() => {
  naFrenteDesde = Date.now();
});

/**
 * Students can pay future monthly fees early. For that the server creates a charge, which the student can pay by Pix
 * in the bank's app. The bank's app reports nothing back. So this hook remembers the charge whose Pix code was shown
 * last, and looks for it in the student's payments when the screen opens, when the student returns to the app, and
 * before another charge is created. Otherwise the student could pay the same fees twice.
 */
export function usePixEmDuvida(disponiveis: number) {
  const {isPago} = useBuscaDoPagamento();
  const isOnTop = useOnTop();
  const irAoFinanceiro = useWhenOnTop(() => reset('FinanceiroScreen'));

  /**
   * Whether the remembered charge is paid, but the server still offers its fees for early payment, because its data
   * isn't up to date yet. The student then reads once that the payment has succeeded. Gives undefined if the payments
   * can't be read.
   */
  const conferir = async (): Promise<boolean | undefined> => {
    const isCurrent = captureSession();
    const emDuvida = await doAluno();
    const titulo = emDuvida.read(TITULO);
    if (!titulo) return false;
    const flPago = await isPago(titulo);
    // Whether fewer fees are offered than when the charge was created. The server then already knows that the fees of
    // this charge are paid, and the student can only choose others. The app needn't say that the payment has
    // succeeded, nor leave the screen.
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
    /** Remembers this charge, because its Pix code is about to be shown. */
    anotar: async (boleto: Codigo) => (await doAluno()).keep(TITULO, {boleto, disponiveis}),
    /**
     * Whether another charge may be created. If the student may have paid the remembered charge, it asks them first.
     */
    podeGerar: async (): Promise<boolean> => {
      const emDuvida = await doAluno();
      const titulo = emDuvida.read(TITULO);
      if (!titulo) return isOnTop();
      const flPago = await conferir();
      if (flPago || !isOnTop()) return false;
      // Whether the student may have paid although no list shows it yet. That is possible if the payments can't be
      // read, if the student has left the app since, or if there was time to pay with another phone.
      const flTalvez =
        flPago === undefined || naFrenteDesde > titulo.at || Date.now() > titulo.at + UM_MINUTO;
      if (emDuvida.read(TITULO) && flTalvez && !((await querPagarDeNovo()) && isOnTop())) return false;
      await emDuvida.forget(TITULO);
      return true;
    },
  };
}
