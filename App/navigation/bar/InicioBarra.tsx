import {StyleSheet, View} from 'react-native';

import {useOnTop} from '../../core/hooks/useOnTop';
import {voltar} from '../../core/navigation/voltar';
import {sceneChanged} from '../../core/touch/scene';
import {SharedAvatarUsuarioLogadoComponent} from '../../shared/avatar/SharedAvatarUsuarioLogadoComponent';
import {Colors} from '../../theme/Colors';
import {useTemaService} from '../../theme/useTemaService';
import {BotaoBarra} from './BotaoBarra';
import type {HeaderComponentProps} from './HeaderComponent';

type Props = Pick<HeaderComponentProps, 'flExibirVoltar' | 'onVoltar' | 'flExibirAvatar' | 'flHeaderAzul'> & {
  color: string;
};

/** The app bar's left end: the way back, or else who is signed in. */
export function InicioBarra({flExibirVoltar, onVoltar = voltar, flExibirAvatar, flHeaderAzul, color}: Props) {
  const {colors} = useTemaService();
  const isOnTop = useOnTop();

  const onPress = () => {
    // It may be on its way out.
    if (!isOnTop()) return;
    onVoltar();
    // A screen can show something else in place of leaving.
    sceneChanged();
  };
  if (flExibirVoltar)
    return (
      <View style={styles.voltar}>
        <BotaoBarra icon="chevron-left" label="Voltar" color={color} onPress={onPress} />
      </View>
    );
  if (!flExibirAvatar) return null;

  const [frente, fundo] = flHeaderAzul ? [Colors.white, Colors.cello] : [Colors.cello, Colors.white];
  const claro = {
    style: {borderWidth: 1, borderColor: frente, color: frente, backgroundColor: fundo},
    dadosUsuarioStyle: {color: frente},
  };
  return (
    <SharedAvatarUsuarioLogadoComponent
      flMiniAvatar
      flExibirDadosUsuario
      {...(colors.isDarkMode ? undefined : claro)}
    />
  );
}

// The chevron itself, not its touch area, keeps the bar's inset.
const styles = StyleSheet.create({voltar: {marginLeft: -10}});
