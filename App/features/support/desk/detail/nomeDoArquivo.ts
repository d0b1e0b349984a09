/**
 * Keeps what follows the last slash or backslash: 'sae/2026/a.pdf' gives 'a.pdf'.
 */
export const nomeDoArquivo = (caminho: string | null | undefined): string =>
  String(caminho ?? '').replace(/^.*[/\\]/s, '');
