import {autenticarTokenAberto} from '../../../../api/gateway/autenticarTokenAberto';
import {GOOGLE_ID} from '../../../../api/gateway/candidato';
import {GatewayApi} from '../../../../api/gateway/GatewayApi';
import {once} from '../../../../api/once';
import {atMost} from '../../../../core/hooks/atMost';
import {keyValue} from '../../../../core/platform/storage/keyValue';
import {buscarFlagsPorCodigo} from '../../../../shared/access/servicos';
import {realizarLoginCaptacao} from '../../../login/public/realizarLoginCaptacao';

const api = once(() => GatewayApi.create());

/** Whoever has waited so long for one attempt isn't made to wait for another, nor for the switch. */
const ESPERA_MS = 10_000;

/** The tracking token of a new candidate. */
async function gerarRastreamento(): Promise<string | undefined> {
  const {ok, data} = await api().postGerarToken({
    cdGoogleId: GOOGLE_ID,
    dsUtmCampaign: 'APP_NORVEL_INSCRICAO',
    dsUtmMedium: 'outros',
  });
  return (ok && data?.cdToken) || undefined;
}

/** Whether people apply on the enrolment site at present. Without an answer they apply here. */
async function isInscricaoWeb(): Promise<boolean> {
  if (!(await realizarLoginCaptacao())) return false;
  const {ok, data} = await buscarFlagsPorCodigo('CAPTACAO_INSCRICAO_WEB');
  return ok && data?.entity === true;
}

/**
 * Gets a new candidate what the application needs: a tracking token, or "web" when the application isn't made here.
 * Gives nothing when that has failed. The steps wait for each other, and none follows once `continua` says no.
 */
export async function iniciarInscricao(
  continua: () => boolean,
): Promise<'web' | {cdToken: string} | undefined> {
  const emTempo = async <T>(passo: () => Promise<T>): Promise<T | undefined> => {
    if (!continua()) return undefined;
    const resultado = await passo();
    return continua() ? resultado : undefined;
  };
  const duasVezes = async (passo: () => Promise<string | undefined>): Promise<string | undefined> => {
    const inicio = Date.now();
    const resultado = await emTempo(passo);
    return resultado || Date.now() - inicio > ESPERA_MS ? resultado : emTempo(passo);
  };

  if (await emTempo(() => atMost(ESPERA_MS, isInscricaoWeb()))) return 'web';
  if (!(await duasVezes(autenticarTokenAberto))) return undefined;
  const cdToken = await duasVezes(gerarRastreamento);
  if (!cdToken) return undefined;
  await keyValue.set('captacaoInscricaoToken', cdToken).catch(() => undefined);
  return {cdToken};
}
