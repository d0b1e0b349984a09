import type {Topico} from '../../../../api/main/forumTypes';
import type {OpcoesConfirmacao} from '../../../../shared/screens/estadoDaTela';
import type {Post} from '../posts/listasDePosts';
import {createOperations} from '../../../../core/hooks/operations';
import {createValue} from '../../../../core/hooks/createValue';
import {rascunhoDe} from '../../../../core/session/rascunhoDe';
import {type Composicao, respostasNaoEnviadas} from './respostasNaoEnviadas';

export interface EstadoDoTopico {
  /** The replies loaded so far, and the student's own posts. */
  respostas: readonly Post[];
  participacoes: readonly Post[];
  /** His own posts have been loaded. */
  temParticipacoes: boolean;
  /** Only the replies that he has pinned. */
  marcadas: boolean;
  /** The next page to ask for. */
  page: number;
  totalRegisters?: number;
  flBuscando: boolean;
  flFalhou: boolean;
  /** What the composer was set up with. */
  composicao?: Composicao;
  /** Rises whenever the composer is set up again. */
  nrComposicao: number;
}

const inicial: EstadoDoTopico = {
  respostas: [],
  participacoes: [],
  temParticipacoes: false,
  marcadas: false,
  page: 1,
  flBuscando: false,
  flFalhou: false,
  nrComposicao: 0,
};

export interface Avisos {
  alertar: (msg?: string | null, titulo?: string) => void;
  perguntar: (opcoes: OpcoesConfirmacao) => void;
  /** Holds the page while a text is on its way. */
  segurar: (flEnviando: boolean) => void;
  /** Tells what has failed, wherever the student is by then. */
  falhou: (msg: string) => void;
  tellIfAway: (titulo: string) => void;
}

/** What is under way in each topic. Whoever leaves its page and comes back meanwhile finds it so. */
const emCurso = new Map<number, ReturnType<typeof createOperations>>();

function operationsOf({id}: Topico) {
  const operations = emCurso.get(id) ?? createOperations();
  emCurso.set(id, operations);
  return operations;
}

/** What all operations of one topic page work on. */
export const abrirTopico = (
  topico: Topico,
  cdShortname: string,
  cdUsuario: string | undefined,
  avisos: Avisos,
) => ({
  topico,
  cdShortname,
  /** The signed-in student. */
  cdUsuario,
  /** Where the phone keeps what he types: a comment on this reply, or the answer to the topic. */
  rascunhoDoPost: (idRespostaPai?: number | null) =>
    rascunhoDe<{dsTexto: string}>(
      idRespostaPai ? 'comentarioDigitado' : 'respostaDoTopico',
      cdUsuario,
      idRespostaPai ?? topico.id,
    ),
  estado: createValue({...inicial, composicao: respostasNaoEnviadas.get(topico.id)}),
  operations: operationsOf(topico),
  ...avisos,
});

export type TopicoAberto = ReturnType<typeof abrirTopico>;
