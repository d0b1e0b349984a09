/*
 * Holds the error report form and sends it together with the device's details. A send first checks
 * the message and the storage permission, then assembles the report and posts it. Whatever stops
 * it travels as dsFalta in the failed answer, from which ifFailed takes its text. After a success
 * the fields are emptied, unless they were changed during the send.
 */
import {useState} from 'react';

import type {ReporteErro} from '@/api/main/ambiente/inicioTypes';
import {mainApi} from '@/api/main/MainApi';
import {answerOr} from '@/core/basics/quietly';
import {DeviceInfoService} from '@/core/device/DeviceInfoService';
import {checkStoragePermissions} from '@/core/device/permissionUtil';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {pickedFile} from '@/core/platform/files/pickedFile';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {joinNomeCurso} from '@/core/texts/cursos';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {useAviso} from '../useAviso';
import {descreverDispositivo} from './descreverDispositivo';

/**
 * Created once for the module and shared by each use of the hook.
 */
const dispositivo = DeviceInfoService.create();

/**
 * Wraps the callback in a promise, which stays pending until checkStoragePermissions calls back.
 */
const podeLerArquivos = () => new Promise<boolean>(resolve => void checkStoragePermissions(resolve));

export function useReporteErroState(dsEmailInicial: string | undefined) {
  const {userDetail} = useGlobalContextService();
  const avisar = useAviso();
  const {postReportarErro} = mainApi();
  const [dsEmail, setDsEmail] = useState(dsEmailInicial);
  const [dsMensagem, setDsMensagem] = useState('');
  const [arquivos, setArquivos] = useState<ArquivoAnexo[]>([]);
  const cdAluno = userDetail?.cdUsuario ?? null;

  // Takes the first file and leaves out others. Without a picture, the list still has one entry,
  // null.
  async function montarReporte(): Promise<ReporteErro> {
    const [print] = arquivos;
    return {
      cdAluno,
      dsAlunoErro: `${dsMensagem}\n\n\n`,
      dsDispositivo: descreverDispositivo(await dispositivo.recuperarInformacoesDoDispositivo()),
      nmAluno: userDetail?.nmUsuario ?? null,
      nmCurso: userDetail && joinNomeCurso(userDetail.cursoList, ','),
      dsEmail,
      arquivos: [print ? await pickedFile.base64(print.uri) : null],
    };
  }

  // The message comes first, so an empty one is turned down before the permission is checked.
  // Without a picture the permission isn't needed and isn't checked.
  async function oQueFalta(): Promise<string | undefined> {
    if (!dsMensagem.trim()) return 'Por favor, descreva com mais detalhes o que está ocorrendo.';
    return arquivos.length && !(await podeLerArquivos())
      ? 'Não foi possível reportar o erro, por favor, verifique as permissões de armazenamento'
      : undefined;
  }

  const {send, flEnviando} = useSendAndTell({
    async send() {
      const dsFalta = await oQueFalta();
      if (dsFalta) return {ok: false, dsFalta};
      // The report is assembled inside answerOr too, so a picture that can't be read ends as a
      // failed send, like a failed request.
      return {ok: await answerOr(false, async () => (await postReportarErro(await montarReporte())).ok)};
    },
    ifSent() {
      // A text or picture that has changed meanwhile already belongs to the next report.
      setDsMensagem(atual => (atual === dsMensagem ? '' : atual));
      // Compared by reference: picking the same picture again makes a new array, which is kept.
      setArquivos(atuais => (atuais === arquivos ? [] : atuais));
      return {
        message: ['SUCESSO!', 'O erro foi reportado! Agradecemos o feedback!'],
        show: avisar,
        // The screen below, from which the report was opened, would lose what is chosen there if it loaded again.
        isShown: true,
      };
    },
    // The default text covers a failed post, which brings no dsFalta of its own.
    ifFailed: ({dsFalta = 'Houve um problema ao reportar o erro, tente novamente.'}) => ({
      message: ['ATENÇÃO!', dsFalta],
      show: avisar,
    }),
  });

  return {cdAluno, dsEmail, setDsEmail, dsMensagem, setDsMensagem, arquivos, setArquivos, flEnviando, send};
}
