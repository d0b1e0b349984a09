import {Image, StyleSheet, useWindowDimensions, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {useSafeareaService} from '../../../core/device/useSafeareaService';
import {SharedCarouselComponent} from '../../../shared/accordions/SharedCarouselComponent';
import {SharedIconComponent} from '../../../shared/buttons/SharedIconComponent';
import {OverlayWindow} from '../../../shared/sheets/OverlayWindow';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import {useTemaService} from '../../../theme/useTemaService';

const LADOS = [
  {nome: 'Frente da carteirinha', icone: 'chevron-right', dica: 'Arraste para ver o verso'},
  {nome: 'Verso da carteirinha', icone: 'chevron-left', dica: 'Arraste para ver a frente'},
];

interface Props {
  /** Addresses of front and back. */
  lados: string[];
  onFechar: () => void;
}

/** The card over the whole screen; a swipe turns it. */
export function LadosDaCarteirinha({lados, onFechar}: Props) {
  const {colors} = useTemaService();
  const {top, bottom} = useSafeareaService();
  const height = useWindowDimensions().height - top - bottom - BARRA - PONTOS;
  return (
    <OverlayWindow animationType="none" onBack={onFechar}>
      <View
        style={[styles.janela, {backgroundColor: colors.background, paddingTop: top, paddingBottom: bottom}]}>
        <IconButton
          icon="close"
          accessibilityLabel="Fechar"
          iconColor={colors.onSurface}
          style={styles.fechar}
          onPress={onFechar}
        />
        <SharedCarouselComponent
          data={lados}
          autoplay={false}
          loop={false}
          styleContainerPaginacao={styles.pontos}
          customRenderItem={(uri, lado) => (
            <View style={{height}}>
              <Image
                source={{uri}}
                resizeMode="contain"
                accessibilityLabel={LADOS[lado].nome}
                style={styles.imagem}
              />
              <View style={styles.dica}>
                <SharedIconComponent
                  type="MaterialCommunityIcons"
                  name={LADOS[lado].icone}
                  size={28}
                  color={colors.onSurface}
                />
                <SharedTextoBody1Component style={styles.texto}>{LADOS[lado].dica}</SharedTextoBody1Component>
              </View>
            </View>
          )}
        />
      </View>
    </OverlayWindow>
  );
}

const BARRA = 48;
const PONTOS = 40;

const styles = StyleSheet.create({
  janela: {flex: 1},
  fechar: {alignSelf: 'flex-end', width: BARRA, height: BARRA, margin: 0},
  imagem: {flex: 1, width: '100%'},
  dica: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 10},
  texto: {flexShrink: 1},
  pontos: {height: PONTOS, paddingVertical: 10},
});
