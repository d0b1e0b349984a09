import type {Topico} from '@/api/main/forumTypes';
import {createValue} from '@/core/basics/createValue';
import {createOperations} from '@/core/session/createOperations';
import {draftOf} from '@/core/session/draftOf';
import type {QuestionOptions} from '@/shared/screens/screenState';
import type {Post} from '../posts/listasDePosts';
import {type Composicao, respostasNaoEnviadas} from './respostasNaoEnviadas';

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
  /** What the composer, in which the student answers the topic, contains at its start. */
  composicao?: Composicao;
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

/** Outside the screen, so that a student who leaves it and returns still sees what is running. */
const emCurso = new Map<number, ReturnType<typeof createOperations>>();

function operationsOf({id}: Topico) {
  const operations = emCurso.get(id) ?? createOperations();
  emCurso.set(id, operations);
  return operations;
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
  /** With `idRespostaPai` for a comment, else for an answer. A text with `flEnviado` may have arrived. */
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
