/*
 * Runs sequences of list operations and compares what the student would see after the last one.
 * Each case starts with Ana and Bia, both saved, and covers answers that arrive late, out of order
 * or after a removal.
 */
import {
  aceitar,
  type AliadoListado,
  confirmarRemocao,
  dadosDe,
  desfazerRemocao,
  enviar,
  juntar,
  recusar,
  remover,
  visiveis,
} from './listaDeAliados';

type Lista = readonly AliadoListado[];

/**
 * All allies share one e-mail address, so an operation that told them apart by it would fail here.
 */
const aliado = (NM_ALIADO: string, id: number | null) => ({
  ID_PLANO_DE_ESTUDO_ALIADOS: id,
  NM_ALIADO,
  TP_GRAU_PARENTESCO: 'Amiga',
  NR_TELEFONE: '(44) 99911-2233',
  NM_EMAIL: 'mesmo@exemplo.com',
});

const inicio: Lista = [
  {marca: 1, salvo: aliado('Ana', 10)},
  {marca: 2, salvo: aliado('Bia', 20)},
];
/**
 * The helpers below act on the entry with `marca` 1, which is Ana. `envio` pairs an answer with
 * its request.
 */
const mudar = (nome: string, envio: number) => (lista: Lista) => enviar(lista, 1, aliado(nome, 10), envio);
const aceita = (nome: string, envio: number) => (lista: Lista) => aceitar(lista, 1, envio, aliado(nome, 10));
const recusa = (envio: number) => (lista: Lista) => recusar(lista, 1, envio);
const nova = (lista: Lista) => enviar(lista, 3, aliado('Caio', null), 1);

// When Alice (2) is accepted before Aline (1), `salvoEm` is already 2, so the late answer replaces
// nothing. In the case that reads the list again, Bia goes because the server no longer lists her,
// and Caio stands there twice, with `marca` 9 and 3, until `aceitar` drops the loaded copy.
test.each<[string, ((lista: Lista) => Lista)[], string[]]>([
  ['a new ally stands at the end at once', [nova], ['Ana 10', 'Bia 20', 'Caio null']],
  [
    'an accepted one gets its identifier',
    [nova, lista => aceitar(lista, 3, 1, aliado('Caio', 30))],
    ['Ana 10', 'Bia 20', 'Caio 30'],
  ],
  ['a refused one goes', [nova, lista => recusar(lista, 3, 1)], ['Ana 10', 'Bia 20']],
  ['a changed ally moves to the end', [mudar('Aline', 1)], ['Bia 20', 'Aline 10']],
  ['a refused change gives the former values back', [mudar('Aline', 1), recusa(1)], ['Bia 20', 'Ana 10']],
  [
    'the older of two changes is answered last',
    [mudar('Aline', 1), mudar('Alice', 2), aceita('Alice', 2), aceita('Aline', 1)],
    ['Bia 20', 'Alice 10'],
  ],
  [
    'the older change is refused while the newer is on its way',
    [mudar('Aline', 1), mudar('Alice', 2), recusa(1)],
    ['Bia 20', 'Alice 10'],
  ],
  ['both are refused', [mudar('Aline', 1), mudar('Alice', 2), recusa(2), recusa(1)], ['Bia 20', 'Ana 10']],
  [
    'the newer is refused, then the older accepted',
    [mudar('Aline', 1), mudar('Alice', 2), recusa(2), aceita('Aline', 1)],
    ['Bia 20', 'Aline 10'],
  ],
  ['a removal takes one ally, not all of the same address', [lista => remover(lista, 1)], ['Bia 20']],
  [
    'a refused removal brings it back at the end',
    [lista => remover(lista, 1), lista => desfazerRemocao(lista, 1)],
    ['Bia 20', 'Ana 10'],
  ],
  [
    'the list is read again while a change and a new ally are on their way, and has the new one already',
    [
      mudar('Aline', 1),
      nova,
      lista => juntar(lista, [aliado('Ana', 10), aliado('Caio', 30)], () => 9),
      lista => aceitar(lista, 3, 1, aliado('Caio', 30)),
    ],
    ['Aline 10', 'Caio 30'],
  ],
  [
    'a change that is accepted after the removal brings nothing back',
    [mudar('Aline', 1), lista => remover(lista, 1), lista => confirmarRemocao(lista, 1), aceita('Aline', 1)],
    ['Bia 20'],
  ],
])('%s', (_, passos, esperados) => {
  const lista = passos.reduce((atual, passo) => passo(atual), inicio);
  const vistos = visiveis(lista).map(dadosDe);
  // The identifier is part of the text, so a new ally reads 'Caio null' until it is accepted.
  expect(vistos.map(visto => `${visto?.NM_ALIADO} ${visto?.ID_PLANO_DE_ESTUDO_ALIADOS}`)).toEqual(esperados);
});
