/*
 * Checks how the address templates of conceptual classes are filled, and when there is no address.
 * The cases differ in template, file name and options, while the ids stay the same: 12 from the
 * group fills `[ID_AULA]`, not the class's own 1.
 */
import type {GrupoAulasConceituais} from '@/api/main/ensino/aulasTypes';
import {linksConceituais} from './linksConceituais';

const disciplina = {nmDisciplina: 'CÁLCULO I'};
const lista = {flLista: false, dsLabel: '', cdTela: '', cdShortName: '', disciplina};
/**
 * Takes each file as a pair of kind and name and nests it as the class data does. Kind 2 is the
 * video.
 */
const aula = (...arquivoItemTipoList: [codigo: number, nomeArquivo: string | null][]) => ({
  ...lista,
  cdTipo: 'CONCEITUAL' as const,
  grupo: {avaDownload: 12} satisfies GrupoAulasConceituais,
  aula: {
    id: 1,
    arquivoItemTipoList: arquivoItemTipoList.map(([codigo, nomeArquivo]) => ({nomeArquivo, tipo: {codigo}})),
  },
});

const comum = {flPastas: false, flHttps: false};
const pos = {flPastas: true, flHttps: false};
const https = {flPastas: false, flHttps: true};

// A name is escaped according to where it lands. In the path `?` and `#` are escaped but `&` is
// kept; in the query `&`, `=` and `+` are escaped too. A slash stays a slash in both.
test.each([
  ['every gap', 'http://h/[ID_AULA]/[NM_ARQUIVO]?a=[ID_AULA]', 'a.mp4', comum, 'http://h/12/a.mp4?a=12'],
  ['a folder in the name', 'http://h/[NM_ARQUIVO]', 'm 1/a.mp4', comum, 'http://h/m 1/a.mp4'],
  [
    'the other form, for most profiles',
    'http://h/[ID_NM_ARQUIVO]',
    'm/a.mp4',
    comum,
    'http://h/[ID_NM_ARQUIVO]',
  ],
  ['the other form, for two profiles', 'http://h/[ID_NM_ARQUIVO]', 'm/n/a.mp4', pos, 'http://h/m/,n/a.mp4'],
  ['the other form without a folder', 'http://h/[ID_NM_ARQUIVO]', 'a.mp4', pos, 'http://h/a.mp4'],
  [
    'https where it is switched on',
    'http://h/[NM_ARQUIVO]?u=http://x',
    'a.mp4',
    https,
    'https://h/a.mp4?u=https://x',
  ],
  [
    'a name that would change the path',
    'http://h/[NM_ARQUIVO]',
    'a?b#$&.mp4',
    comum,
    'http://h/a%3Fb%23$&.mp4',
  ],
  [
    'a name that would change the query',
    'http://h/?v=[NM_ARQUIVO]',
    'm/a&b=+.mp4',
    comum,
    'http://h/?v=m/a%26b%3D%2B.mp4',
  ],
  ['an empty template', '', 'a.mp4', comum, ''],
])('an address is filled with %s', (_, dsLink, nmArquivo, opcoes, esperado) => {
  // The first file is of another kind and must be passed over, and of the two videos the first one
  // counts.
  const data = aula([1, 'a.vtt'], [2, nmArquivo], [2, 'outro.mp4']);
  expect(linksConceituais({dsLink, dsLinkBackup: `${dsLink}`}, data, opcoes)).toEqual({
    dsLink: esperado,
    dsLinkBackup: esperado,
    dsLinkAtivo: esperado,
  });
});

test('without a video file or a template there is no address', () => {
  const template = {dsLink: 'http://h/[ID_AULA]', dsLinkBackup: null};
  expect(linksConceituais(template, aula([3, 'a.mp3']), comum)).toEqual({});
  // A video without a name counts as no video.
  expect(linksConceituais(template, aula([2, null]), comum)).toEqual({});
  // A missing template gives an empty text, whereas a missing video gives no field at all.
  expect(linksConceituais(undefined, aula([2, 'a.mp4']), comum).dsLinkAtivo).toBe('');
});
