/*
 * Loads the student's earlier choices and the module of entry for the follow-up view. The module
 * on offer must be known first, because the history is requested for it and marked by it.
 */
import {mainApi, type MainApiClient} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {buscarPeriodoOfertado, lerModuloGuardado} from './buscarPeriodoOfertado';
import {type EscolhaAnterior, montarHistorico} from './historico';
import {lerIngresso, type Modulo} from './modulos';

interface Acompanhamento {
  escolhas: EscolhaAnterior[];
  ingresso?: Modulo;
}

async function buscarAcompanhamento(api: MainApiClient): Promise<LoadAnswer<Acompanhamento>> {
  const ofertado = await buscarPeriodoOfertado(api);
  if (!ofertado.ok) return {ok: false};
  // The stored module is read only if the server offers no period. With neither, the list is empty
  // and no further request is made.
  const modulo = ofertado.data ?? (await lerModuloGuardado());
  if (!modulo) return {ok: true, data: {escolhas: []}};
  const [historico, cadastro] = await Promise.all([
    api.getCartaviaAcompanhamento(`${modulo.ano}${modulo.semestre}`),
    api.getDadosCadastraisCartavia(),
  ]);
  // Either failure fails the whole load, so no partial list appears.
  if (!historico.ok || !cadastro.ok) return {ok: false};
  return {
    ok: true,
    data: {
      escolhas: montarHistorico(historico.data ?? [], modulo),
      ingresso: lerIngresso(cadastro.data?.[0]),
    },
  };
}

export function useCartaviaAcompanhamentoComponentState() {
  const api = mainApi();
  return useLoad(() => buscarAcompanhamento(api));
}
