import type {EvidenciaEstagio} from '@/api/main/ambiente/estagioTypes';
import type {ArquivoEnviado} from '@/api/main/anexosTypes';
import type {mainApi} from '@/api/main/MainApi';
import {answerOr} from '@/core/basics/quietly';
import {dataOf} from '@/core/http/dataOf';
import type {Outcome} from '@/core/http/sendOnce';
import type {ListedSubmission} from '@/core/http/sendOnceWithList';
import {formFile} from '@/core/platform/files/formFile';
import {captureSession} from '@/core/session/captureSession';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {linkDoVideo} from './linkDoVideo';

type Api = Pick<ReturnType<typeof mainApi>, 'postArquivoGeral' | 'getConteudoUrl' | 'postEvidencia'>;

type EnviarUmaVez = (
  envio: ListedSubmission<unknown, EvidenciaEstagio, EvidenciaEstagio[]>,
) => Promise<Outcome<unknown, EvidenciaEstagio>>;

/** "naoGuardada" means the file, "naoGravada" the record. After "incerta" no message is needed. */
type Falha = 'naoGuardada' | 'semLink' | 'naoGravada' | 'incerta';

const nomeGuardado = ({name, extension}: ArquivoEnviado) => ({
  cdHash: name.split('.')[0],
  cdExtensao: extension || name.slice(name.lastIndexOf('.') + 1),
});

async function guardar(api: Api, {uri, name, type = 'application/octet-stream'}: ArquivoAnexo) {
  const fields = new FormData();
  fields.append('file', await formFile({uri, name, type}));
  const config = {headers: {'content-type': 'multipart/form-data'}};
  return dataOf(await api.postArquivoGeral({fields, config}))?.file;
}

/** The answer may be something else than an address, such as an error message. */
async function buscarEndereco(api: Api, arquivo: ArquivoEnviado): Promise<string> {
  const endereco = dataOf(await api.getConteudoUrl(nomeGuardado(arquivo)));
  return endereco?.startsWith('http') ? endereco : '';
}

const isIgual = (uma: EvidenciaEstagio, outra: EvidenciaEstagio) =>
  uma.dsLink === outra.dsLink && (uma.dsComentario ?? '') === (outra.dsComentario ?? '');

/** Create one for each form: it remembers the uploaded file, so that a retry doesn't upload it again. */
export function criarEnvio(api: Api, enviarUmaVez: EnviarUmaVez) {
  let guardado: {conteudo: ArquivoAnexo; file: ArquivoEnviado; dsLink?: string} | undefined;

  async function buscarLink(conteudo: ArquivoAnexo): Promise<string | undefined> {
    if (guardado?.conteudo !== conteudo) {
      const file = await answerOr(undefined, () => guardar(api, conteudo));
      if (!file?.name) return undefined;
      guardado = {conteudo, file};
    }
    return (guardado.dsLink ||= await buscarEndereco(api, guardado.file));
  }

  return async (
    conteudo: ArquivoAnexo | string,
    {dsComentario, ...evidencia}: Omit<EvidenciaEstagio, 'dsLink'>,
  ): Promise<'enviada' | Falha> => {
    const isCurrent = captureSession();
    const dsLink = typeof conteudo === 'string' ? linkDoVideo(conteudo) : await buscarLink(conteudo);
    // The upload takes time, and the record would be saved for a student who has signed in meanwhile.
    if (!isCurrent()) return 'naoGravada';
    if (dsLink === undefined) return 'naoGuardada';
    if (!dsLink) return 'semLink';
    const registro = {...evidencia, dsLink, dsComentario};
    const {end} = await enviarUmaVez({
      key: `evidência ${JSON.stringify(registro)}`,
      send: () => api.postEvidencia(registro),
      similarRecords: (gravadas = []) => gravadas.filter(gravada => isIgual(gravada, registro)),
      idOf: ({dhInsert}) => dhInsert,
    });
    return ({enviado: 'enviada', falhou: 'naoGravada', incerto: 'incerta'} as const)[end];
  };
}
