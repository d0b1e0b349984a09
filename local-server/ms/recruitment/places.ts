/*
 * Answers the questions about places during enrolment, from country to state, city and polo, plus
 * postal codes and coupons. The data is constant and linked by number: a state names its country,
 * and a polo names its state. Values in a query are texts, so the numbers are turned into texts
 * before comparing. recruitment/candidates.ts uses polos as well, to check the chosen one and to
 * name it.
 */
import {answer, type Answers} from '../../call.ts';

const paises = [
  {idPais: 90, nmPais: 'Brasil'},
  {idPais: 154, nmPais: 'Portugal'},
];

/**
 * Cities are nested in their state, as pairs of number and name.
 */
interface Estado {
  idPais: number;
  idEstado: number;
  nmEstado: string;
  cidades: [idCidade: number, nmCidade: string][];
}

const estados: Estado[] = [
  {
    idPais: 90,
    idEstado: 16,
    nmEstado: 'Paraná',
    cidades: [
      [4115200, 'Maringá'],
      [4106902, 'Curitiba'],
      [4113700, 'Londrina'],
    ],
  },
  {
    idPais: 90,
    idEstado: 26,
    nmEstado: 'São Paulo',
    cidades: [
      [3550308, 'São Paulo'],
      [3509502, 'Campinas'],
    ],
  },
  {idPais: 154, idEstado: 101, nmEstado: 'Lisboa', cidades: [[900101, 'Lisboa']]},
];

/**
 * idEstado must be a text: '16' finds Paraná, while the number 16 or a missing value finds
 * nothing.
 */
const estadoDe = ({idEstado}: {idEstado: unknown}) =>
  estados.find(estado => `${estado.idEstado}` === idEstado);

/**
 * idEstado has to exist in estados, or getDadosPolo falls back to the first state. Londrina shows
 * that a city may have no polo.
 */
export const polos = [
  {
    idPolo: 'MGA',
    nmPolo: 'MARINGÁ - PR',
    idEstado: 16,
    nmCidade: 'Maringá',
    dsEndereco: 'Avenida Guedner & Filhos',
  },
  {
    idPolo: 'CWB',
    nmPolo: 'CURITIBA - PR',
    idEstado: 16,
    nmCidade: 'Curitiba',
    dsEndereco: 'Rua XV de Novembro',
  },
  {
    idPolo: 'SPO',
    nmPolo: 'SÃO PAULO - SP',
    idEstado: 26,
    nmCidade: 'São Paulo',
    dsEndereco: 'Avenida Paulista',
  },
  {idPolo: 'LIS', nmPolo: 'LISBOA - PT', idEstado: 101, nmCidade: 'Lisboa', dsEndereco: 'Rua Augusta'},
];

/** The codes of state and city are texts here, but numbers in the lists above. */
const enderecos: Record<string, object> = {
  '01310100': {
    dsLogradouroCompleto: 'Avenida Paulista',
    nmBairro: 'Bela Vista',
    idEstado: '26',
    idCidade: '3550308',
  },
  '87050390': {
    dsLogradouroCompleto: 'Avenida Guedner',
    nmBairro: 'Jardim Aclimação',
    idEstado: '16',
    idCidade: '4115200',
  },
};

const cupons: Record<string, string> = {BEMVINDO10: '10% de desconto nas mensalidades'};

export default {
  getPais: () => ({content: paises}),
  /** The list comes with or without a wrapping `content`, and the app must understand both. */
  getEstadosPorPaisCurso: ({query}) => {
    const lista = estados
      .filter(({idPais}) => `${idPais}` === query.get('idPais'))
      .map(({idEstado, nmEstado}) => ({idEstado, nmEstado}));
    // EGRAD courses get the wrapped list; other courses, or a request without idCurso, get the
    // bare one.
    return query.get('idCurso')?.startsWith('EGRAD') ? {content: lista} : lista;
  },
  // An unknown or missing state gives an empty list, not an error.
  getCidades: ({query}) =>
    (estadoDe({idEstado: query.get('idEstado')})?.cidades ?? []).map(([idCidade, nmCidade]) => ({
      idCidade,
      nmCidade,
    })),
  // State 16 gives the polos MGA and CWB. The address is left out; getDadosPolo has it.
  getCidadePolo: ({query}) =>
    polos
      .filter(({idEstado}) => `${idEstado}` === query.get('idEstado'))
      .map(({idPolo, nmPolo, nmCidade}) => ({idPolo, nmPolo, nmCidade})),
  /** State and country are inside `cidade` or beside it, and the app must understand both. */
  getDadosPolo: ({params}) => {
    const polo = polos.find(({idPolo}) => idPolo === params.idPolo);
    if (!polo) return answer(404, {message: 'Polo não encontrado'});
    const {idEstado, nmCidade, dsEndereco} = polo;
    // The fallback satisfies the type, as find may return undefined; the polos above all have a
    // known state.
    const {nmEstado, idPais} = estados.find(estado => estado.idEstado === idEstado) ?? estados[0];
    const onde = {estado: {nmEstado}, pais: {nmPais: paises.find(pais => pais.idPais === idPais)?.nmPais}};
    // Number, district and postal code are the same for every polo; only dsEndereco differs.
    const rua = {dsEndereco, nmNumero: 1610, nmBairro: 'Centro', cdCep: '87050-390'};
    // MGA gets estado and pais beside cidade; the other polos get them inside it.
    return polo.idPolo === 'MGA'
      ? {...rua, cidade: {nmCidade}, ...onde}
      : {...rua, cidade: {nmCidade, ...onde}};
  },
  // The keys are eight digits without a hyphen, kept as texts so that the leading zero of 01310100
  // survives. A code with a hyphen gets the 404.
  getCEP: ({params: {cep}}) => enderecos[cep] ?? answer(404, {message: 'CEP não encontrado'}),
  // The coupon must match exactly, including capitals: BEMVINDO10 is found, bemvindo10 is not.
  buscarCupom: ({params: {cdCupom}}) =>
    cupons[cdCupom]
      ? {cdCupom, cuponagemAcao: {dsInformacao: cupons[cdCupom]}}
      : answer(404, {message: 'Cupom não encontrado'}),
} satisfies Answers<'GatewayApi'>;
