import {screenEvents} from '@/core/log/screenEvents';
import {isPresencial} from '@/core/profile/currentProfile';
import {ListagemNotasEadComponent} from './ListagemNotasEadComponent';
import {ListagemNotasPresencialComponent} from './ListagemNotasPresencialComponent';

// The usage log has another name for this screen than the router.
const {useLogOpening} = screenEvents('NotaScreen');

export default function NotasScreen() {
  useLogOpening();
  return isPresencial() ? <ListagemNotasPresencialComponent /> : <ListagemNotasEadComponent />;
}
