/*
 * Lays the shortcuts out in rows of `porLinha`, one row when collapsed and as many as needed when
 * expanded. It takes everything from its props and skips a render if none of them changed by
 * reference.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import type {MenuItem} from '@/navigation/menu/MenuItem';
import {AtalhoComponent} from './AtalhoComponent';
import type {AtalhosHome} from './atalhos';
import {type MedidasAtalhos, tamanhoAtalho} from './medidas';

interface Props {
  atalhos: AtalhosHome;
  medidas: MedidasAtalhos;
  flExpandido: boolean;
  nrCobrancas: number;
}

/**
 * Title and action are tested one by one, and one match is enough. "Financeiro" matches, but a
 * text that also contains "acordo" doesn't.
 */
const isFinanceiro = ({title, action}: MenuItem) =>
  [title, action].some(texto => /^(?!.*acordo).*financeiro/i.test(texto));

export const LinhasAtalhosComponent = memo(function LinhasAtalhos(props: Props) {
  const {atalhos, medidas, flExpandido, nrCobrancas} = props;
  const {porLinha} = medidas;
  const qtLinhas = flExpandido ? Math.ceil(atalhos.length / porLinha) : 1;
  // Empty views fill the last row, or `space-between` would spread its few shortcuts apart. Twelve
  // shortcuts at 5 per row give 3 rows and 3 fillers; collapsed, 5 - 12 is negative and becomes 0.
  const vazios = Math.max(qtLinhas * porLinha - atalhos.length, 0);
  return (
    <View testID="atalhos" style={styles.linhas}>
      {Array.from({length: qtLinhas}, (_, linha) => (
        <View key={linha} style={styles.linha}>
          {atalhos.slice(linha * porLinha, (linha + 1) * porLinha).map(menu => (
            <AtalhoComponent
              key={menu.id}
              menu={menu}
              medidas={medidas}
              nrCobrancas={isFinanceiro(menu) ? nrCobrancas : 0}
            />
          ))}
          {linha === qtLinhas - 1 &&
            Array.from({length: vazios}, (_, vazio) => <View key={vazio} style={tamanhoAtalho(medidas)} />)}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  linhas: {gap: 10},
  linha: {flexDirection: 'row', justifyContent: 'space-between'},
});
