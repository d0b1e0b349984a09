/*
 * Draws the icon of a payment option from its letter, at one size for all: `P` and `N` have their
 * own drawings, the others a named icon.
 */
import {StyleSheet, View} from 'react-native';

import {LogoNupay} from '@/Assets/Graphics/Images/financeiro/LogoNupay';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SvgComponent} from '../../pix/SimboloPix';
import type {Sigla} from '../formasDePagamento';

const TAMANHO = 28;
/**
 * Has no `P` or `N` because `desenho` returns for those before reading it. Any further `Sigla`
 * needs an entry here or its own branch there.
 */
const NOMES = {
  C: 'credit-card-multiple',
  D: 'credit-card-multiple-outline',
  B: 'barcode',
  BA: 'barcode',
};

export function IconeDaOpcao({letra}: {letra: Sigla}) {
  return <View style={styles.icone}>{desenho(letra)}</View>;
}

function desenho(letra: Sigla) {
  if (letra === 'P') return <SvgComponent width={TAMANHO} height={TAMANHO} fill="#00bdae" />;
  if (letra === 'N') return <LogoNupay width={TAMANHO} height={TAMANHO} />;
  return <SharedIconComponent type="MaterialCommunityIcons" name={NOMES[letra]} size={TAMANHO} />;
}

const styles = StyleSheet.create({icone: {marginRight: 8}});
