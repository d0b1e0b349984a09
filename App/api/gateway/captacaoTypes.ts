import type {Codigo, Texto} from '../types';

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
  /** HTML, like the next two. */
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

export interface OfertaCursoPolo {
  percentualBolsa?: number | null;
  dsPreco?: Texto;
  vlDemais?: number | null;
  nrParcela?: number | null;
}

export interface PrecoCursoPolo {
  /** The first month is free if this is 0 or missing. */
  vlPrimeira?: number | null;
  vlDemais?: number | null;
  /** Before the discount. */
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
  /** The state and the country are in here or directly in this record. */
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

export interface PaisCaptacao {
  /** 90 is Brazil. */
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

export interface Cupom {
  /** Only set if the coupon is valid. */
  cdCupom?: Texto;
  cuponagemAcao?: {dsInformacao?: Texto} | null;
}

export interface CoordenadorCurso {
  nmCoordenador?: Texto;
}
