/*
 * Loads the student's unit and then the recurring cards of that unit, and joins the failures of
 * both loads in one flag. The arrival of the unit triggers the first card load, which asks for a
 * new token beforehand. Later reloads keep the stored token, and go back to loading the unit if it
 * is still missing.
 */
import {useEffect} from 'react';

import type {DadosCartaoRecorrente} from '@/api/kestraboni/financeiroTypes';
import {useTokenKestraboniService} from '@/api/kestraboni/useTokenKestraboniService';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {dataOf} from '@/core/http/dataOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isSameId} from '@/core/texts/isSameId';
import {useHistoricoAcademicoService} from '@/features/records/public/useHistoricoAcademicoService';
import {useKestraboniService} from '../../public/useKestraboniService';
import {dadosDoCartao} from './cartaoRecorrente';

/** The request needs the code of the student's unit (`headquarter`), so that is loaded first. */
export function useCartoesRecorrentesState() {
  const {cdUsuario = ''} = useGlobalContextService();
  const {getDadosGeraisECadastrais} = useHistoricoAcademicoService();
  const {gerarTokenKestraboniComDadosCadastrais} = useTokenKestraboniService();
  const {buscarCartoesRecorrentes} = useKestraboniService();

  const aluno = useLoad(
    async () => {
      const sede = dataOf(await getDadosGeraisECadastrais())?.[0]?.faculdade;
      // An answer without a unit has to count as a failure: with no unit the cards are never
      // requested, so `flFetching` would otherwise stay true for good.
      return sede ? {ok: true, data: String(sede)} : {ok: false};
    },
    {key: cdUsuario},
  );
  const headquarter = aluno.data;
  const cartoes = useLoad(
    async (flRenovarToken: boolean) => {
      // If no new token comes, the stored one may still be valid.
      if (flRenovarToken) await gerarTokenKestraboniComDadosCadastrais().catch(() => undefined);
      const answer = await buscarCartoesRecorrentes(cdUsuario, {headquarter: headquarter ?? ''});
      return answer.ok ? {ok: true, data: answer.data ?? []} : answer;
    },
    {manual: true},
  );
  const {fetch} = cartoes;
  useEffect(() => {
    if (cdUsuario && headquarter) void fetch(true);
  }, [cdUsuario, headquarter, fetch]);
  const recarregar = async () => {
    // Without a unit only the unit is fetched again. Its arrival makes the effect above load the
    // cards, so this call itself has no list to return.
    if (headquarter) return fetch(false);
    await aluno.fetch();
    return undefined;
  };
  useReloadAfterSave({fetch: recarregar, refresh: cartoes.refresh});

  const hasFailed = aluno.hasFailed || cartoes.hasFailed;
  return {
    headquarter,
    flBuscandoDadosAluno: aluno.flFetching,
    cartoes: cartoes.data,
    hasFailed,
    flFetching: !hasFailed && (cartoes.flFetching || !cartoes.data),
    recarregar,
    // Looks the card up by its code in the fresh list. The result is undefined if the reload gave
    // no list or the card is no longer in it.
    recarregarCartao: async ({carc_sequ}: DadosCartaoRecorrente) =>
      (await recarregar())?.map(dadosDoCartao).find(um => isSameId(um.carc_sequ, carc_sequ)),
  };
}
