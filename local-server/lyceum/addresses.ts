/*
 * Answers the address lookups of the financial system: countries, states, the cities of a state
 * and the address of a CEP. Apart from the few CEPs kept here, the data comes from `places.ts`,
 * and `municipio` lets other modules turn a city code into its name.
 */
import {answer, type Answers} from '../call.ts';
import {comCredencial} from '../credencialLyceum.ts';
import {MUNICIPIOS, PAISES} from '../places.ts';

/**
 * Keys are eight digits without a hyphen. The city code is a number here, while `MUNICIPIOS` has
 * it as a text key.
 */
const CEPS: Record<string, [rua: string, bairro: string, uf: string, cidade: number]> = {
  '01310100': ['Avenida Paulista', 'Bela Vista', 'SP', 3550308],
  '80010000': ['Rua XV de Novembro', 'Centro', 'PR', 4106902],
  '87013000': ['Avenida Brasil', 'Centro', 'PR', 4115200],
};

/**
 * Searches the cities of all states at once, since the code comes without its state. Number
 * 4115200 and text "4115200" find the same city; an unknown code gives undefined.
 */
export const municipio = (codigo: unknown): string | undefined =>
  Object.values(MUNICIPIOS)
    .flatMap(doEstado => Object.entries(doEstado))
    .find(([municipio]) => municipio === String(codigo))?.[1];

export default {
  'GET /api/pessoas/listarPaises': comCredencial(() => ({
    dados: Object.entries(PAISES).map(([pais, nome]) => ({pais, nome})),
  })),
  listarEnderecoUf: comCredencial(() => Object.keys(MUNICIPIOS).map(uf => ({uf}))),
  listarCidades: comCredencial(({body}) =>
    Object.entries(MUNICIPIOS[body<{uf: string}>().uf] ?? {}).map(([codigo, nome]) => ({
      municipio: codigo,
      nome,
    })),
  ),
  obterEnderecoComCep: comCredencial(({params}) => {
    const encontrado = CEPS[params.cep];
    if (!encontrado) return answer(404, {mensagemDetalhada: 'CEP não encontrado'});
    const [txbLogradouro, txbBairro, ufSigla, srbCidade] = encontrado;
    return {txbLogradouro, txbBairro, ufSigla, srbCidade};
  }),
} satisfies Answers<'LyceumFinanceiroApi'>;
