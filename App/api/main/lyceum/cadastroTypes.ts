import type {Codigo, Texto} from '../../types';

export interface Escola {
  /** The type of school, exactly as it is called in the server's list of school types. */
  tpEscola?: Texto;
  cdUf?: Texto;
  nm_escola?: Texto;
  cd_pais?: Texto;
  fl_outros?: 'S' | 'N' | null;
}

/**
 * The student's registration data, with the server's own field names. The server sends further fields, and the app
 * sends them back unchanged when the student saves the data.
 */
export interface DadosCadastrais {
  nome_compl?: Texto;
  cpf?: Texto;
  /** "ATUALIZAR" if the student still has to fill in this field. The same goes for `rg_emissor`. */
  rg_num?: Texto;
  rg_emissor?: Texto;
  rg_dtexp?: Texto;
  est_civil?: Texto;
  cor_raca?: Texto;
  sexo?: Texto;
  nome_pai?: Texto;
  nome_mae?: Texto;
  dt_nasc?: Texto;

  /** Country codes; "90" is Brazil. */
  paisNascimento?: Texto;
  pais?: Texto;
  /** For Brazil, states and towns are codes from the server's lists. For other countries they are free text. */
  ufNascimento?: Texto;
  cidadeNascimento?: Texto;
  uf?: Texto;
  municipio?: Texto;
  endereco?: Texto;
  end_num?: Texto;
  end_compl?: Texto;
  bairro?: Texto;
  cep?: Texto;

  e_mail?: Texto;
  mailbox?: Texto;
  lastUpdateMailbox?: Texto;
  ddd_fone?: Texto;
  fone?: Texto;
  ddd_fone_celular?: Texto;
  celular?: Texto;
  canalComunicacao?: Texto;
  sms?: string | boolean | null;

  curso?: Texto;
  sit_aluno?: Texto;
  tipoCurso?: Texto;
  curso_ant?: Texto;
  tipoReligiao?: Texto;
  ensinoMedio?: Texto;
  anoEnsinoMedio?: Texto;
  serieEnsinoMedio?: Texto;
  escola?: Escola | null;
  tipoNecessidade?: Texto;

  aluno?: Texto;
  pessoa?: Codigo | null;
  modalidade?: Texto;
  candidato?: Codigo | null;
  concurso?: Codigo | null;
  ano_ingresso?: Codigo | null;
  sem_ingresso?: Codigo | null;
  tipo_ingresso?: Texto;
  polo?: Codigo | null;
  nome_polo?: Texto;
  e_mail_polo?: Texto;
  e_mail_coordenador?: Texto;

  /** The names of the fields that the student has to fill in again, separated by commas. */
  campo_para_atualizar?: Texto;
}

/** The student's academic record. The app shows its values unchanged. */
export interface DadosGeraisECadastrais {
  nomeAluno?: Texto;
  nomeCurso?: Texto;
  /**
   * The code of the university's unit to which the student belongs. For payments by saved card, NuPay and automatic
   * Pix the app sends it in the field `headquarter`, `head_office` or `headOffice`.
   */
  faculdade?: Codigo | null;
  nomeFaculdade?: Texto;
  turno?: Texto;
  curriculo?: Codigo | null;
  serie?: Codigo | null;
  situacao?: Texto;
  grupo?: Texto;
  tipoAluno?: Texto;
  unidadeFisica?: Codigo | null;
  nomeUnidadeFisica?: Texto;
  codParceiro?: Codigo | null;
  nomeParceiro?: Texto;
  candidato?: Codigo | null;
  tipoIngresso?: Texto;
  anoIngresso?: Codigo | null;
  dtIngresso?: Texto;
  concurso?: Codigo | null;
  semIngresso?: Codigo | null;
  endereco?: Texto;
  numEndereco?: Codigo | null;
  complEndereco?: Texto;
  bairro?: Texto;
  nomeMunicipioEndereco?: Texto;
  ufMunicipioEndereco?: Texto;
  cep?: Codigo | null;
  dddFone?: Codigo | null;
  fone?: Codigo | null;
  dddCelular?: Codigo | null;
  celular?: Codigo | null;
  dddFoneComercial?: Codigo | null;
  foneComercial?: Codigo | null;
  email?: Texto;
  rgTipo?: Texto;
  rgEmissor?: Texto;
  rgNumero?: Codigo | null;
  rgDtExp?: Texto;
  rgUf?: Texto;
  cpf?: Texto;
}

export interface PoloAluno {
  endereco?: Texto;
  numero?: Codigo | null;
  complemento?: Texto;
  bairro?: Texto;
  cep?: Codigo | null;
  municipio?: Texto;
  uf?: Texto;
  telefone?: Codigo | null;
}

export interface Estado {
  UF: string;
}

export interface Cidade {
  municipio: string;
  nome: string;
}

export interface Pais {
  /** "90" is Brazil. */
  pais: string;
  nome: string;
}

export interface Nacionalidade {
  nacionalidade: string;
}

export interface TipoEnsinoMedio {
  /** The "r" of "Formacao" is missing in this name because it is missing in the server's answers, too. */
  tipoFomacaoEnsinoMedio: string;
}

export interface CorRaca {
  corRaca: string;
}

export interface NecessidadeEspecial {
  tipoNecessidade: string;
  item: string;
}
