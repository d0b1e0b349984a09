/*
 * Shows the agreement for paying at once, with its discount and final amount; `acordoDe` ignores
 * the instalment choices for this form, and without an agreement only the common parts of the tab
 * remain.
 */
import {AcordoAba} from './AcordoAba';
import {useAcordoOnlineContextService} from './AcordoOnlineContextProvider';
import {AcordoValorFinalComponent} from './AcordoValorFinalComponent';
import {AcordoValoresComponent} from './AcordoValoresComponent';
import {A_VISTA} from './ofertaDoAcordo';

export function AcordoAvistaComponent() {
  const acordo = useAcordoOnlineContextService().acordoDe(A_VISTA);
  return (
    <AcordoAba acordo={acordo}>
      <AcordoValoresComponent descontoAVista={acordo?.oferta.descontoAVista} />
      {acordo && <AcordoValorFinalComponent valor={acordo.entrada} />}
    </AcordoAba>
  );
}
