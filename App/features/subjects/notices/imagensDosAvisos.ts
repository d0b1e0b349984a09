const EXTENSOES = ['jpg', 'jpeg', 'tiff', 'png', 'gif', 'bmp'];

/** The picture that a notice's HTML text links to first; nothing when its first address is no picture's. */
export function imagemDoAviso(dsMensagem: string | null | undefined): string | undefined {
  // The tag may go on or end right behind it.
  const [endereco = ''] = /https?:\/\/[^ "<>]*/.exec(dsMensagem ?? '') ?? [];
  const dsUrl = endereco.replace(/'\/?$/, '');
  const extensao = dsUrl.slice(dsUrl.lastIndexOf('.') + 1).toLowerCase();
  return EXTENSOES.includes(extensao) ? dsUrl : undefined;
}
