/*
 * Drives the personal data step. On opening it starts the application, then either stores the
 * tracking token in the shared flow or hands over to the web form. After that it checks the typed
 * data, sends them with the token and opens the course step.
 */
import {useEffect, useEffectEvent, useState} from 'react';

import {gatewayApi} from '@/api/gateway/GatewayApi';
import {settle} from '@/core/basics/settle';
import {useFirebaseService} from '@/core/firebase/useFirebaseService';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {reset} from '@/core/navigation/navigate';
import {links} from '@/core/platform/phone/links';
import {captureSession} from '@/core/session/captureSession';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {abrirEtapa} from '../../flow/navegarNaInscricao';
import {iniciarInscricao} from './iniciarInscricao';
import {separarNome, validarDadosPessoais} from './validarDadosPessoais';

const ORIGEM = '/?utm_source=optimize&utm_medium=outros&utm_campaign=APP_NORVEL_INSCRICAO';

export function useMeusDadosState() {
  const api = gatewayApi();
  const {logEvent} = useFirebaseService();
  const {tokenUsuario = '', definir, lerDadosPessoais} = useCaptacaoInscricaoContextService();
  const isOnTop = useOnTop();
  const [erro, setErro] = useState<ReturnType<typeof validarDadosPessoais>>();
  const [flAceiteTermos, setFlAceiteTermos] = useState(false);

  const inicio = useLoad(async () => {
    // Captured before the start, so that a change of session during the requests is noticed.
    const isCurrent = captureSession();
    // The start is given up if the session has changed or another screen covers this one. It then
    // returns undefined, which counts as a failure.
    const data = await iniciarInscricao(() => isCurrent() && isOnTop());
    return data ? {ok: true, data} : {ok: false};
  });
  // An effect event sees the current `definir` without being a dependency, so the effect below
  // runs only for a new result.
  const seguirInicio = useEffectEvent((data: NonNullable<typeof inicio.data>) => {
    // With "web" no token is stored: the browser opens and the app returns to the login.
    if (data !== 'web') return definir({tokenUsuario: data.cdToken});
    void links.open(EnvironmentConfig.baseURLInscricoes + ORIGEM);
    reset('LoginScreen');
  });
  useEffect(() => {
    if (inicio.data) seguirInicio(inicio.data);
  }, [inicio.data]);

  const {send, flEnviando} = useSendAndTell({
    async send() {
      // Read at the moment of sending, so the hook needn't render again for each typed letter.
      const {nomeCompleto, cpf, telefone, email} = lerDadosPessoais();
      const {ok} = await api.inscrito(
        {cdCpf: cpf, dsEmail: email, nmCandidato: nomeCompleto, nrTelefone: telefone},
        tokenUsuario,
      );
      if (ok) {
        // Not awaited, so a slow log entry doesn't delay the next step, and `ok` depends on the
        // server's answer alone.
        void settle(async () => {
          await logEvent('generate_lead', {...separarNome(nomeCompleto), email, phone: telefone});
          return {ok: true};
        });
      }
      return {ok};
    },
    ifSent: {next: () => abrirEtapa('CaptacaoInscricaoFormularioCursoScreen')},
    ifFailed: {message: ['Ocorreu um erro', 'Não foi possível salvar os dados de inscrição.']},
  });

  // The result arrives one render before its token is in the flow. Until then `flFetching` stays
  // true, so the form can't be sent without a token.
  return {
    flFetching: inicio.flFetching || (!inicio.hasFailed && !tokenUsuario),
    flFetchingErro: inicio.hasFailed,
    iniciarToken: () => void inicio.fetch(),
    erro,
    flAceiteTermos,
    onAceitar: () => setFlAceiteTermos(aceito => !aceito),
    flSalvando: flEnviando,
    // Also clears the old error, as `encontrado` is undefined when all rules pass. Only then are
    // the data sent.
    onSeguirEmFrente: () => {
      const encontrado = validarDadosPessoais(lerDadosPessoais());
      setErro(encontrado);
      if (!encontrado) void send();
    },
    onAbrirPoliticaPrivacidadePress: () => void links.open(EnvironmentConfig.urlPoliticaPrivacidadeCaptacao),
  };
}
