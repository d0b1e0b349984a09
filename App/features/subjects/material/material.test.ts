/*
 * Checks the pure helpers of the study material: link parameters, book addresses, file names and
 * sorting. No rendering or server is needed, since these functions depend on their arguments and
 * the configuration alone.
 */
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {enderecoMaterialDigital} from './enderecoMaterialDigital';
import {nomeDoMaterial} from './nomeDoMaterial';
import {montarUrl, parametrosDoLink} from './parametrosDoLink';
import {porCodigoDeLetra} from './porCodigoDeLetra';

/**
 * Undoes the encoding of `montarUrl`. The pattern stops at "&" or "#", so what follows the
 * parameter is not decoded, and a link without it gives an empty string.
 */
const decode = (url: string) =>
  Buffer.from(decodeURIComponent(/param=([^&#]*)/.exec(url)?.[1] ?? ''), 'base64').toString();

// The exact JSON text is compared, which also fixes the order of the keys. The empty unit name is
// left out, while semester 0 stays as "0". A course `id` of 0 gives way to `idCurso`, hence "7".
test('a page learns who opens it, in the agreed order, without what is missing', () => {
  const aluno = {nmUsuario: 'JOÃO', cdUsuario: '1-4', unidadeAssociada: {nmUnidade: ''}};
  const disciplina = {nmDisciplina: 'CÁLCULO', semestre: 0, idCurso: {id: 0, idCurso: 7}};
  expect(decode(montarUrl('https://a', parametrosDoLink(aluno, disciplina)))).toBe(
    '{"nome":"JOÃO","person_code":"1-4","disciplina":"CÁLCULO","module":"0","platform":"APP","course":"7"}',
  );
  expect(decode(montarUrl('https://a', parametrosDoLink(null, undefined)))).toBe('{"platform":"APP"}');
});

// The encoded value is replaced by X, so these cases check just where the parameter goes and which
// separator precedes it.
test.each([
  ['https://a', 'https://a?param=X'],
  ['https://a?b=1#c?d#e', 'https://a?b=1&param=X#c?d#e'],
  ['https://a?', 'https://a?param=X'],
  ['https://a?b&', 'https://a?b&param=X'],
  ['', ''],
])('parameters of %p', (link, esperado) =>
  expect(montarUrl(link, {a: 1}).replace(/param=[\w%]+/, 'param=X')).toBe(esperado),
);

const pagina = `${EnvironmentConfig.baseMaterialDigital}/livro/index.html`;

// The first and fifth cases have both a folder and a link, and show that the two kinds of student
// get opposite results.
test.each([
  ['1-1', {nomeArquivoHash: '/livro/', dsUrl: 'https://a'}, pagina],
  ['1-1', {nomeArquivoHash: 'livro'}, pagina],
  ['1-1', {dsUrl: 'https://a'}, 'https://a'],
  ['1-1', {}, ''],
  ['1-4', {nomeArquivoHash: 'livro', dsUrl: 'https://a'}, 'https://a'],
  ['1-4', {nomeArquivoHash: 'https://b/c'}, 'https://b/c'],
  ['1-4', {nomeArquivoHash: 'livro'}, pagina],
])('the digital book that %s opens with %j', (cdUsuario, item, esperado) =>
  expect(enderecoMaterialDigital(item, cdUsuario)).toBe(esperado),
);

test('names of files and the order of a list', () => {
  expect(nomeDoMaterial({titulo: 'Lista de exercícios', tipo: 'pdf'}, 'X')).toBe('Listade exercícios_X.pdf');
  expect(nomeDoMaterial({tipo: 'pdf'}, 'X')).toBe('material_de_estudos_X.pdf');
  // Null counts as an empty text and comes first. The others follow their character codes: "A" is
  // 65, "M" 77, "a" 97 and "Á" 193.
  const itens = ['a', 'Á', null, 'M', 'A'];
  expect(porCodigoDeLetra(itens, texto => texto)).toEqual([null, 'A', 'M', 'a', 'Á']);
});
