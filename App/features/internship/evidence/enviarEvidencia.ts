import type {EvidenciaEstagio} from '../../../api/main/ambiente/estagioTypes';
import type {ArquivoEnviado} from '../../../api/main/anexosTypes';
import type {useMainApi} from '../../../api/main/MainApi';
import {dataOf} from '../../../core/http/dataOf';
import {isDecidido} from '../../../core/http/isDecidido';
import {formFile} from '../../../core/platform/files/formFile';
import {answerOr} from '../../../core/platform/quietly';
import type {ArquivoAnexo} from '../../../shared/attachments/ArquivoAnexo';

type Api = Pick<
  ReturnType<typeof useMainApi>,
  'postArquivoGeral' | 'getConteudoUrl' | 'postEvidencia' | 'getEvidencias'
>;

/** The file wasn't stored; nothing tells where it lies; the record wasn't saved. */
type Falha = 'naoGuardada' | 'semLink' | 'naoGravada';

/** The hash and the ending by which the attachment centre shows a stored file. */
export const nomeGuardado = ({name, extension}: ArquivoEnviado) => ({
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

async function gravar(api: Api, evidencia: EvidenciaEstagio): Promise<boolean> {
  const answer = await api.postEvidencia(evidencia);
  if (isDecidido(answer)) return answer.ok;
  const gravadas = dataOf(await api.getEvidencias(evidencia.nrContrato)) ?? [];
  return gravadas.some(
    ({dsLink, dsComentario}) =>
      dsLink === evidencia.dsLink && (dsComentario ?? '') === (evidencia.dsComentario ?? ''),
  );
}

/** Stores the file, or takes the link as it was typed, and saves the record that leads there. */
export async function enviarEvidencia(
  api: Api,
  conteudo: ArquivoAnexo | string,
  {dsComentario, ...evidencia}: Omit<EvidenciaEstagio, 'dsLink'>,
): Promise<'enviada' | Falha> {
  let dsLink = conteudo;
  if (typeof dsLink !== 'string') {
    const arquivo = dsLink;
    const guardado = await answerOr(undefined, () => guardar(api, arquivo));
    if (!guardado?.name) return 'naoGuardada';
    dsLink = await buscarEndereco(api, guardado);
  }
  if (!dsLink) return 'semLink';
  return (await gravar(api, {...evidencia, dsLink, dsComentario})) ? 'enviada' : 'naoGravada';
}
