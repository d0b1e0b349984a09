import type {ItemMaterialEstudo} from '@/api/main/ensino/aulasTypes';
import {filePath, path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/**
 * Whether the student belongs to the sister institution, whose students have "-4" in their code. For them digital
 * books open in the phone's browser.
 */
export const isAlunoParceiro = (cdUsuario: string | undefined) => Boolean(cdUsuario?.includes('-4'));

/** The address of a digital book. Empty if the book has none. */
export function enderecoMaterialDigital(
  {nomeArquivoHash, dsUrl}: ItemMaterialEstudo,
  cdUsuario: string | undefined,
): string {
  const pasta = nomeArquivoHash?.replace(/^\/+|\/+$/g, '');
  const pagina = pasta
    ? path`${raw(EnvironmentConfig.baseMaterialDigital)}/${filePath(pasta)}/index.html`.text
    : '';
  if (!isAlunoParceiro(cdUsuario)) return pagina || (dsUrl ?? '');
  return dsUrl || (nomeArquivoHash?.startsWith('http') ? nomeArquivoHash : pagina);
}
