/*
 * Lets the student choose a year, and repeats a failed request for the years while the screen is
 * on top.
 */
import type {Codigo} from '@/api/types';
import {pause} from '@/core/basics/pause';
import {useOnTop} from '@/core/hooks/useOnTop';
import {requestComboAno} from '@/store/requests';
import {Combo, type ComboProps} from './Combo';
import {useCombo} from './useCombo';

/**
 * Counts the repeats after the first request: at most three requests, with 2 × 3000 ms of waiting.
 */
const REPETICOES = 2;
const ESPERA_MS = 3000;

export function ComboAno(props: ComboProps<Codigo>) {
  const naTela = useOnTop();
  // Without a year, the student can't fill in any other part of the form.
  const pedir = async () => {
    let resposta = await requestComboAno();
    for (let vez = 0; vez < REPETICOES && resposta.outcome === 'failed' && naTela(); vez++) {
      await pause(ESPERA_MS);
      // Asked again because the student may have left during the pause.
      if (naTela()) resposta = await requestComboAno();
    }
    return resposta;
  };
  const carga = useCombo('anos', pedir, ({listaAno}) => listaAno);
  return <Combo {...props} carga={carga} placeholder="Ano" labelDe={ano => String(ano).toLowerCase()} />;
}
