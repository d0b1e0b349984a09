import {StyleSheet, View} from 'react-native';

import {SharedAvatarUsuarioLogadoComponent} from '../../shared/avatar/SharedAvatarUsuarioLogadoComponent';
import {Colors} from '../../theme/Colors';
import {useTemaService} from '../../theme/useTemaService';
import {BotaoBarra} from './BotaoBarra';
import type {HeaderComponentProps} from './HeaderComponent';

type Props = Pick<
  HeaderComponentProps,
  'navigation' | 'flExibirVoltar' | 'onVoltar' | 'flExibirAvatar' | 'flHeaderAzul'
> & {color: string};

/** The app bar's left end: the way back, or else who is signed in. */
export function InicioBarra({
  navigation,
  flExibirVoltar,
  // A second tap meets the screen on its way out, and must not take the one beneath along.
  onVoltar = () => navigation?.isFocused() && navigation.goBack(),
  flExibirAvatar,
  flHeaderAzul,
  color,
}: Props) {
  const {colors} = useTemaService();
  if (flExibirVoltar)
    return (
      <View style={styles.voltar}>
        <BotaoBarra icon="chevron-left" label="Voltar" color={color} onPress={() => onVoltar()} />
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
