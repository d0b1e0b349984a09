/*
 * Fills the gaps in the main and the backup template with the data of a conceptual class, and
 * makes the main address the active one. A template is split at its gaps and put together again
 * from left to right. Without a named video the result is empty.
 */
import type {TemplateLink} from '@/api/ava/servicosTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {Address, type AddressValue, filePath, path} from '@/core/http/path';
import {isSameId} from '@/core/texts/isSameId';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {TipoArquivoAula} from '../public/TipoArquivoAula';
import type {DadosLinkAula} from '../public/useGerenciadorLinkAulaService';

interface Opcoes {
  /** Only for postgraduate and vocational students the video's path replaces `[ID_NM_ARQUIVO]`. */
  flPastas: boolean;
  /**
   * Also changes an address that stands within the query.
   */
  flHttps: boolean;
}

const LACUNA = /(\[ID_NM_ARQUIVO\]|\[ID_AULA\]|\[NM_ARQUIVO\])/;

export function linksConceituais(
  template: TemplateLink | undefined,
  {aula, grupo}: Extract<DadosAulaPlayer, {cdTipo: 'CONCEITUAL'}>,
  {flPastas, flHttps}: Opcoes,
): DadosLinkAula {
  const video = recordsOf(aula.arquivoItemTipoList).find(({tipo}) =>
    isSameId(tipo?.codigo, TipoArquivoAula.video.cdTipo),
  );
  const nmArquivo = String(video?.nomeArquivo ?? '');
  if (!nmArquivo) return {};

  const valorDe = (lacuna: string, inQuery: boolean): AddressValue => {
    if (lacuna === '[ID_AULA]') return grupo.avaDownload;
    if (lacuna === '[NM_ARQUIVO]') return filePath(nmArquivo, inQuery);
    // Only the first slash changes, so 'm/n/a.mp4' becomes 'm/,n/a.mp4'. For other profiles the
    // gap is put back as it was.
    return flPastas ? filePath(nmArquivo.replace('/', '/,'), inQuery) : new Address(lacuna);
  };
  const preencher = (dsLink: string | null | undefined) => {
    let address = new Address('');
    for (const piece of (dsLink ?? '').split(LACUNA)) {
      // Only the part built so far is searched for '?', so a gap in the path is escaped as path
      // even if a query follows.
      const valor = LACUNA.test(piece) ? valorDe(piece, address.text.includes('?')) : new Address(piece);
      address = path`${address}${valor}`;
    }
    return flHttps ? address.text.replaceAll('http://', 'https://') : address.text;
  };
  const dsLink = preencher(template?.dsLink);
  return {dsLink, dsLinkBackup: preencher(template?.dsLinkBackup), dsLinkAtivo: dsLink};
}
