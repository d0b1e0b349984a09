/*
 * Turns the student's record into labelled lines of text for the two sections of the history
 * screen. Each exported list function returns lines of label and value pairs, in display order,
 * and small helpers deal with missing values. Everything is pure, so the result depends only on
 * the record.
 */
import type {DadosGeraisECadastrais} from '@/api/main/lyceum/cadastroTypes';
import type {Codigo} from '@/api/types';

type Campo = [rotulo: string, valor: string];
/**
 * The fields of one Linha are shown side by side.
 */
export type Linha = Campo[];

type Valor = Codigo | null | undefined;
type Dados = DadosGeraisECadastrais;

const texto = (valor: Valor) => String(valor ?? '');
/**
 * The fallback is applied after the conversion to text, so 0 becomes "0" and is kept, while null,
 * undefined and an empty string become "- -".
 */
const ouTracos = (valor: Valor) => texto(valor) || '- -';

/**
 * The number decides: without it the area code is dropped and "--" is returned. With 44 and
 * 99999-0000 the result is "(44) 99999-0000"; without an area code the number stands alone.
 */
export function telefone(ddd: Valor, numero: Valor): string {
  if (!texto(numero)) return '--';
  return texto(ddd) ? `(${ddd}) ${numero}` : texto(numero);
}

export const dadosGerais = (dados: Dados): Linha[] => [
  [['Aluno: ', ouTracos(dados.nomeAluno)]],
  [['Curso: ', ouTracos(dados.nomeCurso)]],
  [['Unidade: ', `${texto(dados.faculdade)} ${texto(dados.nomeFaculdade)}`]],
  [
    ['Turno: ', ouTracos(dados.turno)],
    ['Currículo: ', ouTracos(dados.curriculo)],
  ],
  [
    ['Série: ', ouTracos(dados.serie)],
    ['Situação: ', ouTracos(dados.situacao)],
  ],
  [
    ['Grupo: ', ouTracos(dados.grupo)],
    ['Tipo aluno: ', ouTracos(dados.tipoAluno)],
  ],
  [['Unidade Física: ', `${texto(dados.unidadeFisica)} ${texto(dados.nomeUnidadeFisica)}`]],
  [
    [
      'Polo: ',
      texto(dados.codParceiro) && texto(dados.nomeParceiro)
        ? `${dados.codParceiro} ${dados.nomeParceiro}`
        : '- -',
    ],
  ],
];

/**
 * Missing values become empty text here, not dashes, and joined fields keep their separators: a
 * street and district alone give "Rua A,  -  - Centro".
 */
export const dadosCadastrais = (dados: Dados): Linha[] => [
  [
    ['Candidato: ', texto(dados.candidato)],
    ['Tipo Ingresso: ', texto(dados.tipoIngresso)],
  ],
  [
    ['Ano Ingresso: ', texto(dados.anoIngresso)],
    ['Data Ingresso: ', texto(dados.dtIngresso)],
  ],
  [
    ['Concurso: ', texto(dados.concurso)],
    ['Período Ingresso: ', texto(dados.semIngresso)],
  ],
  [
    [
      'Endereço: ',
      `${texto(dados.endereco)}, ${texto(dados.numEndereco)} - ${texto(dados.complEndereco)} - ${texto(dados.bairro)}`,
    ],
  ],
  [
    ['Município: ', `${texto(dados.nomeMunicipioEndereco)} - ${texto(dados.ufMunicipioEndereco)}`],
    ['CEP: ', texto(dados.cep)],
  ],
  [
    ['Telefone: ', telefone(dados.dddFone, dados.fone)],
    ['Celular: ', telefone(dados.dddCelular, dados.celular)],
  ],
  [['Comercial: ', telefone(dados.dddFoneComercial, dados.foneComercial)]],
  [['Email: ', texto(dados.email)]],
  [
    ['Tipo Documento: ', texto(dados.rgTipo)],
    ['Órgão Emissor: ', texto(dados.rgEmissor)],
  ],
  [
    ['CPF: ', texto(dados.cpf)],
    ['Número: ', texto(dados.rgNumero)],
  ],
  [['Expedição: ', `${texto(dados.rgDtExp)} / ${texto(dados.rgUf)}`]],
];
