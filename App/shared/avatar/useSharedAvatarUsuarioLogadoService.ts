/*
 * Reads and replaces a user's profile photo through the main API. Reading takes up to three calls,
 * each needing the answer before it: the attachment's id, its details, and then its content.
 * Replacing uploads the file, finds the attachment made from it, and sets that as the profile
 * photo. The hook binds both functions to one API client.
 */
import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import type {CroppedPhoto} from '@/core/platform/files/croppedPhoto';
import {formFile} from '@/core/platform/files/formFile';
import {captureSession} from '@/core/session/captureSession';
import {RequestUtil} from '../access/RequestUtil';

type MainApiClient = ReturnType<typeof mainApi>;

const {isResponseSuccess} = RequestUtil();
const FAILURE = {ok: false};

/** `ok` is also false if the user has no photo. */
async function buscarFoto(api: MainApiClient, cdUsuario: string): Promise<LoadAnswer<string>> {
  const photo = await api.getIdFotoPeloCentralAnexo(cdUsuario);
  const idCentralAnexo = photo.ok && photo.data?.idCentralAnexo;
  if (!idCentralAnexo) return FAILURE;
  const anexo = await api.getInformacoesAnexoFotoUsuario(idCentralAnexo);
  if (!anexo.ok || !anexo.data) return FAILURE;
  return api.getConteudoUrl(anexo.data);
}

async function uploadFoto(api: MainApiClient, {uri, mimeType}: CroppedPhoto): Promise<boolean> {
  // Taken before the first `await`, so that the later check refers to the session in which the
  // upload began.
  const isCurrent = captureSession();
  const fields = new FormData();
  fields.append('file', await formFile({uri, name: 'foto-perfil.jpg', type: mimeType}));
  const uploaded = await api.postArquivoGeral({
    fields,
    config: {headers: {'content-type': 'multipart/form-data'}},
  });
  const name = isResponseSuccess(uploaded) && uploaded.data.file?.name;
  if (!name) return false;
  // The hash is the stored name up to its first dot: `a1b2.jpg` gives `a1b2`.
  const anexo = await api.findCentralAnexo({dsPath: 'arquivo-geral', cdHash: name.split('.')[0]});
  // The session is checked after the slow calls and right before the one that changes the profile.
  if (!isResponseSuccess(anexo) || !isCurrent()) return false;
  const changed = await api.getAlterarImagemFotoPerfil({idCentralAnexo: anexo.data.id});
  return changed.ok;
}

export function useSharedAvatarUsuarioLogadoService() {
  const api = mainApi();
  return {
    buscarFoto: (cdUsuario: string) => buscarFoto(api, cdUsuario),
    uploadFoto: (photo: CroppedPhoto) => uploadFoto(api, photo),
  };
}
