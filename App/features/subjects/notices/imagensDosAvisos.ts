/**
 * Finds the first web address in a notice's text or HTML and returns it only if it ends in a known
 * picture extension.
 */
const EXTENSOES = ['jpg', 'jpeg', 'tiff', 'png', 'gif', 'bmp'];

export function imagemDoAviso(dsMensagem: string | null | undefined): string | undefined {
  const [endereco = ''] = /https?:\/\/[^ "<>]*/.exec(dsMensagem ?? '') ?? [];
  // An apostrophe may close the HTML attribute.
  const dsUrl = endereco.replace(/'\/?$/, '');
  const extensao = dsUrl.slice(dsUrl.lastIndexOf('.') + 1).toLowerCase();
  return EXTENSOES.includes(extensao) ? dsUrl : undefined;
}
