import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {pedirEnderecoDoPortal} from './pedirEnderecoDoPortal';
import {PortalDeServicos} from './PortalDeServicos';

export default function SolicitacaoServicosScreen() {
  const {userDetail} = useGlobalContextService();
  // Reloads only if the record's content changes: a reload would delete what the student has filled in.
  const carga = useLoad(() => pedirEnderecoDoPortal('novaSolicitacao', userDetail?.cdUsuario), {
    key: JSON.stringify(userDetail),
  });
  return <PortalDeServicos titulo="Solicitação de Serviços" carga={carga} />;
}
