/*
 * Requests the link of an answer's attachment or of its return file and passes it to the
 * `download` of the screen's base. The file's hash is the key throughout: it is registered as
 * tapped before the request, goes along with the download and tells `isBaixando` which file is
 * busy.
 */
import type {AnexoRespostaQuestao, RespostaQuestao} from '@/api/main/ensino/questionariosTypes';
import {mainApi} from '@/api/main/MainApi';
import type {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {requestLinkArquivoRetorno} from '@/store/requests';
import {extensaoDoArquivo} from './extensaoDoArquivo';

type Base = Pick<
  ReturnType<typeof useBaseComponent>,
  'download' | 'adicionarItemClicado' | 'onEndDownloadCallback' | 'idsItensClicado'
>;
type ArquivoRetorno = NonNullable<RespostaQuestao['arquivoRetorno']>;

export function useBaixarArquivos(
  {download, adicionarItemClicado, onEndDownloadCallback, idsItensClicado}: Base,
  avisar: (mensagem: string) => void,
) {
  const api = mainApi();

  const onBaixarAnexo = async (anexo: AnexoRespostaQuestao) => {
    const {nomeArquivoHash: hash} = anexo;
    adicionarItemClicado(hash);
    const {ok, data} = await api.getForumAnexoLink({path: 'questionario-resposta', hash});
    // `download` is called even without a link, with undefined and the same hash.
    await download(ok ? data : undefined, extensaoDoArquivo(anexo), false, false, hash);
  };

  const onBaixarRetorno = async (arquivo: ArquivoRetorno) => {
    const {nomeArquivoHash: hash} = arquivo;
    adicionarItemClicado(hash);
    const link = await requestLinkArquivoRetorno({hash});
    if (link.outcome === 'ok')
      return download(link.state.arquivoRetorno, extensaoDoArquivo(arquivo), false, false, hash);
    // No download starts on this path, so the end is reported here for the hash registered above.
    onEndDownloadCallback(undefined, hash);
    if (link.outcome === 'failed') avisar(link.error);
  };

  return {
    onBaixarAnexo,
    onBaixarRetorno,
    isBaixando: ({nomeArquivoHash}: {nomeArquivoHash: string}) => idsItensClicado.includes(nomeArquivoHash),
  };
}
