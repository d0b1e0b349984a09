/*
 * Answers the calls about a subject's classes: recorded lists, broadcasts and talks, watched
 * marks, likes, playback positions and video links. The lists are built afresh on each call from
 * titles fixed in the default export, while the student's own data is read from state through
 * `of`. `codigo` ties the two together: the lists hand out its numbers, and the handlers that
 * record a view or a like store them, so the next list shows the change. Class numbers start at a
 * different hundred for each list, which keeps the codes of one subject apart.
 */
import type {ObservacaoAula} from '../../../App/api/main/ambiente/disciplinasTypes.ts';
import type {
  ArquivoAula,
  AudioAulaSobDemanda,
  AulaSobDemanda,
  GrupoAulasConceituais,
  LogTempoAula,
} from '../../../App/api/main/ensino/aulasTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {state} from '../../state.ts';
import {SEM_CONTEUDO} from './subjects.ts';

/**
 * Codes that `marcar` has recorded, each held once. Both list builders turn membership into
 * `visualizado` 1 or 0.
 */
export const aulasVistas = state<number[]>('aulasVistas', () => []);
/**
 * Grows by one entry per logged download, repeats included. `sender` is null when the query does
 * not carry it.
 */
export const downloadsDeAulas = state<{aula: string; sender: string | null}[]>('downloadsDeAulas', () => []);

/**
 * Saved positions in order of arrival. Older entries stay, so a reader has to take the last match.
 */
export const posicoesDeAulas = state<({aula: string} & LogTempoAula)[]>('posicoesDeAulas', () => []);
/** Whether the student liked a class, by its code. */
export const marcasDeAulas = state<Record<string, boolean>>('marcasDeAulas', () => ({
  [codigo('CALC1_51_2026', 102)]: true,
}));
/** Set by tests: code of the class → key of `status`. */
export const statusDeAulas = state<Record<string, number>>('statusDeAulas', () => ({}));

/**
 * The keys double as file extensions: `arquivo` writes them in lower case after the name and
 * copies the entry beside `extensao` in `tipo`.
 */
const TIPOS = {
  VTT: {codigo: 1, descricao: 'Legenda'},
  MP4: {codigo: 2, descricao: 'Vídeo'},
  MP3: {codigo: 3, descricao: 'Áudio'},
};

/** Contains the subject, because classes of two subjects can have the same number. */
function codigo(cdShortname: string, numero: number) {
  // The character codes are added up and the last three digits are left for the number, which must
  // therefore stay below 1000. The characters of CALC1_51_2026 add up to 818, so class 102 becomes
  // 818102, and `% 1000` gives 102 back.
  return [...cdShortname].reduce((soma, letra) => soma + letra.charCodeAt(0), 0) * 1000 + numero;
}

/**
 * Titles whose file name starts with something other than "aula". The key must equal the title in
 * the default export letter for letter, or the class falls back to the ordinary prefix.
 */
const VIDEOS: Record<string, string | undefined> = {
  Derivadas: 'curta',
  'O caso do vídeo perdido': 'fora-do-ar',
  'O caso da rede lenta': 'lenta',
};

const DESCRICAO =
  'o que você vai encontrar nesta aula, por que isso importa na sua profissão, e quais exercícios da apostila ' +
  'resolver antes do próximo encontro.';

/**
 * Only the MP4 entry is given a download link by `grupos`; the other two keep the default.
 */
const arquivo = (extensao: keyof typeof TIPOS, nome: string, linkDownload = ''): ArquivoAula => ({
  nomeArquivo: `${nome}.${extensao.toLowerCase()}`,
  linkDownload,
  tipo: {extensao, ...TIPOS[extensao]},
});

/**
 * Each array of titles is one week. Weeks are ten numbers apart and the week itself takes the
 * first, so a week has room for nine titles before its codes run into the next one. From 100, the
 * first week is 100 with classes 101 and 102, and the second is 110 with class 111.
 */
function grupos(cdShortname: string, numero: number, ...titulos: string[][]) {
  // The outer call fixes the titles, and this inner function runs per request, so watched marks
  // and likes are current.
  return ({of, origin}: Call): GrupoAulasConceituais[] =>
    titulos.map((aulas, semana) => ({
      avaDownload: codigo(cdShortname, numero + semana * 10),
      cdLegenda: `SEM${semana + 1}`,
      arquivoItemList: aulas.map((descricaoArquivo, posicao) => {
        // The `+ 1` keeps the first class from sharing its code with `avaDownload` of the week.
        const id = codigo(cdShortname, numero + semana * 10 + posicao + 1);
        // The code makes the name unique: "Derivadas" in CALC1_51_2026 is number 111 and becomes
        // curta-818111.
        const nome = `${VIDEOS[descricaoArquivo] ?? 'aula'}-${id}`;
        return {
          id,
          descricaoArquivo,
          descricaoAula: `${descricaoArquivo}: ${DESCRICAO}`,
          visualizado: of(aulasVistas).includes(id) ? 1 : 0,
          curtiu: of(marcasDeAulas)[id] ?? null,
          arquivoItemTipoList: [
            arquivo('VTT', nome),
            arquivo('MP4', nome, `${origin}/site/nuvem?arquivo=${nome}.mp4`),
            arquivo('MP3', nome),
          ],
        };
      }),
    }));
}

const listaDeGrupos =
  (numero: number, ...titulos: string[][]) =>
  (call: Call) => {
    // The routes that share this builder spell the parameter in two ways, so both are tried.
    const cdShortname = call.params.cdShortname ?? call.params.cdShortName;
    return cdShortname === SEM_CONTEUDO ? [] : grupos(cdShortname, numero, ...titulos)(call);
  };

/**
 * A broadcast as written in the default export. The picked fields reach the answer under the same
 * names, while the two below are only used to work out others.
 */
interface Transmissao extends Pick<AulaSobDemanda, 'status' | 'flLiberaAcesso' | 'descricaoArquivo'> {
  /**
   * Days from the present moment: negative is past, 0 is today.
   */
  dias: number;
  /**
   * When left out, `listAudio` is an empty array.
   */
  comAudio?: boolean;
}

const DIA = 86_400_000;
const status = {
  1: {valor: 1, descricao: 'Aguardando transmissão'},
  2: {valor: 2, descricao: 'Teste'},
  3: {valor: 3, descricao: 'Transmitindo / ao vivo'},
  4: {valor: 4, descricao: 'Finalizado'},
  5: {valor: 5, descricao: 'Sob demanda'},
};
const [ESPERA, AO_VIVO, GRAVADA] = [status[1], status[3], status[5]];
/** Classes from this number on are talks. Those that are live are on YouTube. */
const PALESTRAS = 700;

/**
 * Day, month and year in Brazilian order, in the time zone the server runs in.
 */
const dataFormatada = (instante: number) => new Date(instante).toLocaleDateString('pt-BR');

/**
 * Builds a handler that numbers the broadcasts by their place in the array. Inserting one in the
 * middle shifts the codes of those after it, and with them the stored views and statuses.
 */
const listaDeTransmissoes =
  (numero: number, transmissoes: Transmissao[]) =>
  ({params, of, world, origin}: Call): AulaSobDemanda[] => {
    const cdShortname = params.cdShortname ?? params.disciplina;
    if (cdShortname === SEM_CONTEUDO) return [];
    // `dias` and `comAudio` are taken out here so that the spread below does not send them to the
    // app.
    return transmissoes.map(({dias, comAudio, ...transmissao}, posicao) => {
      // The first broadcast takes `numero` itself, without the `+ 1` used for recorded classes.
      const aula = codigo(cdShortname, numero + posicao);
      const audio: AudioAulaSobDemanda = {
        idAgenda: aula + 100,
        idAudioAgenda: aula + 200,
        audio: `palestra-${aula}.mp3`,
        linkDownload: `${origin}/site/nuvem?arquivo=palestra-${aula}.mp3`,
      };
      // Order matters: the spread sets the written values, and the two lines after it override
      // them. If `statusDeAulas` holds 3 for 818700, that talk turns from waiting to live and its
      // `flLiberaAcesso` goes from 0 to 1. A class without an entry, or with a key that `status`
      // lacks, keeps its written status.
      return {
        id: aula + 50,
        aula,
        visualizado: of(aulasVistas).includes(aula) ? 1 : 0,
        curtiu: null,
        dataFormatada: dataFormatada(world.now() + dias * DIA),
        tipoTransmissao: 2,
        listAudio: comAudio ? [audio] : [],
        ...transmissao,
        ...(aula in of(statusDeAulas) && {flLiberaAcesso: 1}),
        status: status[of(statusDeAulas)[aula] as keyof typeof status] ?? transmissao.status,
      };
    });
  };

/**
 * Serves both routes that report a view. One body field stands in for the other, with
 * `idAvaDownloadArquivo` winning if both come. A missing code or 0 is answered with 400, and a
 * repeated view adds nothing.
 */
const marcar = ({of, body}: Call) => {
  const {aula, idAvaDownloadArquivo = aula} = body<{aula?: number; idAvaDownloadArquivo?: number}>();
  if (!idAvaDownloadArquivo) throw answer(400, {message: 'No class is named'});
  if (!of(aulasVistas).includes(idAvaDownloadArquivo)) of(aulasVistas).push(idAvaDownloadArquivo);
};

export default {
  getAulasConceituais: listaDeGrupos(100, ['Introdução', 'Limites e continuidade'], ['Derivadas']),
  getAulasLibras: listaDeGrupos(200, ['Introdução em Libras']),
  getVideosExtras: listaDeGrupos(300, ['Para saber mais']),
  getAulasEstudoCaso: listaDeGrupos(
    400,
    ['O caso da ponte'],
    ['O caso do reservatório', 'O caso do vídeo perdido', 'O caso da rede lenta'],
  ),
  getAulasEstudoCasoLibras: listaDeGrupos(500, ['O caso da ponte em Libras']),
  getAulasExtras: listaDeTransmissoes(600, [
    {dias: -3, descricaoArquivo: 'Revisão para a prova', status: GRAVADA, comAudio: true},
    {dias: 0, descricaoArquivo: 'Plantão de dúvidas', status: ESPERA},
  ]),
  getAulasEPalestras: listaDeTransmissoes(PALESTRAS, [
    {dias: 7, descricaoArquivo: 'Carreira e mercado', status: ESPERA, flLiberaAcesso: 0},
    {dias: 0, descricaoArquivo: 'Aula inaugural', status: AO_VIVO, comAudio: true},
    {dias: -7, descricaoArquivo: 'Mesa-redonda', status: GRAVADA, comAudio: true},
  ]),

  postAulasConceituaisVisualizado: marcar,
  postAulaSobDemandaVisualizado: marcar,
  // `void` drops the new length that `push` returns, so it does not become the answer.
  logAulaSobDemanda: ({of, params, query}) =>
    void of(downloadsDeAulas).push({aula: params.idAudio, sender: query.get('sender')}),

  // The last match is the newest position, because saving appends. Without a match the result is
  // undefined.
  buscarLogAulaOndeParou: ({of, params: {idAula, cdTipo}}) =>
    of(posicoesDeAulas).findLast(({aula, cdTipoAula}) => aula === idAula && cdTipoAula === cdTipo),
  gravarLogAulaOndeParou: ({of, params, body}) =>
    void of(posicoesDeAulas).push({aula: params.idAula, ...body<LogTempoAula>()}),
  // The key is the class code, which `grupos` looks up for `curtiu`. Broadcasts report null there
  // whatever is stored.
  gravarAulaObservacaoUsuario: ({of, params, body}) => {
    of(marcasDeAulas)[params.idAula] = body<ObservacaoAula>().flGostouVideo;
  },

  // The remainder recovers the class number from its code: 818601 gives 601, below 700, so the
  // third link is null, while 818701 gives 701 and is treated as a talk.
  getTransmissao: ({origin, params}) => [
    {
      linkVideoLive1: `${origin}/webclass-files/ao-vivo/principal.mp4`,
      linkVideoLive2: `${origin}/webclass-files/ao-vivo/reserva.mp4`,
      linkVideoLive3: Number(params.idAula) % 1000 < PALESTRAS ? null : 'aulaAoVivo1',
    },
  ],
  getTemplateLinksAulasSobDemanda: ({origin, params}) => [
    {
      dsLink: `${origin}/webclass-files/sobdemanda/video/${params.idAula}/aula.mp4`,
      dsLinkBackup: `${origin}/webclass-files/sobdemanda/reserva/${params.idAula}/aula.mp4`,
    },
  ],
} satisfies Answers<'MainApi'>;
