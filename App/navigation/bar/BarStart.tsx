/*
 * Draws the left end of the app bar: a back button, or else the avatar of the signed-in user, or
 * nothing. A press on the back button first asks whether the screen is still on top, then runs
 * `onVoltar`, and reports the changed scene last.
 */
import {StyleSheet, View} from 'react-native';

import {useOnTop} from '@/core/hooks/useOnTop';
import {goBack} from '@/core/navigation/goBack';
import {sceneChanged} from '@/core/platform/scene';
import {SharedAvatarUsuarioLogadoComponent} from '@/shared/avatar/SharedAvatarUsuarioLogadoComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {BarButton} from './BarButton';
import type {HeaderComponentProps} from './HeaderComponent';

type Props = Pick<HeaderComponentProps, 'flExibirVoltar' | 'onVoltar' | 'flExibirAvatar' | 'flHeaderAzul'> & {
  color: string;
};

export function BarStart({flExibirVoltar, onVoltar = goBack, flExibirAvatar, flHeaderAzul, color}: Props) {
  const {colors} = useTemaService();
  const isOnTop = useOnTop();

  const onPress = () => {
    // The screen may already be closing.
    if (!isOnTop()) return;
    onVoltar();
    // `onVoltar` may have opened a question, which the second tap of a quick double tap must not answer.
    sceneChanged();
  };
  // The back button wins: with both flags set, the avatar isn't drawn. The hooks are called above
  // this return, because React needs the same hooks on each render.
  if (flExibirVoltar)
    return (
      <View style={styles.back}>
        <BarButton icon="chevron-left" label="Voltar" color={color} onPress={onPress} />
      </View>
    );
  if (!flExibirAvatar) return null;

  // With `flHeaderAzul`, text and border are white on cello, otherwise cello on white. Dark mode
  // uses neither pair.
  const [foreground, background] = flHeaderAzul ? [Colors.white, Colors.cello] : [Colors.cello, Colors.white];
  const lightLook = {
    style: {borderWidth: 1, borderColor: foreground, color: foreground, backgroundColor: background},
    dadosUsuarioStyle: {color: foreground},
  };
  return (
    <SharedAvatarUsuarioLogadoComponent
      flMiniAvatar
      flExibirDadosUsuario
      {...(colors.isDarkMode ? undefined : lightLook)}
    />
  );
}

// The button is wider than its visible arrow.
const styles = StyleSheet.create({back: {marginLeft: -10}});
