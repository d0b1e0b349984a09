import type {Codigo, Texto} from '../../types';

export interface Escola {
  tpEscola?: Texto;
  cdUf?: Texto;
  nm_escola?: Texto;
  cd_pais?: Texto;
  fl_outros?: 'S' | 'N' | null;
}

/** The server sends further fields, which the app sends back unchanged. */
export interface DadosCadastrais {
  nome_compl?: Texto;
  cpf?: Texto;
  /** "ATUALIZAR" if the student still has to fill in this field; the same goes for `rg_emissor`. */
  rg_num?: Texto;
  rg_emissor?: Texto;
  rg_dtexp?: Texto;
  est_civil?: Texto;
  cor_raca?: Texto;
  sexo?: Texto;
  nome_pai?: Texto;
  nome_mae?: Texto;
  dt_nasc?: Texto;

  /** "90" is Brazil, also in `pais`. */
  paisNascimento?: Texto;
  pais?: Texto;
  /** For Brazil, states and towns are codes of the server's lists, for other countries free text. */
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

export interface DadosGeraisECadastrais {
  nomeAluno?: Texto;
  nomeCurso?: Texto;
  /** The unit of the university to which the student belongs. */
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
  /** The server's name, with its missing "r". */
  tipoFomacaoEnsinoMedio: string;
}

export interface CorRaca {
  corRaca: string;
}

export interface NecessidadeEspecial {
  tipoNecessidade: string;
  item: string;
}
