/*
 * Checks the typed personal data against a list of rules and splits a full name in two. The first
 * broken rule is returned whole, so the caller gets both the field and its message.
 */
import {validarCpf} from '@/core/texts/documents';
import {validarEmail} from '@/core/texts/validarEmail';
import type {DadosPessoais} from '../../flow/criarFluxo';

const MENOR_NOME = 3;
const MAIOR_NOME = 40;
/** A CPF with its points and hyphen, or the shortest phone number with its area code. */
const COMPLETO = 14;

/**
 * The order decides which error is shown when several fields are wrong.
 */
const regras: {campo: keyof DadosPessoais; isValido: (texto: string) => boolean; mensagem: string}[] = [
  {
    campo: 'nomeCompleto',
    isValido: nome => nome.length >= MENOR_NOME && nome.length <= MAIOR_NOME,
    mensagem: 'Campo Nome dever ter mais que 3 e menos que 40 caracteres',
  },
  {
    campo: 'cpf',
    isValido: cpf => cpf.length >= COMPLETO && validarCpf(cpf),
    mensagem: 'Por favor insira um CPF válido',
  },
  {
    campo: 'telefone',
    // Counts the mask's characters too: "(44) 3333-1234" has exactly 14.
    isValido: telefone => telefone.length >= COMPLETO,
    mensagem: 'Por favor insira um telefone válido',
  },
  {campo: 'email', isValido: validarEmail, mensagem: 'Por favor insira um email válido'},
];

export const validarDadosPessoais = (dados: DadosPessoais) =>
  regras.find(({campo, isValido}) => !isValido(dados[campo]));

/**
 * "Maria da Silva" gives "Maria da" and "Silva".
 */
export function separarNome(nomeCompleto: string) {
  const palavras = nomeCompleto.split(' ');
  return {first_name: palavras.slice(0, -1).join(' '), last_name: palavras.at(-1) ?? ''};
}
