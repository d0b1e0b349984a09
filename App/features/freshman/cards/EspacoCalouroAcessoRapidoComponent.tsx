/*
 * Shows the entries of `acessosRapidos` as a row of cards under a heading and sends each press to
 * `abrirCartao`.
 */
import {StyleSheet, View} from 'react-native';

import {SnapList} from '@/shared/lists/SnapList';
import {EspacoCalouroSecao} from '../space/EspacoCalouroSecao';
import {ACESSO_RAPIDO_ESPACO, CARD_LARGURA} from '../space/medidas';
import {abrirCartao} from './abrirCartao';
import {acessosRapidos} from './cartoes';
import {EspacoCalouroAcessoRapidoCardComponent} from './EspacoCalouroAcessoRapidoCardComponent';

/**
 * The spread also hands over `id`, `link` and `tela`, which the card ignores. `abrirCartao` gets
 * the whole entry, because it needs the target as well as the texts.
 */
export const EspacoCalouroAcessoRapidoComponent = () => (
  <EspacoCalouroSecao titulo="Acesso rápido">
    <View style={styles.lista}>
      <SnapList
        items={acessosRapidos}
        keyOf={({id}) => id}
        cardWidth={CARD_LARGURA}
        gap={ACESSO_RAPIDO_ESPACO}
        card={acesso => (
          <EspacoCalouroAcessoRapidoCardComponent
            {...acesso}
            onPress={() => abrirCartao('ACESSO RAPIDO', acesso)}
          />
        )}
      />
    </View>
  </EspacoCalouroSecao>
);

const styles = StyleSheet.create({lista: {marginTop: 24}});
