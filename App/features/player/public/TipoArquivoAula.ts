/**
 * Lists subtitle, video and audio files with code, label and path name.
 */
export const TipoArquivoAula = {
  legenda: {cdTipo: 1, dsLabel: 'Legenda', cdPath: 'legenda'},
  video: {cdTipo: 2, dsLabel: 'Vídeo', cdPath: 'video'},
  audio: {cdTipo: 3, dsLabel: 'Áudio', cdPath: 'audio'},
} as const;
