/*
 * Builds sample forums for several subjects and answers the list request by filtering them on
 * subject and category. Small builder functions supply defaults, and their last argument overrides
 * these for the special cases. Dates are counted from the world's clock, so a deadline starts out
 * open or expired whatever the current day is.
 */
import type {Forum, PrazoTopico, Topico} from '../../../App/api/main/forumTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const DAY = 86_400_000;

interface ForumDaDisciplina extends Forum {
  cdShortname: string;
  categoria: 'FORUM' | 'SALA_CAFE';
}

const tutora = {cdUsuario: 'helena.prates', nmUsuario: 'HELENA DE SOUZA PRATES'};

export const forunsDaDisciplina = state<ForumDaDisciplina[]>('forunsDaDisciplina', ({world}) => {
  const now = world.now();
  // Takes the UTC date after the given number of days and ends it at 23:59 at UTC-3. From noon UTC
  // on 10 March 2026, 10 gives 2026-03-20T23:59:00-03:00.
  const fim = (dias: number) => `${new Date(now + dias * DAY).toISOString().slice(0, 10)}T23:59:00-03:00`;
  const prazo = (id: number, nrPorcentagem: number, dias: number): PrazoTopico => ({
    id,
    nrPorcentagem,
    dtDataFinal: fim(dias),
  });
  // An explicit null in `more` also replaces a default, which is how topic 741 loses its start
  // date.
  const topico = (id: number, dsTema: string, more: Partial<Topico> = {}): Topico => ({
    id,
    dsTema,
    dsMensagem: `<p>Leia o material da semana e responda com as suas palavras: <b>${dsTema}</b></p>`,
    cdUsuario: tutora,
    dhInsert: now - 6 * DAY,
    dtInicial: now - 5 * DAY,
    flAnexo: true,
    prazoTopicoList: [],
    topicoAnexoList: [],
    ...more,
  });
  const forum = (
    id: number,
    nmForum: string,
    topicoList: Topico[],
    more: Partial<ForumDaDisciplina> = {},
  ) => ({
    id,
    nmForum,
    topicoList,
    cdShortname: 'CALC1_51_2026',
    categoria: 'FORUM' as const,
    flResposta: true,
    nrTamanhoAnexo: 2,
    ...more,
  });
  // The file's id is the attachment's plus 100, so attachment 41 refers to file 141.
  const anexo = (id: number, nmOriginalArquivo: string) => ({
    id,
    idCentralArquivo: {
      id: id + 100,
      nmOriginalArquivo,
      cdHash: `enunciado-${id}`,
      cdExtensao: 'pdf',
      dsPath: 'topico',
      tamanhoArquivo: 4096,
    },
  });

  // Topic 711 has one expired deadline at 100 percent and one at 50 percent that is still open,
  // while 713 has only an expired one. Forum 72 takes no answers and 73 has no topics. Ids 711,
  // 741 and 811 are those the initial posts refer to.
  return [
    forum(71, 'Fórum avaliativo', [
      topico(711, 'Onde os limites aparecem no dia a dia?', {
        prazoTopicoList: [prazo(1, 100, -1), prazo(2, 50, 10)],
      }),
      topico(712, 'Derivadas: por onde começar?'),
      topico(713, 'Para que serve uma integral?', {prazoTopicoList: [prazo(3, 100, -3)]}),
      topico(714, 'Estudo dirigido com material de apoio', {
        topicoAnexoList: [anexo(41, 'Enunciado.pdf'), anexo(42, 'Tabela de derivadas.pdf')],
      }),
    ]),
    forum(72, 'Avisos da tutoria', [topico(721, 'Calendário das provas', {dsMensagem: ''})], {
      flResposta: false,
    }),
    forum(73, 'Dúvidas da prova', []),
    forum(74, 'Sala do Café', [topico(741, 'Apresente-se à turma', {dtInicial: null, flAnexo: false})], {
      categoria: 'SALA_CAFE',
    }),
    forum(75, 'Sala do Café', [topico(751, 'Conte um sonho seu à turma')], {
      cdShortname: 'PVIDA_51_2026',
      categoria: 'SALA_CAFE',
    }),
    forum(81, 'Fórum de modelagem', [topico(811, 'Quando vale a pena desnormalizar?')], {
      cdShortname: 'BDADO_51_2026',
    }),
  ];
});

export default {
  // Both values must match exactly, so a request without `categorias` gets an empty list.
  getForumList: ({of, params, query}) => ({
    listData: of(forunsDaDisciplina).filter(
      ({cdShortname, categoria}) =>
        cdShortname === params.cdShortname && categoria === query.get('categorias'),
    ),
  }),
} satisfies Answers<'MainApi'>;
