/*
 * Sets up the two records that forms read and save, each with its own name and so its own queue.
 */
import type {DadosCadastrais} from '@/api/main/lyceum/cadastroTypes';
import type {DadosResponsavel} from '@/api/main/lyceum/documentosTypes';
import {saysNone} from '@/core/http/saysNone';
import {registroGravado} from './registroGravado';

export const cadastroDoAluno = registroGravado<DadosCadastrais>('dados cadastrais', async api => {
  const resposta = await api.getDadosCadastrais();
  // Success without data counts as a failure, because a save writes back the whole record.
  return resposta.ok && !resposta.data ? {ok: false} : resposta;
});

export const responsavelDoAluno = registroGravado<DadosResponsavel>('responsável', async api => {
  const resposta = await api.getDadosResponsavelAssinatura();
  return saysNone(resposta) ? {ok: true} : resposta;
});
