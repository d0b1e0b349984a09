/** As the server writes them. */
export const TipoEvidencia = {IMAGEM: 'Imagem', VIDEO: 'Vídeo', PDF: 'Pdf'} as const;

/**
 * Derived from the object above, so it is the union of 'Imagem', 'Vídeo' and 'Pdf' and follows any
 * change there.
 */
export type DsTipoEvidencia = (typeof TipoEvidencia)[keyof typeof TipoEvidencia];

/**
 * The menu shows these in this order and uses dsTitulo as the React key, so titles must differ.
 * dsLegenda belongs to the menu line, descricao to the form's subtitle.
 */
export const TIPOS = [
  {
    tipoEvidencia: TipoEvidencia.IMAGEM,
    dsTitulo: 'Enviar imagem',
    dsLegenda: 'Faça upload das imagens em formato .jpg, .png ou .zip',
    descricao: 'Faça upload de imagens em formato .jpg, .png ou .zip',
  },
  {
    tipoEvidencia: TipoEvidencia.VIDEO,
    dsTitulo: 'Enviar vídeo',
    dsLegenda: 'Informe o link do vídeo',
    descricao: 'Informe o link do vídeo.',
  },
  {
    tipoEvidencia: TipoEvidencia.PDF,
    dsTitulo: 'Enviar documento PDF',
    dsLegenda: 'Faça upload do arquivo em formato pdf',
    descricao: 'Faça upload do arquivo em formato .pdf',
  },
] as const;
