/*
 * Draws the row of like, dislike, copy-link and open-link buttons for the class being played. The
 * handlers come from the player's context and the current vote from a selector, so the buttons
 * hold no state of their own.
 */
import {StyleSheet, View} from 'react-native';

import {useAulaEmVigor, usePlayerDaAula} from '../state/PlayerDaAula';
import {BotaoDeAcao} from './BotaoDeAcao';

export function AcoesDaAula() {
  const {onCurtir, onNaoCurtir, onAbrirLinkNavegador} = usePlayerDaAula();
  // Compared strictly with true and false below, so a class without a vote (undefined or null)
  // marks neither thumb.
  const curtiu = useAulaEmVigor(({curtiu}) => curtiu);
  return (
    <View style={styles.linha}>
      <BotaoDeAcao icone="thumb-up" label="curti" flMarcado={curtiu === true} onPress={onCurtir} />
      <BotaoDeAcao icone="thumb-down" label="não curti" flMarcado={curtiu === false} onPress={onNaoCurtir} />
      <BotaoCopiarLink />
      <BotaoDeAcao icone="open-in-new" label="abrir link" onPress={onAbrirLinkNavegador} />
    </View>
  );
}

/**
 * Exported on its own because DetalhesDaAula shows it without the other buttons for classes that
 * aren't CONCEITUAL.
 */
export function BotaoCopiarLink() {
  const {onCopiarLink} = usePlayerDaAula();
  return <BotaoDeAcao icone="content-copy" label="copiar link" onPress={onCopiarLink} />;
}

const styles = StyleSheet.create({linha: {flexDirection: 'row', justifyContent: 'space-evenly'}});
