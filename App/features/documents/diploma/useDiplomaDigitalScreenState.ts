import {useState} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {useAoVoltarAoTopo} from '../../../core/hooks/useAoVoltarAoTopo';
import {useLoad} from '../../../core/hooks/useLoad';
import {useSend} from '../../../core/hooks/useSend';
import {registros} from '../../../core/http/registros';
import {replace} from '../../../core/navigation/navigate';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {toast} from '../../../shared/toasts/toast';
import {ToastUtil} from '../../../shared/toasts/ToastUtil';
import {ACEITE_DA_ATA} from './ata';
import {buscarAceite, buscarDiploma} from './buscarDiploma';

export function useDiplomaDigitalScreenState() {
  const api = useMainApi();
  const {userDetail} = useGlobalContextService();
  const [curso] = registros(userDetail?.cursoList);
  const carga = useLoad(() => buscarDiploma(api, curso?.cdCurso), {key: userDetail?.cdUsuario});
  const [flAssinar, setFlAssinar] = useState(false);

  const assinar = useSend(async () => {
    // The answer to an earlier signature may have got lost: nobody signs twice.
    if (await buscarAceite(api)) return true;
    const {ok} = await api.aceiteNomeAta(ACEITE_DA_ATA, true);
    return ok || Boolean(await buscarAceite(api));
  });
  const terminar = useAoVoltarAoTopo((flAssinada: boolean) => {
    if (flAssinada) replace('DiplomaDigitalScreen');
    else ToastUtil.mostrar({...FALHA, config: ToastUtil.getErrorConfig, ref: toast});
  });

  return {
    carga,
    aluno: {ra: userDetail?.cdUsuario ?? '', nome: userDetail?.nmUsuario ?? '', curso},
    flAssinar,
    alternarAssinar: () => !assinar.flEnviando && setFlAssinar(!flAssinar),
    flAssinando: assinar.flEnviando,
    confirmar: async () => {
      const flAssinada = await assinar.send();
      if (flAssinada !== undefined) terminar(flAssinada);
    },
  };
}

export type AlunoFormado = ReturnType<typeof useDiplomaDigitalScreenState>['aluno'];

const FALHA = {dsTitulo: 'Ocorreu um erro!', dsSubtitulo: 'Por favor, tente novamente.'};
