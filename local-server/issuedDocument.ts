/*
 * Builds handlers for pages and PDFs that are issued only when the request carries the expected
 * fields, in the expected order, with values that fit the student. Both factories rely on
 * `conferir`. `paginaDoAluno` reads the query and then the body, and refuses with a 401;
 * `documento` reads the body alone, reports problems as an HTML page with status 200 and also
 * needs a current term.
 */
import {answer, type Call, type Handler} from './call.ts';
import {pdf} from './documents.ts';
import {unidadeAssociada} from './main/account/account.ts';
import {html} from './page.ts';
import type {Aluno} from './pessoa.ts';
import {state} from './state.ts';

/** False between two terms, when the university issues no documents. */
export const periodoLetivo = state('periodoLetivo', () => true);

const ano = (value: string) => /^20\d\d$/.test(value);
/**
 * The token must belong to the same user as the student named in the request.
 */
const token = (value: string, {world, conta}: Aluno) =>
  world.tokens.ownerOf(value, 'main') === conta.cdUsuario;

/**
 * Checks by field name. A field without an entry here is accepted with whatever value it has.
 */
const esperado: Record<string, (value: string, aluno: Aluno) => boolean> = {
  ano,
  vAno: ano,
  token,
  vToken: token,
  cpf: (value, {pessoa}) => value === pessoa.cpf,
  vUnidade: value => value === unidadeAssociada.cdUnidadeEnsino,
  // Must be filled for a student with courses and empty for one without.
  cursoAluno: (value, {conta}) => Boolean(value) === conta.cursos.length > 0,
};

/** `nomes` has the expected fields in their order. Those that end with "?" may be missing. */
function conferir({world}: Call, enviados: [string, string][], nomes: string[]) {
  // The names 'token' and 'cpf?' give `^token (cpf )?$`, tested against the sent names, each
  // followed by a space. Extra, repeated or reordered fields therefore fail.
  const form = new RegExp(
    `^${nomes.map(nome => (nome.endsWith('?') ? `(${nome.slice(0, -1)} )?` : `${nome} `)).join('')}$`,
  );
  const aluno = world.aluno(enviados.find(([nome]) => /^(vAluno|aluno|ra)$/.test(nome))?.[1] ?? '');
  if (!form.test(enviados.map(([nome]) => `${nome} `).join(''))) return {aluno, erro: 'Campos inesperados'};
  if (!aluno) return {aluno, erro: 'Aluno não encontrado'};
  // Compares with false because a field without a check yields undefined, which must not count as
  // an error.
  const errado = enviados.find(([nome, value]) => esperado[nome]?.(value, aluno) === false);
  return {aluno, erro: errado && `Campo inválido: ${errado[0]}`};
}

const linhas = (enviados: [string, string][]) => enviados.map(([nome, value]) => `${nome}: ${value}`);

export const paginaDoAluno =
  (titulo: string, ...nomes: string[]): Handler =>
  call => {
    const enviados = [
      ...call.query,
      ...call.fields().map(({name, value}): [string, string] => [name, value]),
    ];
    const {erro} = conferir(call, enviados, nomes);
    return erro ? html(401, erro) : html(200, titulo, ...linhas(enviados));
  };

export const documento =
  (titulo: string, ...nomes: string[]): Handler =>
  call => {
    const enviados = call.fields().map(({name, value}): [string, string] => [name, value]);
    const {aluno, erro} = conferir(call, enviados, nomes);
    if (erro || !aluno) return html(200, erro ?? '');
    if (!call.world.of(periodoLetivo, aluno)) return html(200, 'Sem período letivo vigente');
    return answer(200, pdf(titulo, aluno.pessoa.nome, ...linhas(enviados)), {
      'Content-Type': 'application/pdf',
    });
  };
