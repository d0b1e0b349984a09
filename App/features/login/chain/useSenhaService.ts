/*
 * Tells whether a new password must be asked for. The permissions are fetched only if the token's
 * payload has a filled dat.trs.
 */
import {buscarPermissoesSistema} from '@/shared/access/permissoes';
import {RequestUtil} from '@/shared/access/RequestUtil';

/** Rejects if the stored token can't be decoded. */
export async function verificarForcarSenha(): Promise<boolean> {
  const payload = await RequestUtil().getTokenPayload();
  if (!payload?.dat?.trs) return false;
  const permissoes = await buscarPermissoesSistema();
  // A permission that is missing counts as false.
  return permissoes.ATUALIZAR_SENHA_NORVEL === true;
}

const service = {verificarForcarSenha};

export const useSenhaService = () => service;
