/*
 * Holds the rules of a new conversation as plain functions, apart from React. The choices have a
 * fixed order, by which `escolher` drops those that a change makes stale. `montarNovaConversa`
 * then turns the mediator, the category, the texts and the file into one request. The class and
 * the times go into it twice: as fields of their own and as bold lines in the HTML text.
 */
import type {Disciplina, UsuarioDisciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {CategoriaCombo, NovaConversaMediador, NovaMensagem} from '@/api/main/atendimentoTypes';
import type {Codigo} from '@/api/types';
import {dateUtil} from '@/core/dates/dateUtil';
import {escapeHtml} from '@/core/texts/escapeHtml';

export interface Escolhas {
  ano?: Codigo;
  modulo?: Codigo;
  disciplina?: Disciplina;
  mediador?: UsuarioDisciplina;
  categoria?: CategoriaCombo;
}

export interface TextosDaConversa {
  mensagem: string;
  /** The recorded class that the question is about, and the beginning and end of the passage. */
  url: string;
  urlInicio: string;
  urlFim: string;
}

export const SEM_TEXTOS: TextosDaConversa = {mensagem: '', url: '', urlInicio: '', urlFim: ''};

/**
 * The order in which the choices depend on each other. A new field of `Escolhas` needs its place
 * here too.
 */
const ORDEM = ['ano', 'modulo', 'disciplina', 'mediador', 'categoria'] as const;

/** Clears the later choices, which depend on this one. */
export function escolher<Campo extends keyof Escolhas>(
  antes: Escolhas,
  campo: Campo,
  valor: Escolhas[Campo],
): Escolhas {
  // For `disciplina` the index is 2, so only `ano` and `modulo` are carried over. The result is a
  // new object, as React state needs to notice the change.
  const anteriores = ORDEM.slice(0, ORDEM.indexOf(campo)).map(outro => [outro, antes[outro]]);
  return {...Object.fromEntries(anteriores), [campo]: valor};
}

// The support desk answers these questions, not the mediators.
const categoriasBloqueadas = ['T.I.', 'Polo', 'Financeiro', 'Secretaria'];

/**
 * The name must match exactly: `financeiro` in lower case isn't blocked.
 */
export const isBloqueada = ({nmCategoria}: CategoriaCombo): boolean =>
  categoriasBloqueadas.includes(nmCategoria);

/**
 * Commas join all but the last name, which gives `T.I., Polo, Financeiro e Secretaria`.
 */
export const categoriasBloqueadasFormatada = `${categoriasBloqueadas.slice(0, -1).join(', ')} e ${categoriasBloqueadas.at(-1)}`;

/** On 1 January 1970, because the request needs a full date. Null if the text isn't a time. */
const instante = (hora: string) => dateUtil().serverDateParse(`1970-01-01T${hora}`).toJSON();

export function montarNovaConversa(
  mediador: UsuarioDisciplina,
  categoria: CategoriaCombo,
  {mensagem, url, urlInicio, urlFim}: TextosDaConversa,
  anexo: Omit<NovaMensagem, 'text'>,
): NovaConversaMediador {
  // Blanks alone don't count as a class, but a class that does count is sent untrimmed.
  const flAula = Boolean(url.trim());
  // Both times or neither: a beginning without an end is left out of the fields and of the text.
  const flTempo = Boolean(urlInicio.trim() && urlFim.trim());
  const destaque = (nome: string, texto: string) => `<p><b>${nome}: ${escapeHtml(texto)}</b></p>`;
  // Spreading false adds nothing, so an absent class or time leaves no key behind, and the filter
  // drops its line from `texto`. Line breaks become `<br>` only after the escaping, which would
  // otherwise turn those tags into visible text. `anexo` comes last, so its keys would win over
  // equal ones above.
  return {
    lote: false,
    listaDestinatario: [{codigo: mediador.cdUsuario ?? '', nome: mediador.nmUsuario ?? '', tipo: 'ALUNO'}],
    idCategoria: categoria.id,
    ...(flAula && {nmUrlVideo: url}),
    ...(flTempo && {dhTempoInicioVideo: instante(urlInicio), dhTempoFimVideo: instante(urlFim)}),
    texto: [
      `<p>${escapeHtml(mensagem).replaceAll('\n', '<br>')}</p>`,
      flAula && destaque('AULA', url),
      flTempo && destaque('TEMPO INÍCIO DA DÚVIDA', urlInicio),
      flTempo && destaque('TEMPO FIM DA DÚVIDA', urlFim),
    ]
      .filter(Boolean)
      .join(''),
    ...anexo,
  };
}
