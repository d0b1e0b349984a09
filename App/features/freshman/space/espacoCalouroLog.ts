/*
 * Turns what the student does in this area into log events, so that the components pass on their
 * items and don't need to know the event texts. The events share one screen name, set here once.
 * Results of logEvent are dropped with void, so callers neither wait for the log nor learn whether
 * it worked.
 */
import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent, useLogOpening} = screenEvents('EspacoCalouroScreen');

interface Video {
  cdSecao: string;
  cdVideo: string;
  titulo: string;
}

interface Cartao {
  titulo: string;
  link?: string;
  tela?: string;
}

/**
 * A hook, so it has to be called on every render and not from a handler.
 */
export const useAcessoAoEspacoCalouro = (origem?: string) =>
  useLogOpening({tipoConteudo: 'TELA', itemTela: origem});

const doVideo = (tipoEvento: string, {cdSecao, cdVideo}: Video, itemTela: string) =>
  void logEvent(tipoEvento, {tipoConteudo: cdSecao, itemTela, conteudo: cdVideo});

/**
 * Codes go out as text, 4 as '4', while a missing one stays undefined instead of becoming the text
 * 'undefined'.
 */
const daAvaliacao = (tipoEvento: string, itemTela: string, conteudo?: Codigo) =>
  void logEvent(tipoEvento, {
    tipoConteudo: 'SATISFACAO',
    itemTela,
    conteudo: conteudo === undefined ? undefined : String(conteudo),
  });

export const espacoCalouroLog = {
  clicouAtalho: ({titulo}: Cartao) =>
    void logEvent('CLICOU', {tipoConteudo: 'ATALHO', itemTela: `ATALHO - ${titulo}`}),
  // The link comes first as conteudo; tela is used when there is no link.
  clicouCard: (tipoConteudo: 'ATALHO' | 'DIFERENCIAIS' | 'ACESSO RAPIDO', {titulo, link, tela}: Cartao) =>
    void logEvent('CLICOU', {tipoConteudo, itemTela: `${tipoConteudo} - ${titulo}`, conteudo: link ?? tela}),

  entrouVideo: (video: Video) => doVideo('ENTROU NO VÍDEO', video, `CARD - ${video.titulo}`),
  alterouVisto: (video: Video, flVisto: boolean) => doVideo(flVisto ? 'MARCOU' : 'DESMARCOU', video, 'VISTO'),
  respondeuUtil: (video: Video, util: boolean) =>
    doVideo(util ? 'CURTIU' : 'DESCURTIU', video, `FOI ÚTIL - ${util ? 'SIM' : 'NÃO'}`),
  comentouVideo: (video: Video) => doVideo('COMENTOU', video, 'ENVIAR OPINIÃO'),

  inicioAvaliacao: () => daAvaliacao('AVALIAÇÃO INÍCIO', 'ABA AVALIE SUA EXPERIÊNCIA'),
  fimAvaliacao: (valor: number) => daAvaliacao('AVALIAÇÃO FIM', 'ENVIAR AVALIAÇÃO', valor),
  comentouAvaliacao: (id: Codigo) => daAvaliacao('COMENTOU', 'ENVIAR COMENTÁRIO', id),
};
