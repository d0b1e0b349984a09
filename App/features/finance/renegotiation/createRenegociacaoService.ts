import {avaApi} from '@/api/ava/AvaApi';
import {acordoOnlineApi} from '@/api/ead/AcordoOnlineApi';
import {mainApi} from '@/api/main/MainApi';

/**
 * The requests with which a student negotiates debts. They name the app as their origin if `flApp` is true, otherwise
 * the web page. `flApp` is the value of the university's switch "ACORDO_ONLINE_FLAG_APP".
 */
export function createRenegociacaoService(flApp?: boolean) {
  const acordo = acordoOnlineApi(flApp);
  return {
    buscarDadosRenegociacao: acordo.dadosCobrancaAluno,
    gerarProposta: acordo.gerarProposta,
    buscarDadosCartaoPagamento: () => mainApi().getCobrancasEmAberto(),
    /** Loads the agreements that await payment. */
    buscarDadosAtendimento: () => avaApi().getIsAcaoInadimplentes(),
  };
}

export type RenegociacaoService = ReturnType<typeof createRenegociacaoService>;
