import type {mainApi} from '@/api/main/MainApi';
import {operations} from '@/core/hooks/operations';
import {saysNone} from '@/core/http/saysNone';
import {sendOnce} from '@/core/http/sendOnce';
import {captureSession} from '@/core/session/captureSession';
import {ACEITE_DA_ATA} from './ata';
import {lerAceite} from './buscarDiploma';

type Api = ReturnType<typeof mainApi>;

const ASSINATURA = 'assinatura da ata';

/** Await it before loading: a student who comes back during the signature would be asked to sign again. */
export const fimDaAssinatura = () => operations.ended(ASSINATURA);

/** Sends nothing if the app can't find out whether the minutes are already signed. */
export const assinarAta = (api: Api): Promise<'enviado' | 'falhou' | 'incerto'> =>
  operations.join(ASSINATURA, async () => {
    const isAtual = captureSession();
    const procurar = async () => {
      const answer = await api.validaAceite(ACEITE_DA_ATA);
      return answer.ok || saysNone(answer) ? lerAceite(answer) !== undefined : undefined;
    };
    // The student may have signed earlier without this screen knowing it.
    const flAssinada = await procurar();
    if (flAssinada) return 'enviado';
    // If another student has signed in meanwhile, the signature would count as that student's.
    if (flAssinada === undefined || !isAtual()) return 'falhou';
    const send = () => api.aceiteNomeAta(ACEITE_DA_ATA, true);
    return (await sendOnce({key: ASSINATURA, send, findRecords: procurar, recordsBefore: []})).end;
  });
