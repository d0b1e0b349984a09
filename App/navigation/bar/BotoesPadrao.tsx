import {navigate} from '../../core/navigation/navigate';
import {BotaoBarra} from './BotaoBarra';

/** The app bar's right end, unless a screen brings its own. */
export function BotoesPadrao({color, onAbrirMenu}: {color: string; onAbrirMenu: () => void}) {
  return (
    <>
      <BotaoBarra
        flAoTocar
        size={34}
        icon="bell"
        label="Notificações"
        color={color}
        onPress={() => navigate('NotificacaoScreen')}
      />
      <BotaoBarra
        flAoTocar
        size={34}
        icon="forum"
        label="Mensagens"
        color={color}
        onPress={() => navigate('MensageriaListagemScreen')}
      />
      <BotaoBarra size={30} icon="dots-vertical" label="Mais opções" color={color} onPress={onAbrirMenu} />
    </>
  );
}
