/** The kinds of class files: `cdTipo` is the `codigo` of a file's `tipo`, `cdPath` the folder on the host of class files. */
export const TipoArquivoAula = {
  legenda: {cdTipo: 1, dsLabel: 'Legenda', cdPath: 'legenda'},
  video: {cdTipo: 2, dsLabel: 'Vídeo', cdPath: 'video'},
  audio: {cdTipo: 3, dsLabel: 'Áudio', cdPath: 'audio'},
} as const;
