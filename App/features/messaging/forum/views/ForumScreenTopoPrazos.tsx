/*
 * Draws a strip with one centred line per deadline of the topic, each worded by `textoDoPrazo`.
 */
import {StyleSheet, View} from 'react-native';

import type {PrazoTopico, Topico} from '@/api/main/forumTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {textoDoPrazo} from '../posts/regrasDoPost';

export function ForumScreenTopoPrazos({topicoPrazo}: {topicoPrazo: Topico['prazoTopicoList']}) {
  const prazos = recordsOf<PrazoTopico>(topicoPrazo);
  // Without this the padded strip would appear as an empty coloured band.
  if (!prazos.length) return null;
  return (
    <View style={styles.faixa}>
      {prazos.map(prazo => (
        <SharedTextoSpanComponent key={prazo.id} textAlign="center" style={styles.texto}>
          {textoDoPrazo(prazo, ' - ')}
        </SharedTextoSpanComponent>
      ))}
    </View>
  );
}

/**
 * Both colours are fixed, so the text keeps its contrast with the strip whatever the theme.
 */
const styles = StyleSheet.create({
  faixa: {padding: 10, borderRadius: 5, backgroundColor: Colors.linkWater},
  texto: {color: Colors.jellyBean},
});
