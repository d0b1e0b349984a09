/** Under which name a file of the forum goes to the phone's Downloads folder: each time another one. */
export function nomeDoDownload(
  {nmOriginalArquivo = '', cdExtensao}: {nmOriginalArquivo?: string; cdExtensao: string},
  agora = new Date(),
): string {
  const numero = agora.getTime() + Math.floor(agora.getSeconds() / 2);
  return `forum_${nmOriginalArquivo}_${numero}.${cdExtensao}`;
}
