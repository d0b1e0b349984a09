/*
 * Loads the portal address of the page "minhasSolicitacoes" for the session's cdUsuario and hands
 * the whole load, with its progress and failure, to the shared portal view.
 */
import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {pedirEnderecoDoPortal} from './pedirEnderecoDoPortal';
import {PortalDeServicos} from './PortalDeServicos';

export default function AndamentoServicosScreen() {
  const {cdUsuario} = useGlobalContextService();
  const carga = useLoad(() => pedirEnderecoDoPortal('minhasSolicitacoes', cdUsuario));
  return <PortalDeServicos titulo="Andamento de Serviços" carga={carga} />;
}
