import type {EvidenciaEstagio} from '@/api/main/ambiente/estagioTypes';
import type {ArquivoEnviado} from '@/api/main/anexosTypes';
import {mainApi} from '@/api/main/MainApi';
import {answerOr} from '@/core/basics/quietly';
import {dateUtil} from '@/core/dates/dateUtil';
import {dataOf} from '@/core/http/dataOf';
import {foundOrNone, ifLoaded} from '@/core/http/ifLoaded';
import {sendOnce} from '@/core/http/sendOnce';
import {formFile} from '@/core/platform/files/formFile';
import {captureSession} from '@/core/session/captureSession';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {linkDoVideo} from './linkDoVideo';

/** "naoGuardada" means the file, "naoGravada" the record. After "incerta" no message is needed. */
type Falha = 'naoGuardada' | 'semLink' | 'naoGravada' | 'incerta';

const nomeGuardado = ({name, extension}: ArquivoEnviado) => ({
  cdHash: name.split('.')[0],
  cdExtensao: extension || name.slice(name.lastIndexOf('.') + 1),
});

async function guardar({uri, name, type = 'application/octet-stream'}: ArquivoAnexo) {
  const fields = new FormData();
  fields.append('file', await formFile({uri, name, type}));
  const config = {headers: {'content-type': 'multipart/form-data'}};
  return dataOf(await mainApi().postArquivoGeral({fields, config}))?.file;
}

/** The answer may be something else than an address, such as an error message. */
async function buscarEndereco(arquivo: ArquivoEnviado): Promise<string> {
  const endereco = dataOf(await mainApi().getConteudoUrl(nomeGuardado(arquivo)));
  return endereco?.startsWith('http') ? endereco : '';
}

/** An old record would otherwise pass for the new one if the list from before sending couldn't be read. */
const isAntiga = ({dhInsert}: EvidenciaEstagio) => dateUtil().diffDays(Date.now(), dhInsert) > 0;

const isIgual = (uma: EvidenciaEstagio, outra: EvidenciaEstagio) =>
  uma.dsLink === outra.dsLink && (uma.dsComentario ?? '') === (outra.dsComentario ?? '');

/** Create one for each form: it remembers the uploaded file, so that a retry doesn't upload it again. */
export function criarEnvio() {
  let guardado: {conteudo: ArquivoAnexo; file: ArquivoEnviado; dsLink?: string} | undefined;

  async function buscarLink(conteudo: ArquivoAnexo): Promise<string | undefined> {
    if (guardado?.conteudo !== conteudo) {
      const file = await answerOr(undefined, () => guardar(conteudo));
      if (!file?.name) return undefined;
      guardado = {conteudo, file};
    }
    return (guardado.dsLink ||= await buscarEndereco(guardado.file));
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
    // The records have no id, so a new one shows only in how many equal ones there are.
    const procurarIguais = () =>
      ifLoaded(mainApi().getEvidencias(registro.nrContrato), (gravadas = []) =>
        gravadas
          .filter(gravada => isIgual(gravada, registro))
          .flatMap((gravada, posicao) => (isAntiga(gravada) ? [] : posicao)),
      );
    const {end} = await sendOnce({
      key: `evidência ${JSON.stringify(registro)}`,
      send: () => mainApi().postEvidencia(registro),
      recordsBefore: foundOrNone(procurarIguais),
      findRecords: procurarIguais,
    });
    return ({enviado: 'enviada', falhou: 'naoGravada', incerto: 'incerta'} as const)[end];
  };
}
