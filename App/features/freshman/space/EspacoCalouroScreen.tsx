/*
 * Puts the sections of the screen together in one scrolling column, with the rating below them in
 * the tree and outside the scrolling part. The interactions are loaded once and handed to both
 * video sections and to the rating, so these work on the same data and a new fetch by one of them
 * concerns the others too.
 */
import {ScrollView, StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {EspacoCalouroAcessoRapidoComponent} from '../cards/EspacoCalouroAcessoRapidoComponent';
import {EspacoCalouroDiferenciaisComponent} from '../cards/EspacoCalouroDiferenciaisComponent';
import {EspacoCalouroDetalhesComponent} from '../details/EspacoCalouroDetalhesComponent';
import {EspacoCalouroAvaliacaoComponent} from '../satisfaction/EspacoCalouroAvaliacaoComponent';
import {EspacoCalouroAtalhosComponent} from '../stories/EspacoCalouroAtalhosComponent';
import {ambientacoes, conteudosPedagogicos} from '../videos/conteudos';
import {EspacoCalouroVideosComponent} from '../videos/EspacoCalouroVideosComponent';
import {EspacoCalouroCores} from './EspacoCalouroCores';
import {EspacoCalouroHeaderComponent} from './EspacoCalouroHeaderComponent';
import {useEspacoCalouroScreenState} from './useEspacoCalouroScreenState';

/**
 * The route may come without params; then the opening is logged without an origin.
 */
export default function EspacoCalouroScreen({route}: ScreenProps<'EspacoCalouroScreen'>) {
  const {interacoes} = useEspacoCalouroScreenState(route.params?.origem);
  return (
    <View style={styles.tela}>
      <ScrollView>
        <EspacoCalouroHeaderComponent />
        <EspacoCalouroAtalhosComponent />
        <EspacoCalouroVideosComponent titulo="Ambientação" videos={ambientacoes} interacoes={interacoes} />
        <EspacoCalouroDetalhesComponent />
        <EspacoCalouroDiferenciaisComponent />
        <EspacoCalouroVideosComponent
          titulo="Conteúdos pedagógicos"
          videos={conteudosPedagogicos}
          interacoes={interacoes}
        />
        <EspacoCalouroAcessoRapidoComponent />
      </ScrollView>
      <EspacoCalouroAvaliacaoComponent interacoes={interacoes} />
    </View>
  );
}

/**
 * The flex of 1 gives the scroll view a limited height, which it needs in order to scroll.
 */
const styles = StyleSheet.create({tela: {flex: 1, backgroundColor: EspacoCalouroCores.background}});
