import type {Codigo, Texto} from '../types';

export interface Rastreamento {
  cdGoogleId: string;
  dsUtmCampaign?: string;
  dsUtmMedium?: string;
}

export interface InteresseCandidato {
  idCurso: Codigo;
  idEstado: Codigo;
  idPais: Codigo;
  idPolo: Codigo;
}

export interface ContatoCandidato {
  idOpcaoEnsinoMedio: Codigo;
  nmCandidato: string;
  dsEmail: string;
  nrTelefone: string;
}

export interface InscritoCandidato {
  cdCpf: string;
  dsEmail: string;
  nmCandidato: string;
  nrTelefone: string;
}

export interface DadosQualificacaoCandidato {
  cdTipoIngresso: string;
  /** "M" or "F". */
  sgGenero?: string;
  dtNascimento?: string;
  cdCep?: string;
  dsEndereco?: Texto;
  dsNumero?: Texto;
  dsComplemento?: Texto;
  cidade?: {idCidade?: Codigo | null};
  dsBairro?: Texto;
  cdCupom?: Texto;
  /** Null unless the applicant wants a second degree. */
  cdHabilitacaoPrimeiraGraduacao?: Texto;
  flPossuiGraduacao?: boolean;
  dtColacaoGraduacao?: Texto;
  dhAceiteTipoCertificado?: string;
}

export interface CandidatoCaptacao {
  cdCandidato?: Codigo;
  cdConcurso?: Codigo | null;
  cdToken?: Texto;
  cdCpf?: Codigo | null;
  sgGenero?: Texto;
  dtNascimento?: Texto;
  curso?: {cdModalidade?: Texto} | null;
  /** The reason for a refusal, which may arrive with status 200. */
  dsErro?: Texto;
}

export interface InscricaoCaptacao {
  cdCandidato: Codigo;
  cdConcurso?: Codigo | null;
  cdCurso?: Texto;
  nmCurso?: Texto;
  nomePolo?: Texto;
  cdPolo?: Codigo | null;
  idPolo?: Codigo | null;
  emailPolo?: Texto;
  dsEmail?: Texto;
  cpf?: Texto;
  cdCpf?: Texto;
  nmCandidato?: Texto;
  concurso?: {nmCandidato?: Texto}[] | null;
  dtInscricao?: Texto;
  tpIngresso?: Texto;
  tipoIngresso?: Texto;
  cdToken?: Texto;
  idRegiaoComercial?: Codigo | null;
}
