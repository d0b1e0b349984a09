/*
 * Checks the entries for a payment with a new card and stops at the first error, in the order
 * name, address, e-mail. The result therefore has a single key, and undefined means that the
 * payment can go out.
 */
import {validarEmail} from '@/core/texts/validarEmail';
import {type Endereco, isCepCompleto} from './endereco';

export interface DadosAValidar {
  nome?: string;
  email?: string;
  /** Used if the student enters no valid address. */
  emailCadastrado?: string;
  endereco: Endereco;
  flDadosDoAluno: boolean;
}

export type CampoComErro = 'name' | 'cep' | 'numero' | 'estado' | 'cidade' | 'bairro' | 'email';
export type ErroDoFormulario = Partial<Record<CampoComErro, string>>;

/**
 * Both limits are inclusive and undefined fails: with 3 and 40, 'Itu' passes and 'XV' doesn't.
 */
const temEntre = (texto: string | undefined, minimo: number, maximo: number) =>
  texto !== undefined && texto.length >= minimo && texto.length <= maximo;

export function validarPagamento({
  nome,
  email,
  emailCadastrado,
  endereco: {pais, cep, numero, uf, cidade, bairro},
  flDadosDoAluno,
}: DadosAValidar): ErroDoFormulario | undefined {
  if (!temEntre(nome, 3, 100)) return {name: 'Campo Nome dever ter mais que 3 caracteres'};
  if (!isCepCompleto(cep)) return {cep: 'Por favor insira um CEP válido'};
  if (!numero) return {numero: 'Por favor insira um número válido'};
  // The server adds the state of the registered address itself, so the country is checked in its place.
  if (flDadosDoAluno ? !temEntre(pais, 3, 20) : !uf) return {estado: 'Por favor insira um estado válido'};
  // A typed town only has to be there, while a registered one needs 3 to 40 characters.
  if (flDadosDoAluno ? !temEntre(cidade, 3, 40) : !cidade)
    return {cidade: 'Por favor insira um cidade válido'};
  if (!temEntre(bairro, 3, 40)) return {bairro: 'Por favor insira um bairro válido'};
  // One valid address is enough, because montarPagamento falls back to the registered one.
  if (!validarEmail(email) && !validarEmail(emailCadastrado))
    return {email: 'Por favor insira um email válido'};
  return undefined;
}
