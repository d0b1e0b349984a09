/*
 * Pins down the texts on an enrolment card with tables of raw values and results, missing values
 * included.
 */
import {formatYYYYDDMMStringtoDDMMYYYY} from '../formatYYYYDDMMStringtoDDMMYYYY';
import {nomeDoPolo} from './nomeDoPolo';
import {tipoDoCurso} from './tipoDoCurso';

// Without separators nothing is split: '20260109' lands whole in the place of the year, behind two
// empty parts.
test.each([
  ['2026-01-09', '09/01/2026'],
  ['2026-01-09T23:30:00Z', '09/01/2026'],
  ['2026/01/09 08:00', '09/01/2026'],
  ['20260109', '//20260109'],
  ['', ''],
  [null, ''],
])('the date %s', (data, texto) => expect(formatYYYYDDMMStringtoDDMMYYYY(data)).toBe(texto));

test.each([
  ['MARINGÁ - PR', 'Maringá - PR'],
  ['SÃO PAULO-SP - ZONA SUL', 'São paulo - SP'],
  ['LISBOA', 'Lisboa'],
  [null, ''],
])('the study centre %s', (polo, nome) => expect(nomeDoPolo(polo)).toBe(nome));

// 'ELIV_LIB' represents the codes without a known prefix, which get an empty label.
test.each([
  ['ETEC_ADM', 'Técnico'],
  ['EPRO_FOT', 'Profissionalizante'],
  ['EPOS_MBA', 'Pós Graduação'],
  ['EGRAD_SEP', 'Graduação'],
  ['ELIV_LIB', ''],
  [undefined, ''],
])('the kind of the course %s', (cdCurso, tipo) => expect(tipoDoCurso(cdCurso).dsTipo).toBe(tipo));
