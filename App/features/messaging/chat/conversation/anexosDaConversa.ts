import type {MensagemConversa} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';

export interface AnexoDaMensagem {
  idCentralAnexo: Codigo;
  nmOriginalArquivo: string;
}

/** The attachment of a message. Undefined if it has none. */
export const anexoDe = ({
  idCentralAnexo,
  nmOriginalArquivo,
}: MensagemConversa): AnexoDaMensagem | undefined =>
  idCentralAnexo && nmOriginalArquivo
    ? {idCentralAnexo, nmOriginalArquivo: String(nmOriginalArquivo)}
    : undefined;

/**
 * True for a sound that can be played in the conversation. Any other file can only be downloaded, even a sound whose
 * name ends with "MP3" in capital letters.
 */
export const isAudio = ({nmOriginalArquivo}: AnexoDaMensagem): boolean =>
  ['mp3', 'wmv'].includes(nmOriginalArquivo.split('.').pop() ?? '');

/** Loads the address from which the attachment can be downloaded. Undefined if that fails. */
export async function buscarEndereco(anexo: AnexoDaMensagem): Promise<string | undefined> {
  const {getMensagemAnexoByIdAndNm, getDownloadMensagemAnexoLink} = mainApi();
  const registro = await getMensagemAnexoByIdAndNm(anexo);
  if (!registro.ok || !registro.data?.cdHash || !registro.data.cdExtensao) return undefined;
  const link = await getDownloadMensagemAnexoLink(registro.data);
  return (link.ok && link.data) || undefined;
}
