const EXTENSOES = ['jpg', 'jpeg', 'tiff', 'png', 'gif', 'bmp'];

/** The picture that a notice's HTML text links to first; nothing when its first address is no picture's. */
export function imagemDoAviso(dsMensagem: string | null | undefined): string | undefined {
  const [endereco = ''] = /https?:\/\/[^ ]*/.exec(dsMensagem ?? '') ?? [];
  const dsUrl = endereco.replace('"', '');
  return EXTENSOES.includes(dsUrl.slice(dsUrl.lastIndexOf('.') + 1)) ? dsUrl : undefined;
}
