import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {pedirEnderecoDoPortal} from './pedirEnderecoDoPortal';
import {PortalDeServicos} from './PortalDeServicos';

/** Shows what has become of the student's requests to the university, such as a request for a document. */
export default function AndamentoServicosScreen() {
  const {cdUsuario} = useGlobalContextService();
  const carga = useLoad(() => pedirEnderecoDoPortal('minhasSolicitacoes', cdUsuario));
  return <PortalDeServicos titulo="Andamento de Serviços" carga={carga} />;
}
