import {useMainApi} from '../../api/main/MainApi';
import type {LoadAnswer} from '../../core/hooks/settle';
import {RequestUtil} from '../access/RequestUtil';

type MainApiClient = ReturnType<typeof useMainApi>;

const {isResponseSuccess} = RequestUtil();
const FALHA = {ok: false};

/** The address of the user's photo; not ok when there is none. */
async function buscarFoto(api: MainApiClient, cdUsuario: string): Promise<LoadAnswer<string>> {
  const foto = await api.getIdFotoPeloCentralAnexo(cdUsuario);
  const idCentralAnexo = foto.ok && foto.data?.idCentralAnexo;
  if (!idCentralAnexo) return FALHA;
  const anexo = await api.getInformacoesAnexoFotoUsuario(idCentralAnexo);
  if (!anexo.ok || !anexo.data) return FALHA;
  return api.getConteudoUrl(anexo.data);
}

/** Stores the picture and makes it the user's photo. Answers whether all of that worked. */
async function uploadFoto(api: MainApiClient, fields: FormData): Promise<boolean> {
  const enviado = await api.postArquivoGeral({
    fields,
    config: {headers: {'content-type': 'multipart/form-data'}},
  });
  const nome = isResponseSuccess(enviado) && enviado.data.file?.name;
  if (!nome) return false;
  const anexo = await api.findCentralAnexo({dsPath: 'arquivo-geral', cdHash: nome.split('.')[0]});
  if (!isResponseSuccess(anexo)) return false;
  const alterado = await api.getAlterarImagemFotoPerfil({idCentralAnexo: anexo.data.id});
  return alterado.ok;
}

export function useSharedAvatarUsuarioLogadoService() {
  const api = useMainApi();
  return {
    buscarFoto: (cdUsuario: string) => buscarFoto(api, cdUsuario),
    uploadFoto: (fields: FormData) => uploadFoto(api, fields),
  };
}
