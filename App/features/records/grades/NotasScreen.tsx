import {screenEvents} from '@/core/log/screenEvents';
import {isPresencial} from '@/core/profile/currentProfile';
import {ListagemNotasEadComponent} from './ListagemNotasEadComponent';
import {ListagemNotasPresencialComponent} from './ListagemNotasPresencialComponent';

// The usage log knows this screen by a shorter name than the router does.
const {useLogOpening} = screenEvents('NotaScreen');

export default function NotasScreen() {
  useLogOpening();
  return isPresencial() ? <ListagemNotasPresencialComponent /> : <ListagemNotasEadComponent />;
}
