/*
 * Chooses the address of a digital book from an item's folder and its link, in an order that
 * depends on the student.
 */
import type {ItemMaterialEstudo} from '@/api/main/ensino/aulasTypes';
import {filePath, path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/** Students of the sister institution have "-4" in their code. */
export const isAlunoParceiro = (cdUsuario: string | undefined) => Boolean(cdUsuario?.includes('-4'));

export function enderecoMaterialDigital(
  {nomeArquivoHash, dsUrl}: ItemMaterialEstudo,
  cdUsuario: string | undefined,
): string {
  // Outer slashes are cut to avoid doubled ones in the path: "/livro/" becomes "livro".
  const pasta = nomeArquivoHash?.replace(/^\/+|\/+$/g, '');
  const pagina = pasta
    ? path`${raw(EnvironmentConfig.baseMaterialDigital)}/${filePath(pasta)}/index.html`.text
    : '';
  // Others prefer the hosted page, partner students the item's link.
  if (!isAlunoParceiro(cdUsuario)) return pagina || (dsUrl ?? '');
  return dsUrl || (nomeArquivoHash?.startsWith('http') ? nomeArquivoHash : pagina);
}
