/**
 * The kinds of files that belong to a class. `cdTipo` is the code in a file's `tipo`, and `cdPath` the folder on the
 * server for these files.
 */
export const TipoArquivoAula = {
  legenda: {cdTipo: 1, dsLabel: 'Legenda', cdPath: 'legenda'},
  video: {cdTipo: 2, dsLabel: 'Vídeo', cdPath: 'video'},
  audio: {cdTipo: 3, dsLabel: 'Áudio', cdPath: 'audio'},
} as const;
