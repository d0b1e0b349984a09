/*
 * Lists the videos of the two sections, each built by a helper that is bound to its section's
 * code. The order in the arrays is the order of the cards.
 */
import type {ImageURISource} from 'react-native';

import {EspacoCalouroImagens} from '../space/EspacoCalouroImagens';

export interface ConteudoEspacoCalouro {
  /**
   * Saved answers are matched by this code together with `cdVideo`, so changing either one
   * separates a video from the answers already saved for it.
   */
  cdSecao: string;
  /** Unique among the videos of all sections. */
  cdVideo: string;
  titulo: string;
  video: string;
  imagem: ImageURISource;
}

const {ambientacao, pedagogico} = EspacoCalouroImagens;

/**
 * The section comes first and on its own, so each list fixes it once and its entries can't name a
 * different one.
 */
const conteudo =
  (cdSecao: string) =>
  (cdVideo: string, titulo: string, imagem: ImageURISource, idYoutube: string): ConteudoEspacoCalouro => ({
    cdSecao,
    cdVideo,
    titulo,
    video: `https://www.youtube.com/watch?v=${idYoutube}`,
    imagem,
  });
const daAmbientacao = conteudo('AMBIENTACAO_CURSO');
const pedagogia = conteudo('CONTEUDO_PEDAGOGICO');

// STAND-INS: the university's own videos have to replace the ids such as "EXEMPLO_A01".
export const ambientacoes = [
  daAmbientacao('AMB_PRIMEIROS_PASSOS', 'Primeiros Passos no Norvel', ambientacao.boasVindas, 'EXEMPLO_A01'),
  daAmbientacao('AMB_DUVIDAS_MEDIADOR', 'Conheça seu mediador', ambientacao.mediador, 'EXEMPLO_A02'),
  daAmbientacao(
    'AMB_ATENDIMENTO_ELETRONICO',
    'Como solicitar um atendimento eletrônico?',
    ambientacao.atendimento,
    'EXEMPLO_A03',
  ),
];

/**
 * One introduction and six units, so seven videos. The unit number goes into the code, the title,
 * the image and the id: unit 3 gets the code PED_GESTAO_TEMPO_UNIDADE_3.
 */
export const conteudosPedagogicos = [
  pedagogia(
    'PED_ANO_ACADEMICO',
    'Como será organizado o meu ano acadêmico?',
    pedagogico.padrao,
    'EXEMPLO_P00',
  ),
  ...[1, 2, 3, 4, 5, 6].map(unidade =>
    pedagogia(
      `PED_GESTAO_TEMPO_UNIDADE_${unidade}`,
      `Gestão do Tempo 4.0 - Unidade ${unidade}`,
      pedagogico.gestaoTempo(unidade),
      `EXEMPLO_P0${unidade}`,
    ),
  ),
];
