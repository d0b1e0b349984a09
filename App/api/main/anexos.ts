/*
 * Sends attachments to the server, asks for the addresses of stored ones and looks up their
 * records. The factory closes over the given `api`, and two local helpers carry the shared work:
 * `enviar` posts a form into a named folder, and `exibir` asks the display service for an address
 * as text. Folder names tie the requests together, so what `postArquivoGeral` stores under
 * "arquivo-geral" is also asked for and looked up under that name. A `CentralAnexo` from a lookup
 * holds the hash, extension and folder that the address requests need.
 */
import {asRecord, asText} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo, Upload} from '../types';
import type {CentralAnexo, RespostaUpload} from './anexosTypes';

const download = path`${raw(ApiPrefixes.centralAnexoBaseApi)}/download`;
const upload = path`${raw(ApiPrefixes.centralAnexoBaseApi)}/upload`;
const display = raw(ApiPrefixes.baseDisplayURL);
const anexo = raw(ApiPrefixes.baseCentralAnexoURL);

interface ArquivoArea {
  path: string;
  hash: string;
}

/** Requests for a file are answered with its address, not with the file itself. */
export const anexosEndpoints = (api: ApiClient) => {
  // `fields` and `config` come from the same `Upload` and are passed on together. `file` is
  // optional in the reply, so a caller has to check it before reading the stored name.
  const enviar = (area: string, {fields, config}: Upload) =>
    api.post(path`${upload}/${area}`, fields, config).then(asRecord<RespostaUpload>);

  // The second argument is the query, so `redirect` is sent to the server as a parameter and is no
  // setting of the client. The headers belong in the third argument.
  const exibir = (area: string, arquivo: string, Accept = 'application/json, text/plain, */*') =>
    api.get(path`${display}/${area}/${arquivo}`, {redirect: false}, {headers: {Accept}}).then(asText);

  return {
    postArquivoGeral: (arquivo: Upload) => enviar('arquivo-geral', arquivo),
    saveProjetoDeVidaFoto: (foto: Upload) => enviar('plano-de-estudo-fotos', foto),
    responderQuestaoAnexo: (arquivo: Upload) => enviar('questionario-resposta', arquivo),
    saveForumRespostaAnexo: (arquivo: Upload) => enviar('resposta-topico', arquivo),

    // Nothing is appended to the name, so it has to bring its extension along.
    baixarMaterialDeEstudosDisciplina: (nomeArquivoHash: string) =>
      api.getFile(path`${download}/apostila/${nomeArquivoHash}`),
    // `tipo` is the extension without its dot: the hash "ab12" and the type "pdf" end the address
    // in "ab12.pdf".
    getArquivoDownloadLink: ({hash, tipo}: {hash: string; tipo: string}) =>
      api.getFile(path`${download}/arquivo-geral/${hash}.${tipo}`),
    getDownloadMensagemAnexoLink: ({cdHash, cdExtensao}: Pick<CentralAnexo, 'cdHash' | 'cdExtensao'>) =>
      api.getFile(path`${download}/arquivo-geral/${cdHash}.${cdExtensao}`),
    downloadPlanoEnsino: (nomeArquivoHash: string) =>
      api.getFile(path`${download}/plano-de-ensino/${nomeArquivoHash}`),
    getLinkFotoProjetoDeVida: (nmArquivo: string) =>
      api.getFile(path`${download}/plano-de-estudo-fotos/${nmArquivo}`),
    getLinkArquivoRetorno: ({hash}: Pick<ArquivoArea, 'hash'>) =>
      api.getFile(path`${download}/questionario-correcao/${hash}`),
    // The folder comes from the file's own data here, not from a fixed name as in the requests
    // above.
    getForumAnexoLink: (arquivo: ArquivoArea) =>
      api.getFile(path`${download}/${arquivo.path}/${arquivo.hash}`),
    getForumRespostaAnexoLink: (arquivo: ArquivoArea) =>
      api.getFile(path`${download}/${arquivo.path}/${arquivo.hash}`),

    // Replaces the default `Accept` of `exibir`, which the two requests below keep.
    getArquivo: (hash: string, area = 'arquivo-banner-app') => exibir(area, hash, 'application/octet-stream'),
    getLaboratoriosAtlasImagem: (dsImagem: string) => exibir('arquivo-atlas', dsImagem),
    // Hash and extension are joined before the call because `exibir` takes the file as one
    // segment.
    getConteudoUrl: ({
      dsPath = 'arquivo-geral',
      cdHash,
      cdExtensao,
    }: Pick<CentralAnexo, 'cdHash' | 'cdExtensao'> & {dsPath?: string}) =>
      exibir(dsPath, `${cdHash}.${cdExtensao}`),

    getInformacoesAnexoFotoUsuario: (idCentralAnexo: Codigo) =>
      api.get(path`${anexo}/findBy/${idCentralAnexo}`).then(asRecord<CentralAnexo>),
    getMensagemAnexo: ({hash}: Pick<ArquivoArea, 'hash'>) =>
      api.get(path`${anexo}/findBy/hash/${hash}/path/arquivo-geral`).then(asRecord<CentralAnexo>),
    getMensagemAnexoByIdAndNm: ({
      idCentralAnexo,
      nmOriginalArquivo,
    }: {
      idCentralAnexo: Codigo;
      nmOriginalArquivo: string;
    }) =>
      api
        .get(
          path`${anexo}/findBy/id/${idCentralAnexo}/nmOriginalArquivo/${nmOriginalArquivo}/path/arquivo-geral`,
        )
        .then(asRecord<CentralAnexo>),
    // The general form of `getMensagemAnexo`, which fixes the folder to "arquivo-geral".
    findCentralAnexo: ({cdHash, dsPath}: Pick<CentralAnexo, 'cdHash' | 'dsPath'>) =>
      api.get(path`${anexo}/findBy/hash/${cdHash}/path/${dsPath}`).then(asRecord<CentralAnexo>),
  };
};
