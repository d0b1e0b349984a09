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

/**
 * Sends a record that must not arrive twice. To make sure, it reads the list of evidence already saved for this
 * internship.
 */
type EnviarUmaVez = (
  envio: ListedSubmission<unknown, EvidenciaEstagio, EvidenciaEstagio[]>,
) => Promise<Outcome<unknown, EvidenciaEstagio>>;

/**
 * Why the sending failed: the file could not be stored, the address of the stored file is unknown, the record could
 * not be saved, or the outcome is unknown and the student has already been told so.
 */
type Falha = 'naoGuardada' | 'semLink' | 'naoGravada' | 'incerta';

/** The hash and the extension that identify a stored file in a request. */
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

/**
 * Asks the server for the address of a stored file. Gives an empty text if the answer is something else, such as an
 * error message.
 */
async function buscarEndereco(api: Api, arquivo: ArquivoEnviado): Promise<string> {
  const endereco = dataOf(await api.getConteudoUrl(nomeGuardado(arquivo)));
  return endereco?.startsWith('http') ? endereco : '';
}

/**
 * Whether two records have the same link and comment. With this the app finds out whether a record has been saved
 * although the server's answer got lost.
 */
const isIgual = (uma: EvidenciaEstagio, outra: EvidenciaEstagio) =>
  uma.dsLink === outra.dsLink && (uma.dsComentario ?? '') === (outra.dsComentario ?? '');

/**
 * Gives a function that sends a piece of evidence. It first uploads the file, and then saves a record with the file's
 * address. For a video, the record contains the link that the student has typed.
 *
 * Create one such function for each form. It remembers the uploaded file, so that the file isn't uploaded again if
 * saving the record has failed and the student tries again. The record isn't saved twice either.
 */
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
    // The upload takes time. If another student has signed in meanwhile, the record would be saved for that student.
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
