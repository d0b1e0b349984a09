import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {pedirEnderecoDoPortal} from './pedirEnderecoDoPortal';
import {PortalDeServicos} from './PortalDeServicos';

/** Lets the student request something from the university, such as a document. */
export default function SolicitacaoServicosScreen() {
  const {userDetail} = useGlobalContextService();
  // Loads the page again only if the user's record changes. Any other reload would delete what the student has
  // already filled in.
  const carga = useLoad(() => pedirEnderecoDoPortal('novaSolicitacao', userDetail?.cdUsuario), {
    key: JSON.stringify(userDetail),
  });
  return <PortalDeServicos titulo="Solicitação de Serviços" carga={carga} />;
}
