import {useEffect} from 'react';

import type {DadosCartaoRecorrente} from '../../../../api/kestraboni/financeiroTypes';
import {useTokenKestraboniService} from '../../../../api/kestraboni/useTokenKestraboniService';
import {useLoad} from '../../../../core/hooks/useLoad';
import {useReloadAfterSave} from '../../../../core/hooks/useReloadAfterSave';
import {dataOf} from '../../../../core/http/dataOf';
import {useGlobalContextService} from '../../../../core/session/GlobalContextProvider';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';
import {useHistoricoAcademicoService} from '../../../records/public/useHistoricoAcademicoService';
import {useKestraboniService} from '../../public/useKestraboniService';
import {dadosDoCartao} from './cartaoRecorrente';

/** The student's recurring cards, which the vault keeps by his head office. */
export function useCartoesRecorrentesState() {
  const {cdUsuario = ''} = useGlobalContextService();
  const {getDadosGeraisECadastrais} = useHistoricoAcademicoService();
  const {gerarTokenKestraboniComDadosCadastrais} = useTokenKestraboniService();
  const {buscarCartoesRecorrentes} = useKestraboniService();

  const aluno = useLoad(
    async () => {
      const sede = dataOf(await getDadosGeraisECadastrais())?.[0]?.faculdade;
      return sede ? {ok: true, data: String(sede)} : {ok: false};
    },
    {key: cdUsuario},
  );
  const headquarter = aluno.data;
  const cartoes = useLoad(
    async (flRenovarToken: boolean) => {
      // Without a new token the list's own answer tells whether the stored one is still good.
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
    if (headquarter) return fetch(false);
    await aluno.fetch();
    return undefined;
  };
  useReloadAfterSave({fetch: recarregar, refresh: cartoes.refresh});

  const flFalhou = aluno.flFalhou || cartoes.flFalhou;
  return {
    headquarter,
    flBuscandoDadosAluno: aluno.flFetching,
    cartoes: cartoes.data,
    flFalhou,
    flFetching: !flFalhou && (cartoes.flFetching || !cartoes.data),
    recarregar,
    /** Reads the cards again, and gives the one with this code. */
    recarregarCartao: async ({carc_sequ}: DadosCartaoRecorrente) =>
      (await recarregar())?.map(dadosDoCartao).find(um => mesmoCodigo(um.carc_sequ, carc_sequ)),
  };
}
