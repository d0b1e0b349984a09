/** The name within a path of either kind of system. */
export const nomeDoArquivo = (caminho: string | null | undefined): string =>
  String(caminho ?? '').replace(/^.*[/\\]/s, '');
