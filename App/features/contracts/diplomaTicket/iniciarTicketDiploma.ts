/*
 * Posts a finished ticket to the webhook route that belongs to the student's profile and gives
 * back either the ticket number or a text saying why it failed. A failed answer is returned as
 * text instead of being thrown, so the caller can log it and carry on.
 */
import type {Codigo} from '@/api/types';
import {asRecord} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {perfilEnum} from '@/core/profile/perfilEnum';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import type {TicketDiploma} from './montarTicketDiploma';

/** Shorter than usual, because a student who has just signed the contract can't go on meanwhile. */
const TIMEOUT = 30_000;

const GRADUACAO = 'diplomaDigital';

const rotas: Record<string, string | undefined> = {
  [perfilEnum.alunoEAD]: GRADUACAO,
  [perfilEnum.alunoHibrido]: GRADUACAO,
  [perfilEnum.alunoPosHibrido]: GRADUACAO,
  [perfilEnum.alunoPos]: 'iniciarProcessoUploadDeDocumentosPosGraduacao',
  [perfilEnum.alunoTecnico]: 'iniciarProcessoUploadDeDocumentosTecnico',
  [perfilEnum.alunoProfissionalizante]: 'iniciarProcessoUploadDeDocumentosProfissionalizante',
};

export async function iniciarTicketDiploma(
  nmPerfil: string,
  ticket: TicketDiploma,
): Promise<{numero?: Codigo; failureText?: string}> {
  const rota = rotas[nmPerfil.toLowerCase()];
  // A profile without a route sends no request; the text takes the same way to the log as a failed
  // one.
  if (!rota) return {failureText: `Perfil sem rota de ticket na Sydle: ${nmPerfil}`};
  const resposta = asRecord<{info?: {ticket?: Codigo} | null}>(
    await sendRequest({
      method: 'POST',
      address: path`${raw(EnvironmentConfig.webhookSydleOneURL)}/${rota}`,
      body: ticket,
      headers: {Authorization: EnvironmentConfig.tokenSydleOne},
      timeout: TIMEOUT,
      withoutCookies: true,
    }),
  );
  // The number can be undefined even here, when the answer has no `info` or no ticket in it.
  if (resposta.ok) return {numero: resposta.data?.info?.ticket};
  return {failureText: resposta.originalError?.message ?? resposta.problem};
}
