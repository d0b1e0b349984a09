import type {Codigo} from '@/api/types';
import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {md5} from '@/core/texts/md5';

const TAMANHO_CHAVE = 17;

const chave = (valor: Codigo, inicio: string) => {
  const posicao = Number(inicio);
  return md5(String(valor)).slice(posicao, posicao + TAMANHO_CHAVE);
};

export function enderecoWebClass(aula: Codigo, cdUsuario: string, tipoTransmissao?: Codigo | null): string {
  const {baseLinkWebClass, inicioChaveTransmissao, inicioChaveCliente} = EnvironmentConfig;
  const chaveTransmissao = chave(aula, inicioChaveTransmissao);
  const chaveCliente = chave(cdUsuario, inicioChaveCliente);
  return path`${raw(baseLinkWebClass)}/aula/login/redirect.aspx?aula=${aula}&login=${cdUsuario}&t=${tipoTransmissao ?? ''}&chaveTransmissao=${chaveTransmissao}&chaveCliente=${chaveCliente}&v=n2&yt=1`
    .text;
}
