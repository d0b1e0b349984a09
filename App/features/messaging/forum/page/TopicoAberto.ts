import type {ArquivoEnviado} from '@/api/main/anexosTypes';
import type {Topico} from '@/api/main/forumTypes';
import {createValue} from '@/core/basics/createValue';
import {draftOf} from '@/core/session/draftOf';
import type {QuestionOptions} from '@/shared/screens/screenState';
import type {ArquivosAnexados} from '../../useArquivosAnexados';
import type {Post} from '../posts/listasDePosts';

export interface EstadoDoTopico {
  respostas: readonly Post[];
  /** The student's own posts. */
  participacoes: readonly Post[];
  /** False until `participacoes` are loaded. */
  temParticipacoes: boolean;
  /** Only the replies that the student has pinned are loaded. */
  marcadas: boolean;
  /** The next one to load. */
  page: number;
  totalRegisters?: number;
  flBuscando: boolean;
  hasFailed: boolean;
  /** The own reply that the composer changes. Undefined while it takes a new one. */
  edicao?: {id: number; dsTexto: string};
  /** The composer's `key`, which rises whenever it must start anew. */
  nrComposicao: number;
}

const inicial: EstadoDoTopico = {
  respostas: [],
  participacoes: [],
  temParticipacoes: false,
  marcadas: false,
  page: 1,
  flBuscando: false,
  hasFailed: false,
  nrComposicao: 0,
};

export interface Avisos {
  alertar: (msg?: string | null, titulo?: string) => void;
  perguntar: (opcoes: QuestionOptions) => void;
  segurar: (flEnviando: boolean) => void;
  /** Also tells a student who has left the screen. */
  falhou: (msg: string) => void;
  tellIfAway: (titulo: string) => void;
}

export const abrirTopico = (
  topico: Topico,
  cdShortname: string,
  cdUsuario: string | undefined,
  avisos: Avisos,
) => ({
  topico,
  cdShortname,
  cdUsuario,
  /** With `idRespostaPai` for a comment, else for an answer to the topic. */
  rascunhoDoPost: (idRespostaPai?: number) =>
    draftOf<{dsTexto: string}>(
      idRespostaPai ? 'comentarioDigitado' : 'respostaDoTopico',
      cdUsuario,
      idRespostaPai ?? topico.id,
    ),
  rascunhoDosArquivos: draftOf<ArquivosAnexados<ArquivoEnviado>>('arquivosDaResposta', cdUsuario, topico.id),
  estado: createValue(inicial),
  ...avisos,
});

export type TopicoAberto = ReturnType<typeof abrirTopico>;
