/*
 * Shows the user's coupon in one of three states: placeholders during the search, a button to
 * generate a coupon when there is none, or the code with buttons to share it and to follow the
 * referrals. `usePalvincoScreenState` holds the data and the actions; a generated code changes
 * `dsCupom`, which by itself leads to the third state.
 */
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedRetanguloPlaceHolderComponent} from '@/shared/lists/SharedRetanguloPlaceHolderComponent';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {SharedTituloDescricaoColunaPlaceHolderComponent} from '@/shared/lists/SharedTituloDescricaoColunaPlaceHolderComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {usePalvincoScreenState} from './usePalvincoScreenState';

/**
 * The user is passed on to the search as it is, also when it is an empty text.
 */
export function MeuCupom({cdUsuario}: {cdUsuario: string}) {
  const {dsCupom, flBuscandoCupons, flGerandoCupom, ...acoes} = usePalvincoScreenState(cdUsuario);
  // This test must come before the one for `dsCupom`, which is also empty while the first search
  // is running. Otherwise the button to generate would appear before it is known whether a coupon
  // exists.
  if (flBuscandoCupons) {
    return (
      <View style={styles.bloco}>
        <SharedTextoLinhaUnicaPlaceHolderComponent />
        <SharedRetanguloPlaceHolderComponent />
        <SharedTituloDescricaoColunaPlaceHolderComponent />
      </View>
    );
  }
  // An empty code counts as no coupon, also when the search found a row without one. After a
  // refusal `dsCupom` stays empty, so the button remains for another attempt.
  if (!dsCupom) {
    return (
      <View style={styles.bloco}>
        <Titulo>Gere seu código de desconto aqui</Titulo>
        <SharedButtonComponent loading={flGerandoCupom} onPress={() => void acoes.onGerarCupomPress()}>
          Gerar cupom
        </SharedButtonComponent>
      </View>
    );
  }
  // The code is selectable, so it can be copied without the share button.
  return (
    <View style={styles.bloco}>
      <Titulo>{'Meu código de \ndesconto'}</Titulo>
      <View style={styles.cupom}>
        <SharedTextoH5Component selectable textAlign="center" style={styles.codigo}>
          {dsCupom}
        </SharedTextoH5Component>
      </View>
      <SharedButtonComponent onPress={acoes.onAcompanheIndicacoesPress}>
        Acompanhe suas indicações
      </SharedButtonComponent>
      <TouchableDebounce onPress={acoes.onCompartilharPress} style={styles.compartilhar}>
        <SharedTextoSpanComponent textAlign="center" style={styles.textoCompartilhar}>
          {'Clique aqui para compartilhar com quem quiser '}
        </SharedTextoSpanComponent>
        <SharedIconComponent type="MaterialCommunityIcons" name="share-variant" size={20} />
      </TouchableDebounce>
    </View>
  );
}

/**
 * Although defined below `MeuCupom`, it is ready in time, because it is read at rendering and not
 * while the module loads.
 */
const Titulo = ({children}: {children: string}) => (
  <SharedTextoH5Component accessibilityRole="header" textAlign="center" style={styles.titulo}>
    {children}
  </SharedTextoH5Component>
);

/**
 * On wide screens the block stops at 480 and is centred. `flexShrink` makes the share text wrap
 * instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  bloco: {width: '100%', maxWidth: 480, alignSelf: 'center', padding: 20, gap: 16},
  titulo: {fontWeight: 'bold'},
  cupom: {borderRadius: 10, padding: 14, backgroundColor: Colors.whiteIce},
  codigo: {color: Colors.cello, fontWeight: 'bold'},
  compartilhar: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  textoCompartilhar: {flexShrink: 1},
});
