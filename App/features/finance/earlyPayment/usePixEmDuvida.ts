import {useEffect, useEffectEvent} from 'react';

import type {Codigo} from '../../../api/types';
import {useOnReturn} from '../../../core/hooks/useOnReturn';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {announceSave} from '../../../core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {reset} from '../../../core/navigation/navigate';
import {dialog} from '../../../core/platform/dialog';
import {foreground} from '../../../core/platform/phone/foreground';
import {keptForStudent} from '../../../core/session/keptForStudent';
import {naSessao} from '../../../core/session/naSessao';
import {useBuscaDoPagamento} from '../cards/payment/useBuscaDoPagamento';
import {querPagarDeNovo} from '../public/pagamentoNoAparelho';

const UM_DIA = 24 * 60 * 60 * 1000;
/** In less nobody scans a code with another phone and pays. */
const UM_MINUTO = 60 * 1000;

interface TituloEmDuvida {
  boleto: Codigo;
  /** How many fees could be paid ahead when it was made. */
  disponiveis: number;
}
const doAluno = keptForStudent<TituloEmDuvida>('antecipacaoPorPix', UM_DIA);
const TITULO = 'titulo';

/** When the app came to the front last, or was started. */
let naFrenteDesde = Date.now();
foreground.onReturn(() => {
  naFrenteDesde = Date.now();
});

/**
 * The title whose Pix code the student has seen last, and may have paid. The bank's app tells nothing: her payments are
 * searched for it when the screen opens, on return to the app, and before another title is made for the same fees.
 */
export function usePixEmDuvida(disponiveis: number) {
  const {isPago} = useBuscaDoPagamento();
  const isOnTop = useOnTop();
  const irAoFinanceiro = useWhenOnTop(() => reset('FinanceiroScreen'));

  /** Whether its fees are paid and offered all the same, which she is told once. Nothing where nobody can tell. */
  const conferir = async (): Promise<boolean | undefined> => {
    const isCurrent = naSessao();
    const emDuvida = await doAluno();
    const titulo = emDuvida.read(TITULO);
    if (!titulo) return false;
    const flPago = await isPago(titulo);
    // She comes from "Financeiro", which knows of it: told now, it would read as one more payment.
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
    /** The code of this title opens. */
    anotar: async (boleto: Codigo) => (await doAluno()).keep(TITULO, {boleto, disponiveis}),
    /** Whether another title may be made. */
    podeGerar: async (): Promise<boolean> => {
      const emDuvida = await doAluno();
      const titulo = emDuvida.read(TITULO);
      if (!titulo) return isOnTop();
      const flPago = await conferir();
      if (flPago || !isOnTop()) return false;
      // Whoever has been in the bank's app, here or on another phone, may have paid, though no list knows of it yet.
      const flTalvez =
        flPago === undefined || naFrenteDesde > titulo.at || Date.now() > titulo.at + UM_MINUTO;
      if (emDuvida.read(TITULO) && flTalvez && !((await querPagarDeNovo()) && isOnTop())) return false;
      await emDuvida.forget(TITULO);
      return true;
    },
  };
}
