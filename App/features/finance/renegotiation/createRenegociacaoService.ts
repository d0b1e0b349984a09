import {AvaApi} from '../../../api/ava/AvaApi';
import {AcordoOnlineApi} from '../../../api/ead/AcordoOnlineApi';
import {MainApi} from '../../../api/main/MainApi';
import {once} from '../../../api/once';

const main = once(() => MainApi.create());
const ava = once(() => AvaApi.create());

/**
 * The requests with which a student negotiates debts. With `flApp`, which is the value of the university's switch
 * "ACORDO_ONLINE_FLAG_APP", they name the app as their origin, otherwise the web page.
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
