/*
 * Takes in uploaded files, describes stored ones and tells the app where to download them. Four
 * upload requests share receive, which adds the file to a list shared by all students, and the
 * lookups find it there by id or by hash. Download requests go through address, which only
 * rewrites the request's path and does not consult the list. The profile photo is kept apart, as
 * the id of a file in that list.
 */
import {createHash} from 'node:crypto';
import {answer, type Answers, type Call} from '../../call.ts';
import {portrait} from '../../pictures.ts';
import {sharedState, state} from '../../state.ts';

export interface Arquivo {
  id: number;
  cdHash: string;
  dsPath: string;
  cdExtensao: string;
  nmOriginalArquivo: string;
  tipo: string;
  bytes: Buffer;
}

/** Files that aren't in this list are generated when somebody downloads them. */
export const arquivos = sharedState<Arquivo[]>('arquivos', () => [
  {
    id: 1,
    cdHash: 'f0709e12',
    dsPath: 'arquivo-geral',
    cdExtensao: 'png',
    nmOriginalArquivo: 'foto-perfil.png',
    tipo: 'image/png',
    bytes: portrait('juliana'),
  },
]);
/** An id of `arquivos`, or null without a photo. */
export const foto = state<number | null>('foto', () => null);

/**
 * The last segment of the request's path becomes the file's dsPath, which byHash compares later.
 */
function receive({world, shared, form, path}: Call) {
  const {file} = form();
  if (!file?.fileName) throw answer(400, {message: 'The part "file" is missing'});
  const dsPath = path.slice(path.lastIndexOf('/') + 1);
  // Takes the text after the last dot, and "bin" if the name has no such ending.
  const cdExtensao = /\.(\w+)$/.exec(file.fileName)?.[1] ?? 'bin';
  const id = world.nextId();
  // The id goes into the hash, so the same file uploaded twice gets two different hashes and both
  // copies can be found.
  const cdHash = createHash('sha1').update(`${id}`).update(new Uint8Array(file.bytes)).digest('hex');
  const tipo = file.type ?? 'application/octet-stream';
  const nmOriginalArquivo = file.fileName;
  shared(arquivos).push({id, cdHash, dsPath, cdExtensao, nmOriginalArquivo, tipo, bytes: file.bytes});
  return {file: {name: `${cdHash}.${cdExtensao}`, extension: cdExtensao, size: file.bytes.length}};
}

/**
 * bytes and tipo stay out of the description. A lookup that found nothing can be passed straight
 * in and ends as a 404.
 */
const about = (arquivo?: Arquivo) => {
  if (!arquivo) throw answer(404, {message: 'Arquivo não encontrado'});
  const {id, cdHash, dsPath, cdExtensao, nmOriginalArquivo} = arquivo;
  return {id, cdHash, dsPath, cdExtensao, nmOriginalArquivo};
};

/**
 * The prefix test lets a name with an extension match, as receive returns it: "f0709e12.png" finds
 * the file with the hash "f0709e12".
 */
const byHash = ({shared, params: {hash, cdHash = hash, dsPath = 'arquivo-geral'}}: Call) =>
  about(shared(arquivos).find(one => one.dsPath === dsPath && cdHash.startsWith(one.cdHash)));

/**
 * Everything up to the last "/display" or "/download" is cut off, so a path ending in
 * "/download/a/b.pdf" becomes "/files/a/b.pdf" behind the origin. A path with neither is appended
 * whole.
 */
function address({origin, path}: Call) {
  if (path.includes('inexistente')) throw answer(404, {message: 'Arquivo não encontrado'});
  return `${origin}/files${path.replace(/^.*\/(display|download)/, '')}`;
}

export default {
  postArquivoGeral: receive,
  saveProjetoDeVidaFoto: receive,
  responderQuestaoAnexo: receive,
  saveForumRespostaAnexo: receive,

  getArquivo: address,
  getConteudoUrl: address,
  baixarMaterialDeEstudosDisciplina: address,
  getArquivoDownloadLink: address,
  downloadPlanoEnsino: address,
  getLinkFotoProjetoDeVida: address,
  getLinkArquivoRetorno: address,
  getForumAnexoLink: address,

  getInformacoesAnexoFotoUsuario: ({shared, params}) =>
    about(shared(arquivos).find(({id}) => String(id) === params.idCentralAnexo)),
  getMensagemAnexo: byHash,
  findCentralAnexo: byHash,
  getMensagemAnexoByIdAndNm: ({shared, params}) =>
    about(shared(arquivos).find(({id}) => String(id) === params.idCentralAnexo)),

  // An unknown user and a user without a photo both give undefined, never null.
  getIdFotoPeloCentralAnexo: ({world, params}) => {
    const aluno = world.aluno(params.cdUsuario);
    return {idCentralAnexo: (aluno && world.of(foto, aluno)) ?? undefined};
  },
  getAlterarImagemFotoPerfil: ({set, params}) => set(foto, Number(params.idCentralAnexo)),
} satisfies Answers<'MainApi'>;
