/** The number only gives each download a new name. */
export function nomeDoDownload(
  {nmOriginalArquivo = '', cdExtensao}: {nmOriginalArquivo?: string; cdExtensao: string},
  agora = new Date(),
): string {
  const numero = agora.getTime() + Math.floor(agora.getSeconds() / 2);
  return `forum_${nmOriginalArquivo}_${numero}.${cdExtensao}`;
}
