/*
 * Renders the buttons for notifications, messages and the menu, for screens without their own. The
 * two that navigate act when the touch starts; the menu button waits for the release.
 */
import {useIsScreenHeld} from '@/core/navigation/heldScreen';
import {navigate} from '@/core/navigation/navigate';
import {BarButton} from './BarButton';

export function StandardButtons({color, onAbrirMenu}: {color: string; onAbrirMenu: () => void}) {
  // While the screen is held, this disables all three, so none can navigate or open the menu.
  const disabled = useIsScreenHeld();
  return (
    <>
      <BarButton
        actsOnTouch
        size={34}
        icon="bell"
        label="Notificações"
        color={color}
        disabled={disabled}
        onPress={() => navigate('NotificacaoScreen')}
      />
      <BarButton
        actsOnTouch
        size={34}
        icon="forum"
        label="Mensagens"
        color={color}
        disabled={disabled}
        onPress={() => navigate('MensageriaListagemScreen')}
      />
      <BarButton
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
