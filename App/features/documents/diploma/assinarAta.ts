import type {useMainApi} from '../../../api/main/MainApi';
import {envioUnico} from '../../../core/http/envioUnico';
import {saysNone} from '../../../core/http/saysNone';
import {operations} from '../../../core/hooks/operations';
import {naSessao} from '../../../core/session/naSessao';
import {ACEITE_DA_ATA} from './ata';
import {lerAceite} from './buscarDiploma';

type Api = ReturnType<typeof useMainApi>;

const ASSINATURA = 'assinatura da ata';

/**
 * Ends once the signature on its way has been taken or refused. Whoever leaves the screen and comes back meanwhile must
 * not be asked to sign again.
 */
export const fimDaAssinatura = () => operations.ended(ASSINATURA);

/** Signs the minutes, once. While nobody can tell whether they are signed already, nothing goes out. */
export const assinarAta = (api: Api): Promise<'enviado' | 'falhou' | 'incerto'> =>
  operations.join(ASSINATURA, async () => {
    const isAtual = naSessao();
    const procurar = async () => {
      const answer = await api.validaAceite(ACEITE_DA_ATA);
      return answer.ok || saysNone(answer) ? lerAceite(answer) !== undefined : undefined;
    };
    // The screen may not have learnt of an earlier one.
    const flAssinada = await procurar();
    if (flAssinada) return 'enviado';
    // Nobody signs for the next student on this phone.
    if (flAssinada === undefined || !isAtual()) return 'falhou';
    const enviar = () => api.aceiteNomeAta(ACEITE_DA_ATA, true);
    return (await envioUnico({chave: ASSINATURA, enviar, procurar, antes: []})).fim;
  });
