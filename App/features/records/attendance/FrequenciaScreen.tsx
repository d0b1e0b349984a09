/*
 * Chooses between the on-campus and the online attendance view from the user's state.
 */
import {useUserState} from '@/core/profile/useUserState';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Carregando} from './Carregando';
import {useAcessoTela} from './eventosFrequencia';
import {FrequenciaEadComponent} from './FrequenciaEadComponent';
import {FrequenciaPresencialComponent} from './FrequenciaPresencialComponent';

export default function FrequenciaScreen() {
  const {isPresencial, inicializado} = useUserState().state;
  // Stands before the early return because hooks must run in the same order on each render.
  useAcessoTela();
  // Until the state is ready, neither view mounts, so neither sends its requests on an unsettled
  // isPresencial.
  if (!inicializado)
    return (
      <ScreenFrame>
        <SharedTituloTelaComponent dsTitulo="Frequência" />
        <Carregando />
      </ScreenFrame>
    );
  return isPresencial ? <FrequenciaPresencialComponent /> : <FrequenciaEadComponent />;
}
