import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {isPresencial} from '../../../core/profile/currentProfile';
import {ListagemNotasEadComponent} from './ListagemNotasEadComponent';
import {ListagemNotasPresencialComponent} from './ListagemNotasPresencialComponent';

// The usage log knows this screen by a shorter name than the router does.
const {useAcessoTela} = eventosDaTela('NotaScreen');

export default function NotasScreen() {
  useAcessoTela();
  return isPresencial() ? <ListagemNotasPresencialComponent /> : <ListagemNotasEadComponent />;
}
