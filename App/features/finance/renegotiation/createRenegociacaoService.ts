import {AvaApi} from '@/api/ava/AvaApi';
import {AcordoOnlineApi} from '@/api/ead/AcordoOnlineApi';
import {MainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';

const main = once(() => MainApi.create());
const ava = once(() => AvaApi.create());

/**
 * The requests with which a student negotiates debts. They name the app as their origin if `flApp` is true, otherwise
 * the web page. `flApp` is the value of the university's switch "ACORDO_ONLINE_FLAG_APP".
 */
export function createRenegociacaoService(flApp?: boolean) {
  const acordo = AcordoOnlineApi.create(flApp);
  return {
    buscarDadosRenegociacao: acordo.dadosCobrancaAluno,
    gerarProposta: acordo.gerarProposta,
    buscarDadosCartaoPagamento: () => main().getCobrancasEmAberto(),
    /** Loads the agreements that await payment. */
    buscarDadosAtendimento: () => ava().getIsAcaoInadimplentes(),
  };
}

export type RenegociacaoService = ReturnType<typeof createRenegociacaoService>;
