import type {MensagemConversa} from '../../../../api/main/atendimentoTypes';
import {MainApi} from '../../../../api/main/MainApi';
import type {Codigo} from '../../../../api/types';

export interface AnexoDaMensagem {
  idCentralAnexo: Codigo;
  nmOriginalArquivo: string;
}

/** The file that came with a message. */
export const anexoDe = ({
  idCentralAnexo,
  nmOriginalArquivo,
}: MensagemConversa): AnexoDaMensagem | undefined =>
  idCentralAnexo && nmOriginalArquivo
    ? {idCentralAnexo, nmOriginalArquivo: String(nmOriginalArquivo)}
    : undefined;

/** Only these endings play; another one, also in capitals, is a file like any other. */
export const isAudio = ({nmOriginalArquivo}: AnexoDaMensagem): boolean =>
  ['mp3', 'wmv'].includes(nmOriginalArquivo.split('.').pop() ?? '');

/** Where the file can be fetched; nothing when it can't be told. */
export async function buscarEndereco(anexo: AnexoDaMensagem): Promise<string | undefined> {
  const {getMensagemAnexoByIdAndNm, getDownloadMensagemAnexoLink} = MainApi.create();
  const registro = await getMensagemAnexoByIdAndNm(anexo);
  if (!registro.ok || !registro.data?.cdHash || !registro.data.cdExtensao) return undefined;
  const link = await getDownloadMensagemAnexoLink(registro.data);
  return (link.ok && link.data) || undefined;
}
