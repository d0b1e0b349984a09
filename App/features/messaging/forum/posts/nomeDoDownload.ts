/**
 * The name under which a file of the forum is saved in the phone's Downloads folder. It ends with a number that is
 * calculated from the current time, so that each download gets a new name. The number has no other meaning.
 */
export function nomeDoDownload(
  {nmOriginalArquivo = '', cdExtensao}: {nmOriginalArquivo?: string; cdExtensao: string},
  agora = new Date(),
): string {
  const numero = agora.getTime() + Math.floor(agora.getSeconds() / 2);
  return `forum_${nmOriginalArquivo}_${numero}.${cdExtensao}`;
}
