import {useLoad} from '../../../core/hooks/useLoad';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {pedirEnderecoDoPortal} from './pedirEnderecoDoPortal';
import {PortalDeServicos} from './PortalDeServicos';

/** Makes new service requests. */
export default function SolicitacaoServicosScreen() {
  const {userDetail} = useGlobalContextService();
  // Anything else that changes in the session must not throw away a form that is being filled in.
  const carga = useLoad(() => pedirEnderecoDoPortal('novaSolicitacao', userDetail?.cdUsuario), {
    key: JSON.stringify(userDetail),
  });
  return <PortalDeServicos titulo="Solicitação de Serviços" carga={carga} />;
}
