/*
 * Starts an application: it finds out whether the web form is to be used, and if not, gets the
 * open token and then a tracking token. The steps run one after the other, and the result of a
 * step is dropped once `continua` says no.
 */
import {autenticarTokenAberto} from '@/api/gateway/autenticarTokenAberto';
import {GOOGLE_ID} from '@/api/gateway/candidato';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import {atMost} from '@/core/basics/atMost';
import {keyValue} from '@/core/platform/storage/keyValue';
import {realizarLoginCaptacao} from '@/features/login/public/realizarLoginCaptacao';
import {buscarFlagsPorCodigo} from '@/shared/access/servicos';

/**
 * Both the limit for the question about the web form and the time after which a failed step isn't
 * repeated.
 */
const ESPERA_MS = 10_000;

async function gerarRastreamento(): Promise<string | undefined> {
  const {ok, data} = await gatewayApi().postGerarToken({
    cdGoogleId: GOOGLE_ID,
    dsUtmCampaign: 'APP_NORVEL_INSCRICAO',
    dsUtmMedium: 'outros',
  });
  return (ok && data?.cdToken) || undefined;
}

/** False if it can't be found out, so that people can still apply in the app. */
async function isInscricaoWeb(): Promise<boolean> {
  if (!(await realizarLoginCaptacao())) return false;
  const {ok, data} = await buscarFlagsPorCodigo('CAPTACAO_INSCRICAO_WEB');
  return ok && data?.entity === true;
}

/** Undefined after a failure, or if `continua` says that the applicant has left. */
export async function iniciarInscricao(
  continua: () => boolean,
): Promise<'web' | {cdToken: string} | undefined> {
  // Asks before the step, to spare the request, and again after it, since the applicant may have
  // left meanwhile.
  const emTempo = async <T>(passo: () => Promise<T>): Promise<T | undefined> => {
    if (!continua()) return undefined;
    const resultado = await passo();
    return continua() ? resultado : undefined;
  };
  // A step that fails after 2 seconds is tried once more, but one that fails after 12 seconds
  // isn't, so nobody waits through two long failures.
  const duasVezes = async (passo: () => Promise<string | undefined>): Promise<string | undefined> => {
    const inicio = Date.now();
    const resultado = await emTempo(passo);
    return resultado || Date.now() - inicio > ESPERA_MS ? resultado : emTempo(passo);
  };

  if (await emTempo(() => atMost(ESPERA_MS, isInscricaoWeb()))) return 'web';
  if (!(await duasVezes(autenticarTokenAberto))) return undefined;
  const cdToken = await duasVezes(gerarRastreamento);
  if (!cdToken) return undefined;
  // A failed write is ignored, because the caller gets the token directly.
  await keyValue.set('captacaoInscricaoToken', cdToken).catch(() => undefined);
  return {cdToken};
}
