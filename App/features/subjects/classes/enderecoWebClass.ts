import type {Codigo} from '@/api/types';
import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {md5} from '@/core/texts/md5';

const TAMANHO_CHAVE = 17;

/**
 * Gives a key of 17 characters: a part of the MD5 digest of `valor`, from the position `inicio` on. The video server
 * expects one key for the class and one for the student.
 */
const chave = (valor: Codigo, inicio: string) => {
  const posicao = Number(inicio);
  return md5(String(valor)).slice(posicao, posicao + TAMANHO_CHAVE);
};

/** The address of the web page that shows a recorded class to this student. */
export function enderecoWebClass(aula: Codigo, cdUsuario: string, tipoTransmissao?: Codigo | null): string {
  const {baseLinkWebClass, inicioChaveTransmissao, inicioChaveCliente} = EnvironmentConfig;
  const chaveTransmissao = chave(aula, inicioChaveTransmissao);
  const chaveCliente = chave(cdUsuario, inicioChaveCliente);
  return path`${raw(baseLinkWebClass)}/aula/login/redirect.aspx?aula=${aula}&login=${cdUsuario}&t=${tipoTransmissao ?? ''}&chaveTransmissao=${chaveTransmissao}&chaveCliente=${chaveCliente}&v=n2&yt=1`
    .text;
}
