/** The name within a path of either kind of system. */
export const nomeDoArquivo = (caminho: string): string => caminho.replace(/^.*[/\\]/s, '');
