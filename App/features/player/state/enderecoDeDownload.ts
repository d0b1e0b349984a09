/*
 * Builds the download address of a conceptual class from the first of its files with '.mp4' in the
 * name. Other kinds of class, and those without such a file, give undefined.
 */
import {recordsOf} from '@/core/basics/recordsOf';
import {filePath, path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';

const FINAL = '.mp4';

export function enderecoDeDownload(data: DadosAulaPlayer): string | undefined {
  if (data.cdTipo !== 'CONCEITUAL') return undefined;
  const nomes = recordsOf(data.aula.arquivoItemTipoList).map(({nomeArquivo}) => String(nomeArquivo ?? ''));
  const video = nomes.find(nome => nome.includes(FINAL));
  if (!video) return undefined;
  const host = raw(EnvironmentConfig.baseLinkWebClass);
  // The name is sent without its ending, so 'a.mp4' becomes 'a'. It stands in the query, hence
  // `true`.
  const nome = filePath(video.replace(FINAL, ''), true);
  return path`${host}/aula/ava/aula-download/Default.aspx?id=${data.grupo.avaDownload}&t=2&v=${nome}&cc=0&cca=0`
    .text;
}
