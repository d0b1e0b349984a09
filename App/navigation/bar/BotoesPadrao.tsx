/*
 * Renders three buttons, which are all disabled while the screen is held. The first two navigate
 * as soon as a touch starts, whereas the last one calls `onAbrirMenu` on release and leaves the
 * menu itself to the caller.
 */
import {navigate} from '../../core/navigation/navigate';
import {useFlTelaSegurada} from '../../core/navigation/telaSegurada';
import {BotaoBarra} from './BotaoBarra';

/** The buttons at the right end of the app bar, if the screen doesn't bring its own. */
export function BotoesPadrao({color, onAbrirMenu}: {color: string; onAbrirMenu: () => void}) {
  // Read once for all three, so that they are blocked and released together.
  const disabled = useFlTelaSegurada();
  return (
    <>
      <BotaoBarra
        flAoTocar
        size={34}
        icon="bell"
        label="Notificações"
        color={color}
        disabled={disabled}
        onPress={() => navigate('NotificacaoScreen')}
      />
      <BotaoBarra
        flAoTocar
        size={34}
        icon="forum"
        label="Mensagens"
        color={color}
        disabled={disabled}
        onPress={() => navigate('MensageriaListagemScreen')}
      />
      <BotaoBarra
        size={30}
        icon="dots-vertical"
        label="Mais opções"
        color={color}
        disabled={disabled}
        onPress={onAbrirMenu}
      />
    </>
  );
}
