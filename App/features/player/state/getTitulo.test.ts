/*
 * Checks which parts make up a title for both kinds of class, and the text that stands in while
 * there is no class.
 */
import {getTitulo} from './getTitulo';

/**
 * One character more than the 49 up to which the list's name is added.
 */
const LONGO = 'a'.repeat(50);
const titulo = (
  cdTipo: 'CONCEITUAL' | 'SOB_DEMANDA',
  descricaoArquivo: string | null,
  dsLabel = 'Aulas conceituais',
) => {
  const lista = {
    flLista: false,
    dsLabel,
    cdTela: '',
    cdShortName: '',
    disciplina: {nmDisciplina: 'CÁLCULO I'},
  };
  const aula = {id: 1, aula: 2, descricaoArquivo, descricao: 'Encontro'};
  return cdTipo === 'CONCEITUAL'
    ? getTitulo({...lista, cdTipo, aula, grupo: {avaDownload: 1}})
    : getTitulo({...lista, cdTipo, aula, grupo: aula});
};

// 'aulas' already occurs in 'Aulas conceituais' if case is ignored, so the list's name is left out
// there.
test.each([
  [titulo('CONCEITUAL', 'Introdução'), 'Introdução ∙ Aulas conceituais ∙ CÁLCULO I'],
  [titulo('SOB_DEMANDA', 'Introdução'), 'Introdução ∙ CÁLCULO I'],
  [titulo('SOB_DEMANDA', null), 'Encontro ∙ CÁLCULO I'],
  [titulo('CONCEITUAL', 'aulas'), 'aulas ∙ CÁLCULO I'],
  [titulo('CONCEITUAL', LONGO), `${LONGO} ∙ CÁLCULO I`],
  [getTitulo(undefined), 'Carregando informações da aula...'],
])('%s', (dsTitulo, esperado) => {
  expect(dsTitulo).toBe(esperado);
});
