/*
 * Attaches uploaded files to a stored post. For each file it finds the central record by the hash
 * in the uploaded name, links that record to the post, and hands the finished attachment to the
 * callback. The files are handled in parallel, and the result is true only if none of them failed.
 */
import type {ArquivoEnviado} from '@/api/main/anexosTypes';
import type {AnexoForum} from '@/api/main/forumTypes';
import {mainApi} from '@/api/main/MainApi';
import {withinSession} from '@/core/session/withinSession';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';

export type ArquivoDaResposta = ArquivoAnexo<ArquivoEnviado>;

const dsPath = 'resposta-topico';

async function vincular(
  idResposta: number,
  arquivo: ArquivoDaResposta,
  onVinculo: (anexo: AnexoForum) => void,
): Promise<boolean> {
  const nome = arquivo.uploaded?.name ?? '';
  // Cuts at the last dot, so `ab12.pdf` gives `ab12`.
  const cdHash = nome.slice(0, nome.lastIndexOf('.'));
  const guardado = await withinSession(mainApi().findCentralAnexo({cdHash, dsPath}));
  if (!guardado.ok || !guardado.data) return false;
  const {id} = guardado.data;
  const vinculo = await withinSession(
    mainApi().vincularAnexo({idResposta: {id: idResposta}, idCentralArquivo: {id}}),
  );
  // A link may succeed without data. It then counts as attached, but the callback isn't called.
  if (vinculo.ok && vinculo.data) {
    onVinculo({
      id: vinculo.data.id,
      idCentralArquivo: {
        id: vinculo.data.idCentralArquivo?.id ?? id,
        nmOriginalArquivo: arquivo.name,
        dsPath,
        cdHash,
        tamanhoArquivo: arquivo.size,
        cdExtensao: arquivo.extension,
      },
    });
  }
  return vinculo.ok;
}

export async function vincularArquivos(
  idResposta: number,
  arquivos: readonly ArquivoDaResposta[],
  onVinculo: (anexo: AnexoForum) => void,
): Promise<boolean> {
  // Files without an uploaded name are left out and don't make the result false; if none remain,
  // it is true.
  const enviados = arquivos.filter(({uploaded}) => uploaded?.name);
  const vinculos = await Promise.all(enviados.map(arquivo => vincular(idResposta, arquivo, onVinculo)));
  return vinculos.every(Boolean);
}
