import type {DadosCadastrais} from '../../../App/api/main/lyceum/cadastroTypes.ts';
import type {Answers} from '../../call.ts';
import {codigoDaPessoa} from '../../pessoa.ts';
import {state} from '../../state.ts';

/** The student's registration data, as the personal-data form reads them. */
export const dadosCadastrais = state<DadosCadastrais>('dadosCadastrais', ({pessoa, conta, curso}) => ({
  aluno: conta.cdUsuario,
  pessoa: codigoDaPessoa(pessoa),
  nome_compl: pessoa.nome,
  cpf: pessoa.cpf,
  rg_num: '391234567',
  rg_emissor: 'SSP',
  rg_dtexp: '2015-06-10',
  est_civil: 'Solteiro',
  cor_raca: 'Parda',
  sexo: 'F',
  nome_pai: 'ANTONIO CARLOS DUARTE',
  nome_mae: 'MARIA APARECIDA FERREIRA',
  dt_nasc: pessoa.nascimento,
  paisNascimento: '90',
  ufNascimento: 'PR',
  cidadeNascimento: '4115200',
  pais: '90',
  uf: 'PR',
  municipio: '4115200',
  endereco: 'Avenida Brasil',
  end_num: '1250',
  end_compl: 'Apto 32',
  bairro: 'Centro',
  cep: '87013000',
  e_mail: pessoa.email,
  mailbox: pessoa.email,
  lastUpdateMailbox: null,
  ddd_fone: '44',
  fone: '32211234',
  ddd_fone_celular: '44',
  celular: '999881234',
  canalComunicacao: 'Whatsapp',
  sms: 'S',
  curso: curso?.cdCurso,
  modalidade: conta.perfil,
  sit_aluno: 'Ativo',
  tipoCurso: 'N',
  ensinoMedio: 'Sim',
  anoEnsinoMedio: '2016',
  tipoNecessidade: 'Nenhuma',
}));

/** "Assinado", "Aguardando" or "Não Entregue", and until when the signature may come. */
export const contrato = state<{status: string; dtExpiracao: string | null}>('contrato', () => ({
  status: 'Assinado',
  dtExpiracao: null,
}));

export default {
  getDadosCadastrais: ({of}) => of(dadosCadastrais),
  getStatusDocumentacaoAssinatura: ({of}) => ({status: of(contrato).status}),
  getDataExpiracaoAssinaturaContrato: ({of}) => ({dtExpiracao: of(contrato).dtExpiracao}),
} satisfies Answers<'MainApi'>;
