export type Passo = 'DA' | 'AC' | 'AE' | 'CHC' | 'ENADE';

const requisitos: readonly {passo: Passo; requisito: string}[] = [
  {passo: 'DA', requisito: 'Documentação acadêmica - DA'},
  {passo: 'AC', requisito: 'Atividades complementares - AC'},
  {passo: 'AE', requisito: 'Atividades de extensão - AE'},
  {passo: 'CHC', requisito: 'Carga horária do curso - CHC'},
  {passo: 'ENADE', requisito: 'ENADE'},
];

/** ENADE is always listed, but has a circle (`flBolinha`) only for students who must prepare for it. */
export const passosDaColacao = ({flExtensao, flEnade}: {flExtensao: boolean; flEnade: boolean}) =>
  requisitos
    .filter(({passo}) => flExtensao || passo !== 'AE')
    .map(({passo, requisito}, posicao) => ({
      passo,
      numero: posicao + 1,
      requisito,
      flBolinha: flEnade || passo !== 'ENADE',
    }));

export type PassoDaColacao = ReturnType<typeof passosDaColacao>[number];
