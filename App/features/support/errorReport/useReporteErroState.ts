import {useState} from 'react';

import type {ReporteErro} from '@/api/main/ambiente/inicioTypes';
import {useMainApi} from '@/api/main/MainApi';
import {DeviceInfoService} from '@/core/device/DeviceInfoService';
import {checkStoragePermissions} from '@/core/device/permissionUtil';
import {pickedFile} from '@/core/platform/files/pickedFile';
import {answerOr} from '@/core/platform/quietly';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {joinNomeCurso} from '@/core/texts/cursos';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {useEnvioAvisado} from '../useEnvioAvisado';
import {descreverDispositivo} from './descreverDispositivo';

const dispositivo = DeviceInfoService.create();

const podeLerArquivos = () => new Promise<boolean>(resolve => void checkStoragePermissions(resolve));

export function useReporteErroState(dsEmailInicial: string | undefined) {
  const {userDetail} = useGlobalContextService();
  const {postReportarErro} = useMainApi();
  const [dsEmail, setDsEmail] = useState(dsEmailInicial);
  const [dsMensagem, setDsMensagem] = useState('');
  const [arquivos, setArquivos] = useState<ArquivoAnexo[]>([]);
  const cdAluno = userDetail?.cdUsuario ?? null;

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

  const {send, flEnviando} = useEnvioAvisado(async () => {
    if (!dsMensagem.trim())
      return ['ATENÇÃO!', 'Por favor, descreva com mais detalhes o que está ocorrendo.'];
    if (arquivos.length && !(await podeLerArquivos()))
      return [
        'ATENÇÃO!',
        'Não foi possível reportar o erro, por favor, verifique as permissões de armazenamento',
      ];

    const flEnviado = await answerOr(false, async () => (await postReportarErro(await montarReporte())).ok);
    if (!flEnviado) return ['ATENÇÃO!', 'Houve um problema ao reportar o erro, tente novamente.'];
    // Empties the fields that the student hasn't changed since sending the report. A changed text or picture already
    // belongs to the next report.
    setDsMensagem(atual => (atual === dsMensagem ? '' : atual));
    setArquivos(atuais => (atuais === arquivos ? [] : atuais));
    return ['SUCESSO!', 'O erro foi reportado! Agradecemos o feedback!'];
  });

  return {cdAluno, dsEmail, setDsEmail, dsMensagem, setDsMensagem, arquivos, setArquivos, flEnviando, send};
}
