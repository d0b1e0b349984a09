/** The file's name at the end of a path. The path may be written with slashes or backslashes. */
export const nomeDoArquivo = (caminho: string | null | undefined): string =>
  String(caminho ?? '').replace(/^.*[/\\]/s, '');
