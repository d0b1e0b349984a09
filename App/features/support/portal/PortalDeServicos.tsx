import {StyleSheet, useWindowDimensions, View} from 'react-native';

import type {Load} from '../../../core/hooks/useLoad';
import {SharedActivityIndicatorComponent} from '../../../shared/lists/SharedActivityIndicatorComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTextoH3Component} from '../../../shared/texts/SharedTextoH3Component';
import {CustomWebView} from '../../../shared/web/CustomWebView';
import {Colors} from '../../../theme/Colors';
import {corLegivel} from '../../../theme/corLegivel';
import {useTemaService} from '../../../theme/useTemaService';
import {TextoPequeno} from '../TextoPequeno';

/**
 * The app bar, and below the page a stretch on which a finger moves the screen: a touch on the page itself scrolls
 * nothing but that, and whatever of it doesn't fit in the window is out of reach.
 */
const FORA_DA_PAGINA = 160;

interface Props {
  titulo: string;
  /** The address of the portal's page. */
  carga: Load<string>;
}

/** A page of the workflow platform's student portal, which scrolls within the screen. */
export function PortalDeServicos({titulo, carga}: Props) {
  const {colors} = useTemaService();
  const {width, height} = useWindowDimensions();
  return (
    <Tela flLarguraTotal style={styles.tela}>
      <SharedTextoH3Component accessibilityRole="header">{titulo}</SharedTextoH3Component>
      <TextoPequeno>
        Escolha o(s) serviço(s) que deseja solicitar, atentando para as diferentes modalidades e pagamentos.
      </TextoPequeno>
      {carga.flFetching ? (
        <View style={styles.carregando}>
          <SharedActivityIndicatorComponent color={corLegivel(Colors.cello, colors)} />
          <TextoPequeno>Carregando seus serviços...</TextoPequeno>
        </View>
      ) : (
        <Conteudo carga={carga} textoFalha="Não foi possível carregar as informações.">
          {uri => (
            <View style={{height: Math.min(width + 180, height - FORA_DA_PAGINA)}}>
              {/* Hours later the address no longer opens the portal. */}
              <CustomWebView source={{uri}} nestedScrollEnabled onRecarregar={() => void carga.fetch()} />
            </View>
          )}
        </Conteudo>
      )}
      {colors.isDarkMode && (
        <TextoPequeno>Este serviço é externo e pode não se adequar corretamente no modo escuro</TextoPequeno>
      )}
    </Tela>
  );
}

const styles = StyleSheet.create({
  tela: {padding: 20, gap: 10},
  carregando: {alignItems: 'center', gap: 10, padding: 20},
});
