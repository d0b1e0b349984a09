import type {mainApi} from '@/api/main/MainApi';
import {operations} from '@/core/hooks/operations';
import {saysNone} from '@/core/http/saysNone';
import {sendOnce} from '@/core/http/sendOnce';
import {captureSession} from '@/core/session/captureSession';
import {ACEITE_DA_ATA} from './ata';
import {lerAceite} from './buscarDiploma';

type Api = ReturnType<typeof mainApi>;

const ASSINATURA = 'assinatura da ata';

/**
 * Waits until the signature that is being sent has been accepted or refused, if there is one. Otherwise a student who
 * leaves the screen while the signature is being sent, and comes back, would be asked to sign again.
 */
export const fimDaAssinatura = () => operations.ended(ASSINATURA);

/**
 * Signs the minutes of the graduation ceremony. Nothing is sent if the app can't find out whether they are already
 * signed.
 */
export const assinarAta = (api: Api): Promise<'enviado' | 'falhou' | 'incerto'> =>
  operations.join(ASSINATURA, async () => {
    const isAtual = captureSession();
    const procurar = async () => {
      const answer = await api.validaAceite(ACEITE_DA_ATA);
      return answer.ok || saysNone(answer) ? lerAceite(answer) !== undefined : undefined;
    };
    // Asks the server first, because the student may have signed earlier without this screen knowing it.
    const flAssinada = await procurar();
    if (flAssinada) return 'enviado';
    // If another student has signed in meanwhile, the signature would count as that student's.
    if (flAssinada === undefined || !isAtual()) return 'falhou';
    const send = () => api.aceiteNomeAta(ACEITE_DA_ATA, true);
    return (await sendOnce({key: ASSINATURA, send, findRecords: procurar, recordsBefore: []})).end;
  });
