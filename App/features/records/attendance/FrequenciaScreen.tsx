import {useUserState} from '@/core/profile/useUserState';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Carregando} from './Carregando';
import {useAcessoTela} from './eventosFrequencia';
import {FrequenciaEadComponent} from './FrequenciaEadComponent';
import {FrequenciaPresencialComponent} from './FrequenciaPresencialComponent';

/**
 * The student's attendance. Students on campus see the classes that they have missed, all others see the classes that
 * they have watched.
 */
export default function FrequenciaScreen() {
  const {isPresencial, inicializado} = useUserState().state;
  useAcessoTela();
  if (!inicializado)
    return (
      <ScreenFrame>
        <SharedTituloTelaComponent dsTitulo="Frequência" />
        <Carregando />
      </ScreenFrame>
    );
  return isPresencial ? <FrequenciaPresencialComponent /> : <FrequenciaEadComponent />;
}
