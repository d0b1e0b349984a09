import {AvaApi} from '../../../api/ava/AvaApi';
import {AcordoOnlineApi} from '../../../api/ead/AcordoOnlineApi';

/** What the online agreement asks the university for. `flApp`: the switch "ACORDO_ONLINE_FLAG_APP". */
export function createAcordoOnlineService(flApp?: boolean) {
  const {dadosCobrancaAluno, gerarProposta} = AcordoOnlineApi.create(flApp);
  const {getIsAcaoInadimplentes} = AvaApi.create();
  return {getCobrancas: dadosCobrancaAluno, gerarProposta, getIsAcaoInadimplentes};
}
