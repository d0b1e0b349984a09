/*
 * Four blocks, 80 high like a short card, that stand in for the charges while they load and there
 * is nothing to list yet.
 */
import {StyleSheet} from 'react-native';

import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {repeat} from '@/shared/lists/repeat';

export const FinanceiroPagamentoPlaceHolderComponent = () => (
  <LoadingArea>
    {repeat(4, cartao => (
      <LoadingBlock key={cartao} style={styles.cartao} />
    ))}
  </LoadingArea>
);

const styles = StyleSheet.create({cartao: {height: 80, borderRadius: 5, marginBottom: 10}});
