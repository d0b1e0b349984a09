import {AcordoOnlineApi} from '../../../api/ead/AcordoOnlineApi';

/** The debt renegotiation. `flApp`: the switch "ACORDO_ONLINE_FLAG_APP". */
export function createRenegociacaoService(flApp?: boolean) {
  const acordo = AcordoOnlineApi.create(flApp);
  return {buscarDadosRenegociacao: acordo.dadosCobrancaAluno};
}
