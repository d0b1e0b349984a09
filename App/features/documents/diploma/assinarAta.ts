import type {useMainApi} from '../../../api/main/MainApi';
import {naSessao} from '../../../core/session/naSessao';
import {ACEITE_DA_ATA} from './ata';
import {buscarAceite} from './buscarDiploma';

type Api = ReturnType<typeof useMainApi>;

let emCurso = {isAtual: () => false, fim: Promise.resolve(false)};

/**
 * Ends once this student's signature on its way has been taken or refused. Whoever leaves the screen and comes back
 * meanwhile must not be asked to sign again.
 */
export const fimDaAssinatura = async (): Promise<void> => {
  if (emCurso.isAtual()) await emCurso.fim;
};

/** Signs the minutes, once, and tells whether they are signed. */
export function assinarAta(api: Api): Promise<boolean> {
  const isAtual = naSessao();
  const enviar = async () => {
    // The answer to an earlier signature may have got lost.
    if (await buscarAceite(api)) return true;
    // Nobody signs for the next student on this phone.
    if (!isAtual()) return false;
    const {ok} = await api.aceiteNomeAta(ACEITE_DA_ATA, true);
    return ok || Boolean(await buscarAceite(api));
  };
  emCurso = {isAtual, fim: enviar()};
  return emCurso.fim;
}
