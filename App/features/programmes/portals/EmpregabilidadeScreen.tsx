/*
 * Decides which of two job portals the student gets. It loads the parameters, and usaCarrevo
 * chooses by them and the student's course between the welcome page and the redirection to the old
 * portal.
 */
import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {readParametros} from '@/shared/access/readParametros';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {useTemaService} from '@/theme/useTemaService';
import {BoasVindasCarrevo} from './BoasVindasCarrevo';
import {IdaAoPortalAntigo} from './IdaAoPortalAntigo';
import {usaCarrevo} from './usaCarrevo';

export default function EmpregabilidadeScreen() {
  const {cdCurso} = useGlobalContextService();
  const {data: parametros, flFetching} = useLoad(readParametros);
  // The choice must wait for the parameters: IdaAoPortalAntigo starts its countdown to an external
  // page as soon as it has the focus, so showing it too early could send a student to the wrong
  // portal.
  if (flFetching) return <Carregando />;
  return usaCarrevo(parametros, cdCurso) ? (
    <BoasVindasCarrevo video={parametros?.PARAM_CD_URL_VIDEO_CARREVO} />
  ) : (
    <IdaAoPortalAntigo />
  );
}

/**
 * Stands in for the texts and the video of the welcome page while the choice is still open.
 */
function Carregando() {
  const {colors} = useTemaService();
  return (
    <ScreenFrame fundo={colors.surface}>
      <SharedTextoLinhaUnicaPlaceHolderComponent qtItens={3} width="100%" />
      <SharedListagemPlaceHolderComponent height={200} />
    </ScreenFrame>
  );
}
