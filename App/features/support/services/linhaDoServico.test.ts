/*
 * Pins down what a row shows, which filter a status falls under and which code a request is known
 * by. Each row case runs twice, for a student off campus and for one on campus, and the two
 * results may differ in the rating alone.
 */
import type {ServicoAndamento} from '@/api/ava/servicosTypes';
import {codigoDoServico, filtros, linhaDoServico} from './linhaDoServico';

/**
 * Has a protocol but no number in solicitacao, so rows built from it fall back on numProtocolo.
 */
const aberto = {idProtocolo: 1234, numProtocolo: '2026001234', sitProtocolo: 'EM ANDAMENTO', descricao: 'X'};
const encerrado = {...aberto, sitProtocolo: 'ENCERRADO'};
/**
 * Its idProtocolo of 0 would rule out a rating elsewhere; the value in servico is what still
 * allows one, though without a link.
 */
const daPlataforma = {...encerrado, idProtocolo: 0, servico: 'SYDLE_SEED', solicitacao: 'NVL-1'};

// A satisfacao of 0 counts as rated, since only null or a missing value means unrated. The case
// with solicitacao 77 shows that a number comes out as text.
test.each<[string, ServicoAndamento, object]>([
  ['an open request', {...aberto, solicitacao: 'SOL-1'}, {texto: 'SOL-1', flLink: true}],
  ['one without a number of its own', aberto, {texto: '2026001234', flLink: true}],
  ['one whose own number is empty', {...aberto, solicitacao: ''}, {texto: '2026001234', flLink: true}],
  ['a closed request', encerrado, {texto: '2026001234', flLink: true, avaliacao: 'Avaliar'}],
  ['a rated one', {...encerrado, satisfacao: 0}, {texto: '2026001234', flLink: true, avaliacao: 'Avaliado'}],
  ['one of the workflow platform', daPlataforma, {texto: 'NVL-1', avaliacao: 'Avaliar'}],
  ['one without a protocol', {...encerrado, idProtocolo: 0, solicitacao: 77}, {texto: '77'}],
  ['one without anything', {}, {texto: '', descricao: 'Este serviço não possui descrição'}],
])('what the row of %s shows', (_, servico, esperado) => {
  // Supplies the usual values, so a case states only what departs from them.
  const linha = {flLink: false, avaliacao: undefined, descricao: 'X', ...esperado};
  expect(linhaDoServico(servico, false)).toEqual(linha);
  // Students who come to the campus rate nothing here.
  expect(linhaDoServico(servico, true)).toEqual({...linha, avaliacao: undefined});
});

// CANCELADO passes no filter at all, so such a request appears under none of the chips.
test.each([
  ['EM ANDAMENTO', ['andamento']],
  ['ENCERRADO', ['concluidos']],
  [null, ['outros']],
  ['', ['outros']],
  ['CANCELADO', []],
])('a request that is %j stands under %j', (sitProtocolo, esperado) =>
  expect(filtros.filter(({passa}) => passa({sitProtocolo})).map(({id}) => id)).toEqual(esperado),
);

// toBe compares without conversion: the code must stay the number 1 and not become '1'.
test.each<[ServicoAndamento, unknown]>([
  [{solicitacao: 'SOL-1', idProtocolo: 1}, 'SOL-1'],
  [{solicitacao: '', idProtocolo: 1}, 1],
  [{solicitacao: null}, null],
])('the request %j is known as %j', (servico, esperado) => expect(codigoDoServico(servico)).toBe(esperado));
