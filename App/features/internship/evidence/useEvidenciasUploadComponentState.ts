/*
 * Joins the chosen file, the typed link and the comment into one send and turns its outcome into
 * messages. The sender from criarEnvio tells at which step a send failed, and that decides whether
 * the file is kept for another try. useSendAndTell runs the send and then ifSent or ifFailed.
 */
import {useState} from 'react';

import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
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
  // The function is passed, not called, so React runs it once and keeps the same sender for the
  // life of the form. A new sender on each render would forget the uploaded file, and a retry
  // would upload it again.
  const [enviarEvidencia] = useState(criarEnvio);
  const {userDetail} = useGlobalContextService();
  const avisar = useAvisoDoEstagio();
  const isAberta = useSheetOnTop();
  const [dsLinkVideo, setDsLinkVideo] = useState('');
  const [observacao, setObservacao] = useState<string>();
  const {arquivo, ...escolha} = useArquivoDaEvidencia(avisar);

  const {send, flEnviando} = useSendAndTell({
    async send() {
      // Without a file the link is sent, even for an image or a PDF. It is then the empty string,
      // which ends as "semLink" and leads to the message asking for a file.
      const fim = await enviarEvidencia(arquivo ?? dsLinkVideo, {
        nrContrato: estagio.nrContrato,
        cdUsuario: userDetail?.cdUsuario ?? '',
        dsTipoEvidencia: tipoEvidencia,
        dsComentario: observacao,
      });
      // "incerta" is neither success nor failure here: undefined keeps both messages away.
      return fim === 'incerta' ? undefined : {ok: fim === 'enviada', fim};
    },
    ifSent() {
      // The sheet may have been closed or covered during the send, and going back is only for a
      // form that is still on top. The success message appears either way.
      if (isAberta()) onVoltar();
      avisar('Sucesso', 'Evidência foi enviada com sucesso!.');
    },
    ifFailed({fim}) {
      // The file is already stored at this point, so it stays chosen and the next try only has to
      // save the record.
      if (fim === 'naoGravada') {
        avisar('Ocorreu um erro ao enviar o arquivo.', 'Por favor, tente novamente.');
        return;
      }
      // A document that couldn't be stored is removed, which brings the choosers back. A photo
      // stays, so it can be sent again without being taken anew.
      if (fim === 'naoGuardada' && !arquivo?.flFoto) escolha.onRemover();
      avisar(
        'Ocorreu um erro ao enviar a evidência.',
        tipoEvidencia === TipoEvidencia.VIDEO
          ? 'Por favor, informe o link da evidência'
          : 'Por favor, selecione o arquivo e tente novamente.',
      );
    },
  });

  return {
    arquivo,
    ...escolha,
    dsLinkVideo,
    setDsLinkVideo,
    observacao,
    setObservacao,
    onCadastrarEvidencia: send,
    flEnviando,
  };
}
