/*
 * Checks how saved records and the student's newer changes are merged into the marks of a video.
 * Every case applies to video "a", while "b" has neither a record nor a change.
 */
import {aplicarInteracoes, type MarcasPorVideo} from './aplicarInteracoes';

const video = (cdVideo: string) => ({cdSecao: 'S', cdVideo, titulo: cdVideo, video: '', imagem: {}});
const A = {cdSecao: 'S', cdVideo: 'a'};
/**
 * In the order seen, useful, comment, as in the expected lists below.
 */
const INTOCADO = [false, null, null];

// Malformed data is part of the table: the text 'false' is truthy, so a loose check would turn it
// into a seen mark.
test.each<[string, unknown, MarcasPorVideo, unknown[]]>([
  ['nothing is known', undefined, {}, INTOCADO],
  ['the list is no list', {a: 1}, {}, INTOCADO],
  [
    'the server knows it, beside a null',
    [null, {...A, visualizado: true, gostou: false, observacao: 'Baixo'}],
    {},
    [true, false, 'Baixo'],
  ],
  [
    'the first of two counts',
    [
      {...A, gostou: true},
      {...A, gostou: false},
    ],
    {},
    [false, true, null],
  ],
  ['the record is of another section', [{...A, cdSecao: 'T', visualizado: true}], {}, INTOCADO],
  ['flags come as texts', [{...A, visualizado: 'false', gostou: 'false'}], {}, INTOCADO],
  [
    'the student has changed one mark since',
    [{...A, visualizado: false, gostou: false, observacao: 'Baixo'}],
    {a: {flVisto: true}},
    [true, false, 'Baixo'],
  ],
  [
    'the student has withdrawn a comment since',
    [{...A, visualizado: true, gostou: false, observacao: 'Baixo'}],
    {a: {util: true, observacao: null}},
    [true, true, null],
  ],
])('marks of a video: %s', (_, interacoes, mudancas, marcas) => {
  // The cast lets the malformed lists past the type check. Video "b" is checked in each case, so
  // marks that leak to a neighbour fail the test.
  const [a, b] = aplicarInteracoes([video('a'), video('b')], interacoes as [], mudancas);
  expect([a.flVisto, a.util, a.observacao]).toEqual(marcas);
  expect([b.cdVideo, b.flVisto, b.util, b.observacao]).toEqual(['b', ...INTOCADO]);
});
