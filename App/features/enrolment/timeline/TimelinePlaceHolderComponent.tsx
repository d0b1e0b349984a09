/*
 * Draws loading blocks in the rough shape of three steps, each with a round mark beside a title
 * and its detail lines. A screen reader gets the whole as one progress bar labelled "Carregando",
 * not block by block.
 */
import {StyleSheet, View} from 'react-native';

import {LoadingBlock} from '@/shared/lists/LoadingBlock';

/**
 * Detail blocks per step: 1, 2 and 1 make three steps with four detail blocks in all.
 */
const DETALHES = [1, 2, 1];

export const TimelinePlaceHolderComponent = () => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel="Carregando" style={styles.etapas}>
    {DETALHES.map((quantos, etapa) => (
      <View key={etapa} style={styles.etapa}>
        <LoadingBlock style={styles.marca} />
        <View style={styles.textos}>
          <LoadingBlock style={styles.titulo} />
          {Array.from({length: quantos}, (_, detalhe) => (
            <LoadingBlock key={detalhe} style={styles.detalhe} />
          ))}
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  etapas: {gap: 32, opacity: 0.6},
  etapa: {flexDirection: 'row', gap: 12},
  marca: {width: 20, height: 20, borderRadius: 10},
  textos: {flex: 1, gap: 12},
  titulo: {height: 30, maxWidth: '80%', borderRadius: 4},
  detalhe: {height: 30, width: 150, borderRadius: 4},
});
