import type {MainApiClient} from '../../../api/main/MainApi';
import {operations} from '../../../core/hooks/operations';
import {announceSave} from '../../../core/hooks/useReloadAfterSave';
import {naSessao} from '../../../core/session/naSessao';
import type {UserDetail} from '../../../core/session/types';
import {abrirTicketDiploma} from '../diplomaTicket/abrirTicketDiploma';
import {liberarContrato} from './liberarContrato';

/**
 * All that follows once a contract is signed, by the student or by the guardian: the ticket, then the rules. It runs to
 * its end for a student who has left the screen, not for one who has signed out.
 */
export const concluirContrato = (...contrato: Parameters<typeof concluir>): Promise<void> =>
  operations.join('conclusão do contrato', () => concluir(...contrato));

async function concluir(
  api: MainApiClient,
  usuario: UserDetail | null,
  cdRegra: string | undefined,
  onSemTicket: () => void = () => undefined,
): Promise<void> {
  const isCurrent = naSessao();
  const flTicket = await abrirTicketDiploma(api, usuario ?? {}).catch(() => false);
  if (!isCurrent()) return;
  if (!flTicket) onSemTicket();
  await liberarContrato(api, cdRegra);
  if (isCurrent()) announceSave();
}
