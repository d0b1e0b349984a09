/*
 * Holds the state of the digital diploma screen: the load of the diploma, the student's data for
 * display and the signing of the minutes. A signature that was sent leads to DiplomaDigitalScreen
 * again through replace, and a failed one shows an error toast.
 */
import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {recordsOf} from '@/core/basics/recordsOf';
import {replace} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {showErrorToast} from '@/shared/toasts/showToast';
import {assinarAta, fimDaAssinatura} from './assinarAta';
import {buscarDiploma} from './buscarDiploma';

export function useDiplomaDigitalScreenState() {
  const api = mainApi();
  const {userDetail} = useGlobalContextService();
  const ra = userDetail?.cdUsuario ?? '';
  // Only the first course counts. Without one, curso is undefined and buscarDiploma skips the
  // request for the diploma.
  const [curso] = recordsOf(userDetail?.cursoList);
  const carga = useLoad(
    async () => {
      // Comes first, so that buscarDiploma doesn't ask for the acceptance before this promise has
      // settled.
      await fimDaAssinatura();
      return buscarDiploma(api, curso?.cdCurso);
    },
    {key: ra},
  );
  const [flAssinar, setFlAssinar] = useState(false);

  const {send: assinar, flEnviando: flAssinando} = useSendAndTell({
    send: async () => ({end: await assinarAta(api)}),
    ifSent: {messageIfAway: ['Ata assinada'], next: () => replace('DiplomaDigitalScreen')},
    ifFailed: {message: ['Ocorreu um erro!', 'Por favor, tente novamente.'], show: showErrorToast},
  });

  return {
    carga,
    aluno: {ra, nome: userDetail?.nmUsuario ?? '', curso},
    flAssinar,
    // Does nothing while a signature is being sent, so flAssinar can't be toggled during the
    // request.
    alternarAssinar: () => !flAssinando && setFlAssinar(!flAssinar),
    flAssinando,
    confirmar: assinar,
  };
}

export type AlunoFormado = ReturnType<typeof useDiplomaDigitalScreenState>['aluno'];
