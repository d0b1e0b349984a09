/*
 * Builds the attendance report as one HTML string: the internship's data first, then a table with
 * a row for each day in the order received. Every value that is filled in passes through `texto`,
 * so callers hand over raw text.
 */
import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import type {Codigo} from '@/api/types';
import {escapeHtml} from '@/core/texts/escapeHtml';

/**
 * `pre-wrap` keeps the line breaks typed in the activities, which HTML would otherwise collapse
 * into spaces.
 */
const ESTILO = `
table {width: 100%; border-collapse: collapse}
th, td {border: 1px solid #005387; padding: 5px}
th {background: #005387; color: #fff}
td {background: #fff; color: #313030; text-align: center; white-space: pre-wrap}`;

/**
 * The order must match the array of values in `relatorioHtml`, since headers and cells are paired
 * by position only.
 */
const COLUNAS = ['Data', 'Hora início', 'Hora fim', 'Supervisor', 'Atividades', 'Status'];

/**
 * Because of `||`, an empty text or a 0 is also shown as "--".
 */
const texto = (valor: Codigo | null | undefined) => escapeHtml(String(valor || '--'));
/**
 * Escapes each value itself; text that is already escaped would be escaped twice.
 */
const celulas = (nome: 'th' | 'td', valores: (Codigo | null | undefined)[]) =>
  `<tr>${valores.map(valor => `<${nome}>${texto(valor)}</${nome}>`).join('')}</tr>`;

export const relatorioHtml = (
  {nrContrato, nmAluno, nmDisciplina, nmTipoEstagio}: EstagioAluno,
  frequencias: readonly FrequenciaEstagio[],
  dsGeradoEm: string,
): string => `<html><head><meta charset="utf-8"><title>Frequências do estágio</title><style>${ESTILO}</style></head><body>
<h1>Dados do estágio</h1>
<h4>Contrato ${texto(nrContrato)}</h4>
<p>Aluno: ${texto(nmAluno)}</p>
<p>Disciplina: ${texto(nmDisciplina)}</p>
<p>Tipo de estágio: ${texto(nmTipoEstagio)}</p>
<p>Relatório gerado em: ${texto(dsGeradoEm)}</p>
<table><thead>${celulas('th', COLUNAS)}</thead><tbody>
${frequencias
  .map(({dtFrequencia, hrInicio, hrFim, nmPreceptor, dsAtividade, dsStatus}) =>
    celulas('td', [dtFrequencia, hrInicio, hrFim, nmPreceptor, dsAtividade, dsStatus]),
  )
  .join('\n')}
</tbody></table></body></html>`;
