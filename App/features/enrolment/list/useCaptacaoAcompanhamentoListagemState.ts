/*
 * Holds the behaviour of the enrolment list: it logs the visit, handles the back button and
 * supplies the handlers for leaving, opening an enrolment and making contact. Logging is started
 * with `void`, so navigation doesn't wait for it.
 */
import {useEffect, useEffectEvent} from 'react';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {LinkingUtil} from '@/core/device/LinkingUtil';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate, replace} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

const {logEvent} = screenEvents('CaptacaoAcompanhamentoListagemScreen');

const irParaLogin = () => replace('LoginScreen');

export function useCaptacaoAcompanhamentoListagemState(inscricoes: InscricaoCaptacao[]) {
  const aoAbrir = useEffectEvent(() => {
    if (inscricoes[0]?.cdCpf) void logEvent('ACESSO A TELA', {conteudo: 1});
  });
  // Runs again for each new array, even one with equal content, and would then log another visit.
  // Without a CPF in the first entry nothing is logged.
  useEffect(() => aoAbrir(), [inscricoes]);

  // This screen has replaced the login screen.
  useHoldBack(() => {
    // Going back leads to the login at once, without the question that `onSairPress` asks.
    irParaLogin();
    return true;
  });

  return {
    onSairPress: () =>
      dialog.alert('Deseja sair?', 'Você irá voltar para a tela de login.', [
        {text: 'Cancelar', style: 'cancel'},
        {text: 'Sim, desejo', onPress: irParaLogin},
      ]),
    onFinalizarMatricula: (inscricao: InscricaoCaptacao) => {
      void logEvent('ENTROU NO DETALHE', {
        tipoConteudo: 'CAPTACAO',
        conteudo: inscricao.cdCurso,
        itemTela: 'ITEM DA LISTA',
      });
      // With `navigate` instead of `replace` the list stays underneath, and the applicant can come
      // back to choose another enrolment.
      navigate('CaptacaoAcompanhamentoFinalizarMatriculaScreen', {inscricao});
    },
    onAbrirTelefone: () => void LinkingUtil().abrirTelefone(EnvironmentConfig.telefoneCaptacao),
    onAbrirWhatsApp: () => void links.open(`${EnvironmentConfig.baseURLCampanhas}/NorvelApp`),
  };
}
