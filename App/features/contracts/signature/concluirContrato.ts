import type {MainApiClient} from '../../../api/main/MainApi';
import {operations} from '../../../core/hooks/operations';
import {announceSave} from '../../../core/hooks/useReloadAfterSave';
import {captureSession} from '../../../core/session/captureSession';
import type {UserDetail} from '../../../core/session/types';
import {abrirTicketDiploma} from '../diplomaTicket/abrirTicketDiploma';
import {liberarContrato} from './liberarContrato';

/**
 * Does everything that follows once the student or the guardian has signed the contract: opens the ticket for the
 * digital diploma, then removes the access rules that asked for the signature. It goes on if the student leaves the
 * screen, but stops after a sign-out.
 */
export const concluirContrato = (...contrato: Parameters<typeof concluir>): Promise<void> =>
  operations.join('conclusão do contrato', () => concluir(...contrato));

async function concluir(
  api: MainApiClient,
  usuario: UserDetail | null,
  cdRegra: string | undefined,
  onSemTicket: () => void = () => undefined,
): Promise<void> {
  const isCurrent = captureSession();
  const flTicket = await abrirTicketDiploma(api, usuario ?? {}).catch(() => false);
  if (!isCurrent()) return;
  if (!flTicket) onSemTicket();
  await liberarContrato(api, cdRegra);
  if (isCurrent()) announceSave();
}
