import type {MainApiClient} from '@/api/main/MainApi';
import {operations} from '@/core/hooks/operations';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {captureSession} from '@/core/session/captureSession';
import type {UserDetail} from '@/core/session/types';
import {abrirTicketDiploma} from '../diplomaTicket/abrirTicketDiploma';
import {liberarContrato} from './liberarContrato';

/**
 * Does everything that follows once the student or the guardian has signed the contract:
 *
 * 1. For some courses it opens a ticket on the university's workflow platform. The student's digital diploma is later
 *    issued through this ticket.
 * 2. It removes the access rules that keep the student from using the app until the contract is signed.
 *
 * This goes on if the student leaves the screen, but stops after a sign-out.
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
