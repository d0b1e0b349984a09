/*
 * Draws the bar that opens the rating form in a bottom sheet. The form's state is held here by the
 * hook and reaches the sheet's content through `componentProps`, so it doesn't depend on that
 * content being mounted.
 */
import {useRef} from 'react';
import {TouchableOpacity} from 'react-native';
import {Text} from 'react-native-paper';

import type {InteracoesEspacoCalouro} from '@/api/main/ensino/espacoCalouro';
import type {Load} from '@/core/hooks/useLoad';
import {MENU_BUTTON_HEIGHT} from '@/shared/screens/menuSpace';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import {espacoCalouroLog} from '../space/espacoCalouroLog';
import {PADDING_HORIZONTAL} from '../space/medidas';
import {EspacoCalouroAvaliacaoConteudoComponent} from './EspacoCalouroAvaliacaoConteudoComponent';
import {useEspacoCalouroAvaliacaoComponentState} from './useEspacoCalouroAvaliacaoComponentState';

/**
 * `interacoes` goes straight to the hook; the bar itself looks the same whatever the state of that
 * load. `closeOnDragDown` is off, so dragging down over the form doesn't close it.
 */
export function EspacoCalouroAvaliacaoComponent({interacoes}: {interacoes: Load<InteracoesEspacoCalouro>}) {
  const avaliacao = useEspacoCalouroAvaliacaoComponentState(interacoes);
  // Empty until the sheet is mounted, hence the optional call on press.
  const folha = useRef<BottomSheetRef>(null);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={() => {
          folha.current?.open();
          // Logged on each press of the bar, so reopening the sheet counts again.
          espacoCalouroLog.inicioAvaliacao();
        }}
        style={styles.barra}>
        <Text style={styles.titulo}>AVALIE SUA EXPERIÊNCIA</Text>
      </TouchableOpacity>
      <SharedBottomSheetComponent
        ref={folha}
        component={EspacoCalouroAvaliacaoConteudoComponent}
        componentProps={avaliacao}
        bottomSheetProps={{flBorderRadius: true, closeOnDragDown: false, fundo: EspacoCalouroCores.branco}}
      />
    </>
  );
}

/**
 * `minHeight` and the vertical padding let the bar grow when the title wraps or the font is
 * enlarged.
 */
const styles = ScaledSheet.create({
  barra: {
    justifyContent: 'center',
    minHeight: 72,
    paddingVertical: 12,
    paddingLeft: PADDING_HORIZONTAL,
    // Room for the menu button, which lies at this end of the bar.
    paddingRight: MENU_BUTTON_HEIGHT,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: EspacoCalouroCores.vinhoAvaliacao,
  },
  titulo: {
    color: EspacoCalouroCores.branco,
    fontFamily: Fonts.type.montserratBold,
    fontSize: '16@ms',
    textAlign: 'center',
  },
});
