import type {Topico} from '@/api/main/forumTypes';
import {createValue} from '@/core/basics/createValue';
import {createOperations} from '@/core/session/createOperations';
import {draftOf} from '@/core/session/draftOf';
import type {QuestionOptions} from '@/shared/screens/screenState';
import type {Post} from '../posts/listasDePosts';
import {type Composicao, respostasNaoEnviadas} from './respostasNaoEnviadas';

export interface EstadoDoTopico {
  /** `respostas` are the replies loaded so far, `participacoes` the student's own posts. */
  respostas: readonly Post[];
  participacoes: readonly Post[];
  /** Whether the student's own posts have been loaded. */
  temParticipacoes: boolean;
  /** Whether only the replies that the student has pinned are shown. */
  marcadas: boolean;
  /** The number of the next page to load. */
  page: number;
  totalRegisters?: number;
  flBuscando: boolean;
  hasFailed: boolean;
  /**
   * The text and files with which the composer started. The composer is the field in which the student answers the
   * topic.
   */
  composicao?: Composicao;
  /** Rises each time the composer must start anew. This number is the composer's `key`. */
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
  /** Blocks the screen while a text is being sent. */
  segurar: (flEnviando: boolean) => void;
  /** Tells the student that something has failed, even if they have left the screen. */
  falhou: (msg: string) => void;
  tellIfAway: (titulo: string) => void;
}

/**
 * The running operations of each topic. They are kept outside the screen, so that a student who leaves it and returns
 * still sees what is running.
 */
const emCurso = new Map<number, ReturnType<typeof createOperations>>();

function operationsOf({id}: Topico) {
  const operations = emCurso.get(id) ?? createOperations();
  emCurso.set(id, operations);
  return operations;
}

/**
 * Creates what all operations of one topic screen share: its data, the list of running operations, and the messages
 * to the student.
 */
export const abrirTopico = (
  topico: Topico,
  cdShortname: string,
  cdUsuario: string | undefined,
  avisos: Avisos,
) => ({
  topico,
  cdShortname,
  /** The code of the signed-in student. */
  cdUsuario,
  /**
   * The stored draft of a text that the student is typing. With `idRespostaPai` this is a comment on the reply with
   * that id, otherwise an answer to the topic. `flEnviado` means that the text was sent and may have arrived.
   */
  rascunhoDoPost: (idRespostaPai?: number | null) =>
    draftOf<{dsTexto: string; flEnviado?: boolean}>(
      idRespostaPai ? 'comentarioDigitado' : 'respostaDoTopico',
      cdUsuario,
      idRespostaPai ?? topico.id,
    ),
  estado: createValue({...inicial, composicao: respostasNaoEnviadas.get(topico.id)}),
  operations: operationsOf(topico),
  ...avisos,
});

export type TopicoAberto = ReturnType<typeof abrirTopico>;
