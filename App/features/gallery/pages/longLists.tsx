import {useEffect, useState} from 'react';
import {View} from 'react-native';

import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedLista} from '../../../shared/lists/SharedLista';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {Colors} from '../../../theme/Colors';

const SITUACOES = [Colors.green, Colors.amber, Colors.carnation];
const LINHAS = Array.from({length: 1000}, (_, index) => ({
  id: `${index + 1}`,
  nome: `Disciplina ${index + 1}`,
  situacao: SITUACOES[index % 3],
  // Cards of different heights.
  detalhe: 'Turma presencial, encontros às terças e quintas. '.repeat((index % 4) + 1),
}));

/** A list of 1,000 cards that loads again when it is pulled down; the first load fails. */
export default function LongListsPage() {
  const [load, setLoad] = useState(0);
  const [flFetching, setFetching] = useState(true);
  const refresh = () => {
    setFetching(true);
    setLoad(load + 1);
  };
  useEffect(() => {
    const timer = setTimeout(() => setFetching(false), 600);
    return () => clearTimeout(timer);
  }, [load]);
  return (
    <View style={{flex: 1}}>
      <SharedLista
        contentContainerStyle={{padding: 16}}
        dados={load > 0 ? LINHAS : null}
        flFetching={flFetching}
        flFalhou={load === 0 && !flFetching}
        onRefresh={refresh}
        chave={({id}) => id}
        linha={({nome, situacao, detalhe}) => (
          <SharedContainerListagemComponent borderColor={situacao} onPress={refresh}>
            <SharedTextoSpanComponent>{nome}</SharedTextoSpanComponent>
            <SharedTextoCaptionComponent>{detalhe}</SharedTextoCaptionComponent>
          </SharedContainerListagemComponent>
        )}
      />
    </View>
  );
}
