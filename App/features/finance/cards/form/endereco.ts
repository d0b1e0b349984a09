import type {ResponsavelFinanceiro} from '@/api/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';

/** Country and city are names, the state is an abbreviation such as "SP". */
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

/** CEP is the Brazilian postal code. Without a country, Brazil is assumed. */
export const flConsultaCep = ({pais}: Endereco): boolean => !pais || pais.trim().toLowerCase() === 'brasil';
