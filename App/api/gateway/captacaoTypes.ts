import type {Codigo, Texto} from '../types';

/** One page of a list from the recruitment service. */
export interface Pagina<Item> {
  content?: Item[];
}

export interface CampanhaAtiva {
  dsCampanha?: Texto;
}

export interface UnidadeEnsino {
  idUnidadeEnsino: Codigo;
  nmUnidadeEnsino: string;
}

export interface Nicho {
  idNicho: Codigo;
  nmNicho: string;
}

export interface NichosUnidadeEnsino {
  unidadeEnsino: UnidadeEnsino;
  nichos: Nicho[];
}

export interface CursoCaptacao {
  idCurso: string;
  nmCurso: string;
  idUnidadeEnsino?: Codigo | null;
  cdGrupoCurso?: Texto;
  nmNicho?: Texto;
  dsModalidade?: Texto;
}

/** The details of a course that the catalogue shows: pictures, videos and descriptions. */
export interface PainelInformacoesCurso {
  idPainelInformacaoCurso?: Codigo;
  cdCurso: string;
  nmCurso: string;
  cdGrupoCurso?: Texto;
  dsModalidade?: Texto;
  lkImagemDestaque?: Texto;
  lkIconDestaque01?: Texto;
  lkIconDestaque02?: Texto;
  lkIconDestaque03?: Texto;
  lkVideoCurso01?: Texto;
  lkVideoCurso02?: Texto;
  /** This text and the next two are HTML. */
  dsSobreCurso?: Texto;
  dsMercadoTrabalho?: Texto;
  dsComoEstudarDrovenalia?: Texto;
  dsDuracao?: Texto;
  flAtivo?: boolean | null;
}

export interface DepoimentoCurso {
  dsDepoimento: string;
  nmAluno?: Texto;
  dsPolo?: Texto;
}

export interface BonusCurso {
  idPainelInformacaoCursoBonus: Codigo;
  tpBonus?: Texto;
  dsTitulo?: Texto;
  lkBonus?: Texto;
}

export interface ModuloMatrizCurricular {
  nrSerieIdeal: number;
  disciplinas?: {nmDisciplina: string}[];
}

/** Price and discount of a course at one study centre. */
export interface OfertaCursoPolo {
  percentualBolsa?: number | null;
  dsPreco?: Texto;
  vlDemais?: number | null;
  nrParcela?: number | null;
}

export interface PrecoCursoPolo {
  /** The price of the first month. If it is 0 or less, the first month is free. */
  vlPrimeira?: number | null;
  vlDemais?: number | null;
  /** The price of each further month before the discount. */
  vlDemaisBruto?: number | null;
  cdMoeda?: Texto;
  nrParcela?: number | null;
  percentualBolsa?: number | null;
}

export interface PoloCaptacao {
  dsEndereco?: Texto;
  nmNumero?: Codigo | null;
  nmBairro?: Texto;
  cdCep?: Codigo | null;
  /**
   * The server puts the state and the country in different places: inside the city, inside the state or directly in
   * this record.
   */
  cidade?: {nmCidade?: Texto; estado?: EstadoDoPolo | null; pais?: PaisDoPolo | null} | null;
  estado?: EstadoDoPolo | null;
  pais?: PaisDoPolo | null;
}

interface PaisDoPolo {
  nmPais?: Texto;
}

interface EstadoDoPolo {
  nmEstado?: Texto;
  pais?: PaisDoPolo | null;
}

/** A country. The id of Brazil is 90. */
export interface PaisCaptacao {
  idPais: number;
  nmPais: string;
}

export interface EstadoCaptacao {
  idEstado: Codigo;
  nmEstado: string;
}

export interface CidadeCaptacao {
  idCidade: Codigo;
  nmCidade: string;
}

export interface CidadePolo {
  idPolo: Codigo;
  nmPolo: string;
  nmCidade?: Texto;
}

export interface EnderecoCep {
  dsLogradouroCompleto?: Texto;
  dsComplemento?: Texto;
  nmBairro?: Texto;
  idCidade?: Codigo | null;
  idEstado?: Codigo | null;
}

/** The answer to a coupon code. `cdCupom` is only set if the coupon is valid. */
export interface Cupom {
  cdCupom?: Texto;
  cuponagemAcao?: {dsInformacao?: Texto} | null;
}

export interface CoordenadorCurso {
  nmCoordenador?: Texto;
}
