/*
 * Holds the state of the first page: the showcase, the quick choice of type and course, and the
 * sending of a chosen course. Both ways of choosing go through the same `escolher`, so they share
 * one busy state.
 */
import {useState} from 'react';

import type {CursoCaptacao, PainelInformacoesCurso} from '@/api/gateway/captacaoTypes';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import {useLoad} from '@/core/hooks/useLoad';
import {dialog} from '@/core/platform/dialog';
import type {Modalidade} from '../flow/modalidades';
import {abrirEtapa, trocarEtapa} from '../flow/navegarNaInscricao';
import {carregarVitrine} from './carregarVitrine';
import {useEscolhaDeCurso} from './useEscolhaDeCurso';

export function useCaptacaoInscricaoPaginaInicialScreenState() {
  const api = gatewayApi();
  const vitrine = useLoad(() => carregarVitrine(api));
  const {escolher, ...escolha} = useEscolhaDeCurso();
  const [modalidade, setModalidade] = useState<Modalidade>();
  const [curso, setCurso] = useState<CursoCaptacao>();

  return {
    vitrine,
    ...escolha,
    modalidade,
    curso,
    setCurso,
    onModalidade: (escolhida: Modalidade | undefined) => {
      setModalidade(escolhida);
      // The chosen course belongs to the earlier type, so it must go with it.
      setCurso(undefined);
    },
    onAcessarCursoPress: async () => {
      // Undefined if no course is chosen or `escolher` gives no verdict, so neither branch below
      // runs; only a refusal, false, brings the alert.
      const flAceito = curso && (await escolher(curso));
      if (flAceito) trocarEtapa('CaptacaoInscricaoDetalheCursoScreen');
      if (flAceito === false)
        dialog.alert('Ocorreu um erro', 'Não foi possível acessar o curso, por favor, tente novamente');
    },
    onCartaoPress: async (painel: PainelInformacoesCurso) => {
      // A showcase course carries its id as `cdCurso`, while `escolher` needs `idCurso`.
      if (await escolher({...painel, idCurso: painel.cdCurso}))
        abrirEtapa('CaptacaoInscricaoDetalheCursoScreen');
    },
  };
}
