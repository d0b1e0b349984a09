/*
 * Holds the state behind the choice of a partial certificate: it loads the options for the
 * student's profile, keeps the chosen value and opens the page that issues the certificate.
 * Meanwhile `useTokenNovo` renews the token in the background, so that `emitir` can fetch a valid
 * one when the button is pressed.
 */
import {useEffect, useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {recriarTokenByPassManterLogado} from '@/features/login/public/recriarToken';
import {getValidToken} from '@/shared/access/getValidToken';
import {openAddress} from '@/shared/files/openAddress';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {
  ehPosGraduacao,
  ehProfissionalizante,
  enderecoDoCertificado,
  type Opcao,
  opcoesDe,
} from './certificadoParcial';

/** The certificate's page needs a token that doesn't expire soon. */
function useTokenNovo() {
  // Runs when the screen mounts and when the credentials change, and does nothing unless both are
  // there. A failed renewal is ignored, because the options can be shown without it.
  const {username, password} = useGlobalContextService();
  useEffect(() => {
    if (username && password) recriarTokenByPassManterLogado(username, password).catch(() => undefined);
  }, [username, password]);
}

export function useCertificadoParcialState() {
  useTokenNovo();
  const {userDetail} = useGlobalContextService();
  const {getCertificadosParciais, getHistoricoAcademicoDisciplinasConcluidas} = mainApi();
  const {notify} = useSharedMensagemModalProvider();
  const [escolha, setEscolha] = useState<string>();
  const isOnTop = useOnTop();
  // In lower case, because the profiles are compared exactly. Without a profile it is an empty
  // string, which gets the options of an ordinary student.
  const perfil = userDetail?.nmPerfil?.toLowerCase() ?? '';

  const carga = useLoad(async (): Promise<LoadAnswer<Opcao[]>> => {
    // The subjects are requested for post-graduates alone, whose options come from them. Both
    // requests run at the same time.
    const [certificados, historico] = await Promise.all([
      getCertificadosParciais(),
      ehPosGraduacao(perfil) ? getHistoricoAcademicoDisciplinasConcluidas() : undefined,
    ]);
    // A history that wasn't requested is undefined and no failure, hence the comparison with
    // false.
    if (!certificados.ok || historico?.ok === false) return {ok: false};
    return {ok: true, data: opcoesDe(perfil, certificados.data ?? [], historico?.data ?? [])};
  });
  // Looked up in the current options, so a choice that a reload no longer offers lapses by itself.
  const escolhida = carga.data?.find(({value}) => value === escolha);

  const {send: emitir} = useSend(async () => {
    if (escolhida) {
      const pedido = {perfil, cdUsuario: userDetail?.cdUsuario ?? '', token: await getValidToken()};
      // The token may take a while to come. If the student has left the screen by then, the page
      // isn't opened.
      if (isOnTop()) await openAddress(String(enderecoDoCertificado({...pedido, escolha: escolhida.value})));
      return;
    }
    notify('Erro!', 'Por favor, selecione uma das opções acima!');
  });

  return {
    carga,
    escolhida,
    setEscolha,
    // In vocational courses the button works even without a choice, and a message then asks for one.
    flPodeEmitir: Boolean(escolhida) || ehProfissionalizante(perfil),
    emitir,
  };
}
