/*
 * Shows a portal page inside the app, under a title and a short instruction, from a load that the
 * calling screen owns. While the address is being fetched an indicator stands in place of the
 * page; afterwards LoadedContent gets the load and draws the web view once there is an address. A
 * reload from the web view goes back to the load's fetch, so it yields a new address and not a
 * second visit to the old one.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import type {Load} from '@/core/hooks/useLoad';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoH3Component} from '@/shared/texts/SharedTextoH3Component';
import {CustomWebView} from '@/shared/web/CustomWebView';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {TextoPequeno} from '../TextoPequeno';

/** Left free around the web page, because a finger on the page scrolls only the page, not the screen. */
const FORA_DA_PAGINA = 160;

interface Props {
  titulo: string;
  /**
   * The whole load is needed, not just its address: its fetching flag chooses the branch and its
   * fetch serves the reload.
   */
  carga: Load<string>;
}

/**
 * The web view leaves the tree whenever flFetching turns true, so a new fetch of the load discards
 * the page and whatever was typed into it.
 */
export function PortalDeServicos({titulo, carga}: Props) {
  const {colors} = useTemaService();
  // Both sizes limit the page's height. A window of 400 by 800 gives min(580, 640) = 580; turned
  // to 800 by 400 it gives min(980, 240) = 240, which keeps a strip of the screen free to scroll
  // by.
  const {width, height} = useWindowDimensions();
  return (
    <ScreenFrame isFullWidth style={styles.tela}>
      <SharedTextoH3Component accessibilityRole="header">{titulo}</SharedTextoH3Component>
      <TextoPequeno>
        Escolha o(s) serviço(s) que deseja solicitar, atentando para as diferentes modalidades e pagamentos.
      </TextoPequeno>
      {carga.flFetching ? (
        <View style={styles.carregando}>
          <SharedActivityIndicatorComponent color={readableColor(Colors.cello, colors)} />
          <TextoPequeno>Carregando seus serviços...</TextoPequeno>
        </View>
      ) : (
        <LoadedContent load={carga} defaultFailureText="Não foi possível carregar as informações.">
          {uri => (
            <View style={{height: Math.min(width + 180, height - FORA_DA_PAGINA)}}>
              {/* The address stops working after some hours. */}
              <CustomWebView source={{uri}} nestedScrollEnabled onReload={() => void carga.fetch()} />
            </View>
          )}
        </LoadedContent>
      )}
      {colors.isDarkMode && (
        <TextoPequeno>Este serviço é externo e pode não se adequar corretamente no modo escuro</TextoPequeno>
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  tela: {padding: 20, gap: 10},
  carregando: {alignItems: 'center', gap: 10, padding: 20},
});
