/*
 * Shows the entries of `diferenciais` as a row of picture cards under a heading and sends each
 * press to `abrirCartao`.
 */
import {StyleSheet, View} from 'react-native';

import {SnapList} from '@/shared/lists/SnapList';
import {EspacoCalouroSecao} from '../space/EspacoCalouroSecao';
import {CARD_ESPACO, DIFERENCIAIS_CARD_LARGURA} from '../space/medidas';
import {abrirCartao} from './abrirCartao';
import {diferenciais} from './cartoes';
import {EspacoCalouroDiferenciaisCardComponent} from './EspacoCalouroDiferenciaisCardComponent';

/**
 * `cardWidth` and `gap` tell the list the measures of a card, while the height comes from the card
 * itself. The section name passed on press is the one that gets logged.
 */
export const EspacoCalouroDiferenciaisComponent = () => (
  <EspacoCalouroSecao titulo="Diferenciais da Drovenalia">
    <View style={styles.lista}>
      <SnapList
        items={diferenciais}
        keyOf={({id}) => id}
        cardWidth={DIFERENCIAIS_CARD_LARGURA}
        gap={CARD_ESPACO}
        card={diferencial => (
          <EspacoCalouroDiferenciaisCardComponent
            {...diferencial}
            onPress={() => abrirCartao('DIFERENCIAIS', diferencial)}
          />
        )}
      />
    </View>
  </EspacoCalouroSecao>
);

const styles = StyleSheet.create({lista: {marginTop: 24}});
