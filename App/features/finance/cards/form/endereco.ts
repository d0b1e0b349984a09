import type {ResponsavelFinanceiro} from '@/api/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';

/**
 * A billing address as the form shows it. Country, state and city are the names that the student has chosen, not
 * codes.
 */
export interface Endereco {
  pais?: string;
  cep?: string;
  endereco?: string;
  numero?: string;
  complemento?: string;
  uf?: string;
  cidade?: string;
  bairro?: string;
}

const texto = (valor: Codigo | null | undefined) => String(valor ?? '');

export const enderecoDoResponsavel = (dados: ResponsavelFinanceiro = {}): Endereco => ({
  pais: texto(dados.end_pais),
  cep: texto(dados.cep),
  endereco: texto(dados.endereco),
  numero: texto(dados.end_num),
  complemento: texto(dados.end_compl),
  uf: texto(dados.uf_municipio_end),
  cidade: texto(dados.nome_end_municipio),
  bairro: texto(dados.bairro),
});

export const digitosDoCep = (cep = ''): string => cep.replace(/\D/g, '');
export const isCepCompleto = (cep?: string): boolean => digitosDoCep(cep).length === 8;

/**
 * Whether the address can be looked up by its CEP, the Brazilian postal code. If no country is chosen yet, Brazil is
 * assumed.
 */
export const flConsultaCep = ({pais}: Endereco): boolean => !pais || pais.trim().toLowerCase() === 'brasil';
