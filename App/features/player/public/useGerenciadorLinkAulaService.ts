/*
 * Finds the addresses under which a class can be watched. The status decides which request is
 * made: the transmission for a live class, the template links for any other status. Both paths end
 * in the same shape, in which `dsLinkAtivo` is the address to play and the other two are passed on
 * as received.
 */
import type {Codigo, Texto} from '@/api/types';
import {path} from '@/core/http/path';
import {extrairIdYoutube} from '@/core/texts/youtube';
import {StatusTransmissaoAula} from './StatusTransmissaoAula';
import {useAulasSobDemandaService} from './useAulasSobDemandaService';

export interface DadosLinkAula {
  dsLink?: Texto;
  dsLinkBackup?: Texto;
  dsLinkAtivo?: Texto;
}

/** The server sends a whole address, a short one of youtu.be, or only the id of a video. */
function enderecoYoutube(link: string): string {
  // Checked first, because a short address also starts with http and would otherwise be returned
  // unconverted.
  const isCurto = link.includes('youtu.be/');
  if (!isCurto && (link.startsWith('http') || link.includes('youtube'))) return link;
  return path`https://www.youtube.com/watch?v=${isCurto ? extrairIdYoutube(link) : link}`.text;
}

export function useGerenciadorLinkAulaService() {
  const {buscarTemplateLinksAulasSobDemanda, buscarTransmissao} = useAulasSobDemandaService();

  async function buscarAoVivo(aula: Codigo): Promise<DadosLinkAula | undefined> {
    const answer = await buscarTransmissao(aula);
    // Only the first row counts. A refusal and an empty list both give undefined here, so callers
    // can't tell them apart for a live class.
    const links = answer.ok ? answer.data?.[0] : undefined;
    if (!links) return undefined;
    const {linkVideoLive1: dsLink, linkVideoLive2: dsLinkBackup, linkVideoLive3} = links;
    // The third link takes precedence for playing; if it is empty or null, the first one is used
    // unchanged.
    return {dsLink, dsLinkBackup, dsLinkAtivo: linkVideoLive3 ? enderecoYoutube(linkVideoLive3) : dsLink};
  }

  // Undefined after a failure. Without addresses if the class is over and has no recording.
  async function definirTemplateAulasSobDemanda(
    cdStatus: number | null | undefined,
    aula: Codigo,
  ): Promise<DadosLinkAula | undefined> {
    if (cdStatus === StatusTransmissaoAula.TRANSMITINDO_AOVIVO) return buscarAoVivo(aula);
    const answer = await buscarTemplateLinksAulasSobDemanda(aula);
    if (!answer.ok) return undefined;
    // The empty object stands in for a missing row, so a successful answer without links gives an
    // object and not undefined.
    const {dsLink, dsLinkBackup} = answer.data?.[0] ?? {};
    return {dsLink, dsLinkBackup, dsLinkAtivo: dsLink};
  }

  return {definirTemplateAulasSobDemanda};
}
