/*
 * Checks which tiles a student gets, and in which order, against one full list of names. Each case
 * changes a few fields of a neutral student and names only the additional tiles it expects, while
 * the unmarked ones must appear in every case.
 */
import {type DadosDasTiles, tilesDaDisciplina} from './tilesDaDisciplina';

/**
 * With all switches off, this base yields just the unmarked tiles.
 */
const NINGUEM: DadosDasTiles = {
  isHibrido: false,
  isEAD: false,
  isTecnico: false,
  flCpaDisciplina: false,
  flPreparese: false,
  onAvaliarDisciplina: () => undefined,
};
// "?" marks the tiles that only some students see.
const TILES = [
  '?Agendamento de Aulas Práticas',
  'Arquivos',
  'Atividades Avaliativas',
  'Aulas Conceituais',
  'Aulas Conceituais em Libras',
  'Aulas Extras',
  'Aulas ao vivo/ Palestras',
  'Avaliação Formativa',
  'Estudo de Caso',
  'Estudo de Caso Libras',
  'Fórum',
  '?Praxa',
  'Material de Estudo',
  'Material Digital',
  '?Sala do Café',
  '?Avalie sua Disciplina',
  'Vídeos Extras',
  '?Simulado Vaverav-id',
];

test.each<[string, Partial<DadosDasTiles>, string[]]>([
  ['an in-person or post-graduate student', {}, []],
  ['an EAD student', {isEAD: true}, ['Sala do Café']],
  ['a technical student', {isTecnico: true}, ['Agendamento de Aulas Práticas']],
  ['a hybrid student', {isHibrido: true}, ['Agendamento de Aulas Práticas', 'Praxa', 'Sala do Café']],
  ['a voucher', {flCpaDisciplina: true, cpaVoucher: 'V1'}, ['Avalie sua Disciplina']],
  ['a voucher while its switch is off', {cpaVoucher: 'V1'}, []],
  ['an exam subject', {flPreparese: true, nmDisciplina: 'Vaverav-id I'}, ['Simulado Vaverav-id']],
  ['an exam subject while its switch is off', {nmDisciplina: 'VAVERAV-ID'}, []],
])('%s', (_, dados, mais) => {
  const tiles = tilesDaDisciplina({...NINGUEM, ...dados}).map(({nmItem}) => nmItem);
  // For the EAD student "?Sala do Café" stays, because its name without the mark is in mais, and
  // "?Praxa" goes. The order of TILES is kept, so toEqual checks the order as well.
  const esperadas = TILES.filter(tile => !tile.startsWith('?') || mais.includes(tile.slice(1)));
  expect(tiles).toEqual(esperadas.map(tile => tile.replace('?', '')));
});
