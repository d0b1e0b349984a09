import {Image, StyleSheet, useWindowDimensions, View} from 'react-native';

import type {PainelInformacoesCurso} from '../../../api/gateway/captacaoTypes';
import {larguraDaTela} from '../../../shared/screens/larguraDaTela';
import {IconeVetorial} from './IconeVetorial';

/** What the course is praised for, in up to three pictures. */
export function IconesDeDestaque({painel}: {painel: PainelInformacoesCurso}) {
  const largura = Math.min(useWindowDimensions().width, larguraDaTela.maxWidth);
  const enderecos = [painel.lkIconDestaque01, painel.lkIconDestaque02, painel.lkIconDestaque03].filter(
    Boolean,
  );
  if (!enderecos.length) return null;
  return (
    <View style={styles.linha}>
      {enderecos.map((endereco, posicao) =>
        String(endereco).endsWith('.svg') ? (
          <IconeVetorial key={posicao} endereco={String(endereco)} />
        ) : (
          <Image
            key={posicao}
            source={{uri: String(endereco)}}
            resizeMode="contain"
            style={{width: largura / 5.5, height: largura / 6.5}}
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'center'},
});
