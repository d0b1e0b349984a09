import type {EvidenciaEstagio} from '../../../api/main/ambiente/estagioTypes';
import type {ArquivoEnviado} from '../../../api/main/anexosTypes';
import type {useMainApi} from '../../../api/main/MainApi';
import {dataOf} from '../../../core/http/dataOf';
import type {EnvioComLista} from '../../../core/http/envioComLista';
import type {Desfecho} from '../../../core/http/envioUnico';
import {formFile} from '../../../core/platform/files/formFile';
import {answerOr} from '../../../core/platform/quietly';
import {naSessao} from '../../../core/session/naSessao';
import type {ArquivoAnexo} from '../../../shared/attachments/ArquivoAnexo';
import {linkDoVideo} from './linkDoVideo';

type Api = Pick<ReturnType<typeof useMainApi>, 'postArquivoGeral' | 'getConteudoUrl' | 'postEvidencia'>;

/** Sends a record once, with the evidence of this internship as its list. */
type EnviarUmaVez = (
  envio: EnvioComLista<unknown, EvidenciaEstagio, EvidenciaEstagio[]>,
) => Promise<Desfecho<unknown, EvidenciaEstagio>>;

/** The file wasn't stored; nothing tells where it lies; the record wasn't saved; nobody can tell, as he has read. */
type Falha = 'naoGuardada' | 'semLink' | 'naoGravada' | 'incerta';

/** The hash and the ending by which the attachment centre shows a stored file. */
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

/** Whatever else comes for a stored file, such as an error text, is no address. */
async function buscarEndereco(api: Api, arquivo: ArquivoEnviado): Promise<string> {
  const endereco = dataOf(await api.getConteudoUrl(nomeGuardado(arquivo)));
  return endereco?.startsWith('http') ? endereco : '';
}

/** With this link and comment: there may be one from before. */
const isIgual = (uma: EvidenciaEstagio, outra: EvidenciaEstagio) =>
  uma.dsLink === outra.dsLink && (uma.dsComentario ?? '') === (outra.dsComentario ?? '');

/**
 * Stores the file, or takes the link that was typed, and saves the record that leads there. Make one for each form: a
 * further try neither stores the same file again nor saves what has arrived.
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
    const isCurrent = naSessao();
    const dsLink = typeof conteudo === 'string' ? linkDoVideo(conteudo) : await buscarLink(conteudo);
    // A file takes its time: the record would go out under the login of whoever has signed in meanwhile.
    if (!isCurrent()) return 'naoGravada';
    if (dsLink === undefined) return 'naoGuardada';
    if (!dsLink) return 'semLink';
    const registro = {...evidencia, dsLink, dsComentario};
    const {fim} = await enviarUmaVez({
      chave: `evidência ${JSON.stringify(registro)}`,
      enviar: () => api.postEvidencia(registro),
      parecidos: (gravadas = []) => gravadas.filter(gravada => isIgual(gravada, registro)),
      codigo: ({dhInsert}) => dhInsert,
    });
    return ({enviado: 'enviada', falhou: 'naoGravada', incerto: 'incerta'} as const)[fim];
  };
}
