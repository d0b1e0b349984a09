/*
 * Records how a new student uses the welcome area: views and ratings of its videos, and one
 * overall satisfaction rating. Both video requests go through guardar, which creates a video's
 * record when it is first mentioned. The satisfaction rating has to be saved before it can be
 * commented on, and each of the two steps closes itself through a flag on the stored object.
 */
import type {
  InteracaoEspacoCalouro,
  SatisfacaoEspacoCalouro,
} from '../../../App/api/main/ensino/espacoCalouro.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {state} from '../../state.ts';

export const videosCalouro = state<InteracaoEspacoCalouro[]>('videosCalouro', () => []);
export const satisfacaoCalouro = state<SatisfacaoEspacoCalouro | null>('satisfacaoCalouro', () => null);

/**
 * campos limits what a request may change. Saving a rating thus leaves visualizado alone, and
 * saving a view leaves the rating alone.
 */
function guardar({of, body}: Call, campos: (keyof InteracaoEspacoCalouro)[]) {
  const sent = body<InteracaoEspacoCalouro>();
  const videos = of(videosCalouro);
  // A video is identified by section and video together, so the same cdVideo in two sections has
  // two records.
  const isSame = ({cdSecao, cdVideo}: InteracaoEspacoCalouro) =>
    cdSecao === sent.cdSecao && cdVideo === sent.cdVideo;
  if (!videos.some(isSame)) {
    const {cdSecao, cdVideo} = sent;
    videos.push({cdSecao, cdVideo, visualizado: false, gostou: null, observacao: null});
  }
  // Runs after the insertion above, so find has a match. A listed field that the body lacks is
  // overwritten with undefined.
  Object.assign(videos.find(isSame) as object, Object.fromEntries(campos.map(campo => [campo, sent[campo]])));
}

/**
 * Accepts "2026-03-05T14:07:09", but no fraction of a second and no time zone after it.
 */
const DATA_HORA = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/;

export default {
  buscarInteracoesEspacoCalouro: ({of}) => ({videos: of(videosCalouro), satisfacao: of(satisfacaoCalouro)}),
  salvarVisualizacaoEspacoCalouro: call => guardar(call, ['visualizado']),
  salvarAvaliacaoEspacoCalouro: call => guardar(call, ['gostou', 'observacao']),

  buscarOpcoesSatisfacaoEspacoCalouro: () => [
    {valor: 1, descricao: 'Ruim'},
    {valor: 2, descricao: 'Mais ou menos'},
    {valor: 3, descricao: 'Satisfatório'},
    {valor: 4, descricao: 'Bom'},
    {valor: 5, descricao: 'Muito bom'},
  ],
  salvarSatisfacaoEspacoCalouro: ({of, set, body, world}) => {
    const {valor, origem, dhCliente} = body<{valor: number; origem: string; dhCliente: string}>();
    if (![1, 2, 3, 4, 5].includes(valor) || origem !== 'APP' || !DATA_HORA.test(dhCliente))
      return answer(400, {mensagem: 'Avaliação inválida.'});
    const antes = of(satisfacaoCalouro);
    // The rating saved below has podeAvaliarNovamente false, so a second one is refused with 409.
    if (antes && !antes.podeAvaliarNovamente)
      return answer(409, {mensagem: 'Você já avaliou o espaço calouro.'});
    const satisfacao = {
      id: world.nextId(),
      valor,
      observacao: null,
      podeAvaliarNovamente: false,
      podeComentar: true,
      mensagemComentario: null,
    };
    set(satisfacaoCalouro, satisfacao);
    return satisfacao;
  },
  // The id must be that of the stored rating, compared as text because parameters are strings.
  // podeComentar comes after the body and so ends up false whatever was sent, which makes the
  // first comment the last one. The stored object itself is changed and returned.
  salvarComentarioSatisfacaoEspacoCalouro: ({of, params, body}) => {
    const satisfacao = of(satisfacaoCalouro);
    if (!satisfacao?.podeComentar || String(satisfacao.id) !== params.id)
      return answer(409, {mensagem: 'Esta avaliação não aceita comentários.'});
    return Object.assign(satisfacao, {...body<{observacao: string}>(), podeComentar: false});
  },
} satisfies Answers<'MainApi'>;
