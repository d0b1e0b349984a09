/*
 * Checks the filters, the card colours and the HTML report against small made-up days. The first
 * two tests share one list that has each known status in a different case, plus an unknown and a
 * null one.
 */
import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import {Colors} from '@/theme/Colors';
import {filtrar, situacaoDe} from './filtros';
import {relatorioHtml} from './relatorioHtml';

const dia = (idEstagioFrequenciaAluno: number, dsStatus?: string | null): FrequenciaEstagio => ({
  idEstagioFrequenciaAluno,
  dsStatus,
});
const dias = [dia(1, 'Aprovado'), dia(2, 'ANÁLISE'), dia(3, 'ausente'), dia(4, 'novo'), dia(5, null)];

test.each([
  ['todos', [1, 2, 3, 4, 5]],
  ['presente', [1]],
  ['limiteExcedido', [2]],
  ['falta', [3]],
  [undefined, []],
] as const)('the filter %s leaves %p', (filtro, esperados) => {
  expect(filtrar(dias, filtro).map(({idEstagioFrequenciaAluno}) => idEstagioFrequenciaAluno)).toEqual(
    esperados,
  );
});

test('each known state has its colour, whatever its case', () => {
  const {green, amber, redRibbon} = Colors;
  expect(dias.map(dia => situacaoDe(dia)?.cor)).toEqual([green, amber, redRibbon, undefined, undefined]);
});

// The name and the activities contain markup characters, so the test fails if either reaches the
// page unescaped.
test('the report holds typed text as text, and "--" for what is missing', () => {
  const html = relatorioHtml(
    {nrContrato: 7, nmAluno: '<b>Ana</b>'},
    [
      {
        ...dia(1, 'aprovado'),
        dtFrequencia: '10/03/2026 08:00',
        hrInicio: '08:00',
        dsAtividade: 'notas <5 & "mais"',
      },
    ],
    '11/03/2026 às 09:00',
  );
  expect(html).toContain('<p>Aluno: &lt;b&gt;Ana&lt;/b&gt;</p>');
  // `nmDisciplina` isn't in the internship passed above, which is why "--" is expected. In the row
  // below, the two "--" cells are the missing end time and supervisor, so the order of the columns
  // is checked too.
  expect(html).toContain('<p>Disciplina: --</p>');
  expect(html).toContain(
    '<tr><td>10/03/2026 08:00</td><td>08:00</td><td>--</td><td>--</td><td>notas &lt;5 &amp; &quot;mais&quot;</td><td>aprovado</td></tr>',
  );
});
