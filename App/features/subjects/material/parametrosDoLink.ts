/*
 * Collects the student's and subject's data and packs it into a link as one `param` value, made of
 * JSON in Base64.
 */
import type {DisciplinaDetalhada} from '@/api/main/ambiente/disciplinasTypes';
import type {UserDetail} from '@/core/session/types';
import {Base64Util} from '@/core/texts/Base64Util';

type Parametros = Record<string, string | number | boolean | null | undefined>;

/** The pages of study material expect the values in this order. */
export const parametrosDoLink = (
  aluno: UserDetail | null | undefined,
  {nmDisciplina, semestre, idCurso}: Partial<DisciplinaDetalhada> = {},
): Parametros => ({
  nome: aluno?.nmUsuario,
  person_code: aluno?.cdUsuario,
  disciplina: nmDisciplina,
  module: semestre,
  platform: 'APP',
  pole: aluno?.unidadeAssociada?.nmUnidade,
  pole_code: aluno?.unidadeAssociada?.cdUnidadeFisica,
  course: idCurso?.id || idCurso?.idCurso,
  course_name: idCurso?.nmCurso,
});

export function montarUrl(link: string, parametros: Parametros): string {
  // Blank values are dropped, but 0 and false are kept as "0" and "false". The entries keep their
  // order through to the JSON.
  const presentes = Object.entries(parametros).flatMap(([nome, valor]) =>
    valor === undefined || valor === null || valor === '' ? [] : [[nome, String(valor)]],
  );
  if (!link || !presentes.length) return link;
  // The parameter must stand before the fragment, so the link is split at its first "#".
  const [, endereco, fragmento] = /^([^#]*)(.*)$/s.exec(link) ?? [];
  const separador = !endereco.includes('?') ? '?' : /[?&]$/.test(endereco) ? '' : '&';
  // Base64 can contain "+", "/" and "=", which have to be escaped in a query.
  const param = encodeURIComponent(Base64Util.encodeText(JSON.stringify(Object.fromEntries(presentes))));
  return `${endereco}${separador}param=${param}${fragmento}`;
}
