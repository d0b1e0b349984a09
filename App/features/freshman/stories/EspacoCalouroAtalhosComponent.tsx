/*
 * Shows the row of round shortcuts over a soft glow and opens the story cards at the one that was
 * pressed. The same list feeds the row and the window, so a position in one is valid in the other.
 * That position is the sole state: while it is undefined, the window isn't mounted, and each
 * opening starts afresh with its own first card.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import Svg, {Defs, RadialGradient, Rect, Stop} from 'react-native-svg';

import {links} from '@/core/platform/phone/links';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import {espacoCalouroLog} from '../space/espacoCalouroLog';
import {PADDING_HORIZONTAL} from '../space/medidas';
import {atalhos} from './atalhos';
import {EspacoCalouroFakeStoriesComponent} from './EspacoCalouroFakeStoriesComponent';
import {EspacoCalouroStoriesModalComponent} from './EspacoCalouroStoriesModalComponent';

export function EspacoCalouroAtalhosComponent() {
  const [aberto, setAberto] = useState<number>();
  return (
    <View style={styles.faixa}>
      {brilho}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.lista}>
        {atalhos.map((atalho, posicao) => (
          <EspacoCalouroFakeStoriesComponent
            key={atalho.id}
            titulo={atalho.titulo}
            imagem={atalho.imagem}
            onPress={() => {
              setAberto(posicao);
              espacoCalouroLog.clicouAtalho(atalho);
            }}
          />
        ))}
      </ScrollView>
      {aberto !== undefined && (
        <EspacoCalouroStoriesModalComponent
          itens={atalhos}
          indiceInicial={aberto}
          onFechar={() => setAberto(undefined)}
          onLinkPress={(atalho, link) => {
            // Logged before the link opens, since that may take the student out of the app.
            espacoCalouroLog.clicouCard('ATALHO', atalho);
            void links.open(link);
          }}
        />
      )}
    </View>
  );
}

const {azulBrand, background, fundoAtalhos} = EspacoCalouroCores;

/**
 * Made once, as it depends on no props. It lies behind the shortcuts because it is drawn before
 * them.
 */
const brilho = (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
    <Defs>
      <RadialGradient id="brilho" cx="50%" cy="0%" rx="70%" ry="100%" fx="50%" fy="0%">
        <Stop offset="0" stopColor={azulBrand} stopOpacity={0.35} />
        <Stop offset="1" stopColor={background} stopOpacity={0} />
      </RadialGradient>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#brilho)" />
  </Svg>
);

/**
 * In lista, flexGrow lets a few shortcuts sit in the middle of a wide screen, while a longer row
 * still scrolls.
 */
const styles = StyleSheet.create({
  faixa: {backgroundColor: fundoAtalhos, overflow: 'hidden'},
  lista: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 24,
    paddingVertical: 24,
    paddingHorizontal: PADDING_HORIZONTAL,
  },
});
