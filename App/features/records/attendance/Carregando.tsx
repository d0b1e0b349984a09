/*
 * Pairs a spinner with a waiting text, with the text component's icon turned off so that only the
 * spinner draws attention.
 */
import {View} from 'react-native';

import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';

export const Carregando = () => (
  <View style={{paddingVertical: 20}}>
    <SharedActivityIndicatorComponent />
    <SemConteudoComponent texto="Carregando..." exibirIcone={false} />
  </View>
);
