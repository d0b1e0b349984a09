/*
 * Extracts the attachment from a message, tells sounds from other files and looks up a file's
 * download address.
 */
import type {MensagemConversa} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';

export interface AnexoDaMensagem {
  idCentralAnexo: Codigo;
  nmOriginalArquivo: string;
}

/**
 * Both id and name are needed, or the message counts as having no file. The name can arrive as a
 * number, and `String` makes the later `split` work.
 */
export const anexoDe = ({
  idCentralAnexo,
  nmOriginalArquivo,
}: MensagemConversa): AnexoDaMensagem | undefined =>
  idCentralAnexo && nmOriginalArquivo
    ? {idCentralAnexo, nmOriginalArquivo: String(nmOriginalArquivo)}
    : undefined;

/** False for "MP3" in capital letters: such a file can only be downloaded. */
export const isAudio = ({nmOriginalArquivo}: AnexoDaMensagem): boolean =>
  ['mp3', 'wmv'].includes(nmOriginalArquivo.split('.').pop() ?? '');

/**
 * Takes two requests, because the link is asked for with the record that the first one returns.
 */
export async function buscarEndereco(anexo: AnexoDaMensagem): Promise<string | undefined> {
  const {getMensagemAnexoByIdAndNm, getDownloadMensagemAnexoLink} = mainApi();
  const registro = await getMensagemAnexoByIdAndNm(anexo);
  // Without hash and extension the second request is skipped.
  if (!registro.ok || !registro.data?.cdHash || !registro.data.cdExtensao) return undefined;
  const link = await getDownloadMensagemAnexoLink(registro.data);
  return (link.ok && link.data) || undefined;
}
