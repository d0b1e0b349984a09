import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useLoad} from '@/core/hooks/useLoad';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {replace} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {toast} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {assinarAta, fimDaAssinatura} from './assinarAta';
import {buscarDiploma} from './buscarDiploma';

export function useDiplomaDigitalScreenState() {
  const api = mainApi();
  const {userDetail} = useGlobalContextService();
  const ra = userDetail?.cdUsuario ?? '';
  const [curso] = recordsOf(userDetail?.cursoList);
  const carga = useLoad(
    async () => {
      await fimDaAssinatura();
      return buscarDiploma(api, curso?.cdCurso);
    },
    {key: ra},
  );
  const [flAssinar, setFlAssinar] = useState(false);

  const {send: assinar, flEnviando: flAssinando} = useSend(() => assinarAta(api));
  const tellIfAway = useHoldScreen(flAssinando);

  return {
    carga,
    aluno: {ra, nome: userDetail?.nmUsuario ?? '', curso},
    flAssinar,
    alternarAssinar: () => !flAssinando && setFlAssinar(!flAssinar),
    flAssinando,
    confirmar: async () => {
      const fim = await assinar();
      if (fim === 'enviado') {
        announceSave();
        if (!tellIfAway('Ata assinada')) replace('DiplomaDigitalScreen');
      }
      if (fim === 'falhou' && !tellIfAway(FALHA.dsTitulo, FALHA.dsSubtitulo))
        ToastUtil.mostrar({...FALHA, config: ToastUtil.getErrorConfig, ref: toast});
    },
  };
}

export type AlunoFormado = ReturnType<typeof useDiplomaDigitalScreenState>['aluno'];

const FALHA = {dsTitulo: 'Ocorreu um erro!', dsSubtitulo: 'Por favor, tente novamente.'};
