import {atMost} from '@/core/basics/atMost';
import {path, raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {keptForStudent} from '@/core/session/keptForStudent';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {gerarTokenKestraboniComDadosCadastrais} from './tokenKestraboni';

const ROTAS_LORMI = 'lormi_novo_norvel';
const ESPERA_MAXIMA = 10000;
const UM_SEMESTRE = 180 * 24 * 60 * 60 * 1000;

/** Outlives the value under ROTAS_LORMI, which each login empties and an error sets to "false". */
const ultimaResposta = keptForStudent<{flLormi: boolean}>('rotasLormi', UM_SEMESTRE);

/** True, in spite of its name, if the stored "false" comes from an error's answer and may be wrong. */
export async function verificarSeUsaraRotasLormi(
  lormiEspe: string | undefined,
  cdCurso: string | undefined,
  cdUsuario: string | null | undefined,
  token: string | undefined,
): Promise<boolean> {
  if (!token) return false;
  const isCurrent = captureSession();
  const resposta = await ultimaResposta();
  const {ok, data} = await sendRequest({
    method: 'GET',
    address: path`${raw(EnvironmentConfig.baseApiFinanceiroKestraboni)}/api/rest/billing/method/renegotiation/${cdUsuario}/${cdCurso}`,
    headers: {
      'lormi-espe': lormiEspe ?? '',
      authorization: `Bearer ${token}`,
      'content-type': 'application/json',
    },
  });
  if (typeof data !== 'object' || !data || !isCurrent()) return false;
  const flLormi = 'type' in data && data.type === 'NEW';
  await keyValue.set(ROTAS_LORMI, String(flLormi)).catch(() => undefined);
  if (ok) await resposta.keep(ROTAS_LORMI, {flLormi});
  return !ok;
}

interface Busca {
  isCurrent: () => boolean;
  flTerminou: boolean;
  flErro: boolean;
  espera: Promise<void>;
}

let ultimaBusca: Busca | undefined;
const buscaDaSessao = () => (ultimaBusca?.isCurrent() ? ultimaBusca : undefined);

async function buscar(busca: Busca): Promise<void> {
  try {
    const dados = await gerarTokenKestraboniComDadosCadastrais();
    busca.flErro = await verificarSeUsaraRotasLormi(
      dados?.lormiEspe,
      dados?.cdCurso,
      dados?.cdUsuario,
      dados?.token,
    );
  } finally {
    busca.flTerminou = true;
  }
}

export function buscarRotasLormi(): Promise<void> {
  const busca: Busca = {
    isCurrent: captureSession(),
    flTerminou: false,
    flErro: false,
    espera: Promise.resolve(),
  };
  busca.espera = atMost(ESPERA_MAXIMA, buscar(busca));
  ultimaBusca = busca;
  return busca.espera;
}

/** Also needed before a request to the sister institution, because the search stores the token for it. */
export async function aguardarRotasLormi(): Promise<void> {
  const rotas = await keyValue.get(ROTAS_LORMI).catch(() => null);
  const busca = buscaDaSessao();
  if (busca && !busca.flTerminou) return busca.espera;
  if (busca?.flErro || !rotas) return buscarRotasLormi();
}

/** After an error the last known answer counts: a code of the wrong institution wouldn't pay the charge. */
export async function usaRotasLormi(): Promise<boolean> {
  await aguardarRotasLormi();
  const rotas = await keyValue.get(ROTAS_LORMI).catch(() => null);
  if (rotas && !buscaDaSessao()?.flErro) return rotas === 'true';
  return (await ultimaResposta()).read(ROTAS_LORMI)?.flLormi ?? false;
}
