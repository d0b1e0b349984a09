import type {ArquivoEnviado} from '../../../../api/main/anexosTypes';
import type {AnexoForum} from '../../../../api/main/forumTypes';
import {MainApi} from '../../../../api/main/MainApi';
import type {ArquivoAnexo} from '../../../../shared/attachments/ArquivoAnexo';
import {nestaSessao} from '../../../../shared/files/nestaSessao';

export type ArquivoDaResposta = ArquivoAnexo<ArquivoEnviado>;

const dsPath = 'resposta-topico';

/** Links an uploaded file to a post; without a result the post lacks it. */
async function vincular(idResposta: number, arquivo: ArquivoDaResposta): Promise<AnexoForum | undefined> {
  const nome = arquivo.uploaded?.name ?? '';
  const cdHash = nome.slice(0, nome.lastIndexOf('.'));
  const guardado = await nestaSessao(MainApi.create().findCentralAnexo({cdHash, dsPath}));
  if (!guardado.ok || !guardado.data) return undefined;
  const idCentralArquivo = {id: guardado.data.id};
  const vinculo = await nestaSessao(
    MainApi.create().vincularAnexo({idResposta: {id: idResposta}, idCentralArquivo}),
  );
  if (!vinculo.ok) return undefined;
  return {
    id: vinculo.data?.id ?? 0,
    idCentralArquivo: {
      id: vinculo.data?.idCentralArquivo?.id ?? idCentralArquivo.id,
      nmOriginalArquivo: arquivo.name,
      dsPath,
      cdHash,
      tamanhoArquivo: arquivo.size,
      cdExtensao: arquivo.extension,
    },
  };
}

/** Links the uploaded ones of these files side by side, and tells whether the post has them all. */
export async function vincularArquivos(
  idResposta: number,
  arquivos: readonly ArquivoDaResposta[],
  onVinculo: (anexo: AnexoForum) => void,
): Promise<boolean> {
  const vinculos = await Promise.all(
    arquivos
      .filter(({uploaded}) => uploaded?.name)
      .map(async arquivo => {
        const anexo = await vincular(idResposta, arquivo);
        if (anexo) onVinculo(anexo);
        return anexo;
      }),
  );
  return vinculos.every(Boolean);
}
