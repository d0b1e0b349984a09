import {avaApi} from '@/api/ava/AvaApi';
import {acordoOnlineApi} from '@/api/ead/AcordoOnlineApi';
import {mainApi} from '@/api/main/MainApi';

/** With `flApp`, the first two requests name the app as their origin, otherwise the web page. */
export function createRenegociacaoService(flApp?: boolean) {
  const acordo = acordoOnlineApi(flApp);
  return {
    buscarDadosRenegociacao: acordo.dadosCobrancaAluno,
    gerarProposta: acordo.gerarProposta,
    buscarDadosCartaoPagamento: () => mainApi().getCobrancasEmAberto(),
    /** Gives the agreements that await payment. */
    buscarDadosAtendimento: () => avaApi().getIsAcaoInadimplentes(),
  };
}

export type RenegociacaoService = ReturnType<typeof createRenegociacaoService>;
