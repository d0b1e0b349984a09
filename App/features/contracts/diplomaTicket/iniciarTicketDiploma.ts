import type {Codigo} from '../../../api/types';
import {asRecord} from '../../../core/http/bodies';
import {path, raw} from '../../../core/http/path';
import {sendRequest} from '../../../core/http/sendRequest';
import {perfilEnum} from '../../../core/profile/perfilEnum';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import type {TicketDiploma} from './montarTicketDiploma';

/** A signed student waits for the platform: one that is silent must not keep him out. */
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

/** Opens the ticket on the workflow platform, which has no part in the student's session. */
export async function iniciarTicketDiploma(
  nmPerfil: string,
  ticket: TicketDiploma,
): Promise<{numero?: Codigo; dsFalha?: string}> {
  const rota = rotas[nmPerfil.toLowerCase()];
  if (!rota) return {dsFalha: `Perfil sem rota de ticket na Sydle: ${nmPerfil}`};
  const resposta = asRecord<{info?: {ticket?: Codigo} | null}>(
    await sendRequest({
      method: 'POST',
      address: path`${raw(EnvironmentConfig.webhookSydleOneURL)}/${rota}`,
      body: ticket,
      headers: {Authorization: EnvironmentConfig.tokenSydleOne},
      timeout: TIMEOUT,
      semCookies: true,
    }),
  );
  if (resposta.ok) return {numero: resposta.data?.info?.ticket};
  return {dsFalha: resposta.originalError?.message ?? resposta.problem};
}
