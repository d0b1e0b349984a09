import {useState} from 'react';

import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {mainApi} from '@/api/main/MainApi';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {useSendOnceWithList} from '@/core/hooks/useSendOnceWithList';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useSheetOnTop} from '@/shared/sheets/useSheetOnTop';
import {useAvisoDoEstagio} from '../useAvisoDoEstagio';
import {criarEnvio} from './enviarEvidencia';
import {type DsTipoEvidencia, TipoEvidencia} from './tiposDeEvidencia';
import {useArquivoDaEvidencia} from './useArquivoDaEvidencia';

export interface UploadProps {
  tipoEvidencia: DsTipoEvidencia;
  descricao: string;
  estagio: EstagioAluno;
  onVoltar: () => void;
}

export function useEvidenciasUploadComponentState({tipoEvidencia, estagio, onVoltar}: UploadProps) {
  const api = mainApi();
  const enviarUmaVez = useSendOnceWithList(() => api.getEvidencias(estagio.nrContrato));
  const [enviarEvidencia] = useState(() => criarEnvio(api, enviarUmaVez));
  const {userDetail} = useGlobalContextService();
  const avisar = useAvisoDoEstagio();
  const isAberta = useSheetOnTop();
  const [dsLinkVideo, setDsLinkVideo] = useState('');
  const [observacao, setObservacao] = useState<string>();
  const {arquivo, ...escolha} = useArquivoDaEvidencia(avisar);

  const {send, flEnviando} = useSend(() =>
    enviarEvidencia(arquivo ?? dsLinkVideo, {
      nrContrato: estagio.nrContrato,
      cdUsuario: userDetail?.cdUsuario ?? '',
      dsTipoEvidencia: tipoEvidencia,
      dsComentario: observacao,
    }),
  );

  useHoldScreen(flEnviando);

  const onCadastrarEvidencia = async () => {
    const fim = await send();
    if (fim === 'enviada') {
      announceSave();
      if (isAberta()) onVoltar();
      avisar('Sucesso', 'Evidência foi enviada com sucesso!.');
    }
    if (fim === 'naoGravada') avisar('Ocorreu um erro ao enviar o arquivo.', 'Por favor, tente novamente.');
    if (fim === 'naoGuardada' && !arquivo?.flFoto) escolha.onRemover();
    if (fim === 'naoGuardada' || fim === 'semLink')
      avisar(
        'Ocorreu um erro ao enviar a evidência.',
        tipoEvidencia === TipoEvidencia.VIDEO
          ? 'Por favor, informe o link da evidência'
          : 'Por favor, selecione o arquivo e tente novamente.',
      );
  };

  return {
    arquivo,
    ...escolha,
    dsLinkVideo,
    setDsLinkVideo,
    observacao,
    setObservacao,
    onCadastrarEvidencia,
    flEnviando,
  };
}
