/*
 * Finishes a signed contract: opens the diploma ticket, releases the access rules and then
 * announces the save so that lists reload.
 */
import type {MainApiClient} from '@/api/main/MainApi';
import {operations} from '@/core/hooks/operations';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {captureSession} from '@/core/session/captureSession';
import type {UserDetail} from '@/core/session/types';
import {abrirTicketDiploma} from '../diplomaTicket/abrirTicketDiploma';
import {liberarContrato} from './liberarContrato';

/**
 * Runs under a fixed operation name, whatever the arguments.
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
  // A rejected ticket request counts as false: onSemTicket is called, but the release still goes
  // ahead.
  const flTicket = await abrirTicketDiploma(api, usuario ?? {}).catch(() => false);
  if (!isCurrent()) return;
  if (!flTicket) onSemTicket();
  await liberarContrato(api, cdRegra);
  // The session may have changed during the release, so it is checked again.
  if (isCurrent()) announceSave();
}
