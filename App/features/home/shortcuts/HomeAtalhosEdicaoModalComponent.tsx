/*
 * Shows the window in which the student drags the shortcuts into another order or restores the
 * default one. The state hook reads the stored order and returns the list with its two handlers,
 * and `ListaReordenavel` draws the rows and reports each move. A change is saved as soon as it is
 * made, so there is no save button, and closing by the backdrop, the cross or the back action only
 * calls `onDismiss`.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {overlayBackdrop, OverlayWindow} from '@/shared/sheets/OverlayWindow';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import {ListaReordenavel} from './ListaReordenavel';
import {type EdicaoAtalhos, useHomeAtalhosEdicaoState} from './useHomeAtalhosEdicaoState';

/**
 * Everything but `onDismiss` goes unchanged to the state hook, so a new field in `EdicaoAtalhos`
 * needs no change here.
 */
interface Props extends EdicaoAtalhos {
  onDismiss: () => void;
}

export function HomeAtalhosEdicaoModalComponent({onDismiss, ...edicao}: Props) {
  const {colors} = useTemaService();
  const {atalhos, flFetching, onMover, onRestaurarPadraoPress} = useHomeAtalhosEdicaoState(edicao);
  // Nothing appears until the stored order has been read. Otherwise a drag could start on the
  // previous order and be cut off when the list that was read replaces it.
  if (flFetching) return null;
  return (
    <OverlayWindow animationType="fade" onBack={onDismiss}>
      <View style={styles.janela}>
        <Pressable
          accessibilityLabel="Fechar"
          style={[StyleSheet.absoluteFill, {backgroundColor: overlayBackdrop}]}
          onPress={onDismiss}
        />
        <View style={[styles.cartao, {backgroundColor: colors.surface}]}>
          <ListaReordenavel
            atalhos={atalhos}
            onMover={onMover}
            topo={
              <View style={styles.topo}>
                <View style={styles.titulo}>
                  <SharedTituloTelaComponent
                    dsTitulo="Editar atalhos"
                    dsSubtitulo="Clique e arraste através do ícone para alterar a posição dos itens na tela inicial"
                    flAdicionarPadding={false}
                  />
                  <TouchableDebounce onPress={onRestaurarPadraoPress} style={styles.restaurar}>
                    <SharedTextoCaptionComponent style={[styles.link, {color: colors.onSurface}]}>
                      Restaurar padrão
                    </SharedTextoCaptionComponent>
                  </TouchableDebounce>
                </View>
                <IconButton
                  icon="close"
                  size={moderateScale(20)}
                  iconColor={colors.onSurface}
                  accessibilityLabel="Fechar"
                  style={styles.fechar}
                  onPress={onDismiss}
                />
              </View>
            }
          />
        </View>
      </View>
    </OverlayWindow>
  );
}

/**
 * `flexShrink` keeps the card within the padded window, so a long list scrolls inside it, while a
 * short one leaves the card only as high as its content.
 */
const styles = StyleSheet.create({
  janela: {flex: 1, justifyContent: 'center', paddingHorizontal: 30, paddingVertical: 40},
  cartao: {flexShrink: 1, borderRadius: 10, overflow: 'hidden'},
  topo: {flexDirection: 'row', paddingLeft: 20, paddingTop: 20},
  titulo: {flex: 1},
  restaurar: {alignSelf: 'flex-start'},
  link: {textDecorationLine: 'underline'},
  fechar: {width: 48, height: 48, margin: 0, marginTop: -10},
});
