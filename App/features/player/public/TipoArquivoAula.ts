/**
 * The kinds of files that belong to a class. `cdTipo` is the server's code for the kind, and `cdPath` the folder in
 * which the server keeps such files.
 */
export const TipoArquivoAula = {
  legenda: {cdTipo: 1, dsLabel: 'Legenda', cdPath: 'legenda'},
  video: {cdTipo: 2, dsLabel: 'Vídeo', cdPath: 'video'},
  audio: {cdTipo: 3, dsLabel: 'Áudio', cdPath: 'audio'},
} as const;
