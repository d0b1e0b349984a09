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

/** The left end of the app bar: the arrow that goes back, or the student's photo and name. */
export function BarStart({flExibirVoltar, onVoltar = goBack, flExibirAvatar, flHeaderAzul, color}: Props) {
  const {colors} = useTemaService();
  const isOnTop = useOnTop();

  const onPress = () => {
    // Ignores the tap if the screen is already closing.
    if (!isOnTop()) return;
    onVoltar();
    // `onVoltar` may have shown something else, such as a question, instead of closing the screen. This blocks
    // touches for a moment, so that the second tap of a quick double tap doesn't answer the question.
    sceneChanged();
  };
  if (flExibirVoltar)
    return (
      <View style={styles.back}>
        <BarButton icon="chevron-left" label="Voltar" color={color} onPress={onPress} />
      </View>
    );
  if (!flExibirAvatar) return null;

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

// Aligns the visible arrow with the bar's margin. The button is wider than the arrow, because it includes the touch
// area.
const styles = StyleSheet.create({back: {marginLeft: -10}});
