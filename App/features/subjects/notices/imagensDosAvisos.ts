const EXTENSOES = ['jpg', 'jpeg', 'tiff', 'png', 'gif', 'bmp'];

/** Gives the first address in a notice's HTML text if it belongs to a picture, and undefined otherwise. */
export function imagemDoAviso(dsMensagem: string | null | undefined): string | undefined {
  // The address ends at a space, a quotation mark or a bracket. An apostrophe that closes the HTML attribute is
  // removed afterwards.
  const [endereco = ''] = /https?:\/\/[^ "<>]*/.exec(dsMensagem ?? '') ?? [];
  const dsUrl = endereco.replace(/'\/?$/, '');
  const extensao = dsUrl.slice(dsUrl.lastIndexOf('.') + 1).toLowerCase();
  return EXTENSOES.includes(extensao) ? dsUrl : undefined;
}
