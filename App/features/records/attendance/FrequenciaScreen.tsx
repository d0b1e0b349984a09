import {useUserState} from '../../../core/profile/useUserState';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {Carregando} from './Carregando';
import {useAcessoTela} from './eventosFrequencia';
import {FrequenciaEadComponent} from './FrequenciaEadComponent';
import {FrequenciaPresencialComponent} from './FrequenciaPresencialComponent';

/** How often the student was there: classes watched, or classes missed. */
export default function FrequenciaScreen() {
  const {isPresencial, inicializado} = useUserState().state;
  useAcessoTela();
  if (!inicializado)
    return (
      <Tela>
        <SharedTituloTelaComponent dsTitulo="Frequência" />
        <Carregando />
      </Tela>
    );
  return isPresencial ? <FrequenciaPresencialComponent /> : <FrequenciaEadComponent />;
}
