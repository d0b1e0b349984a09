/*
 * Shows a student's progress in a subject on two tabs, one with totals and one with the single
 * activities. The subject's short name goes to the state hook, which returns the load and the
 * handling of card presses. LoadedContent deals with waiting and failure and hands the loaded data
 * to Abas, which keeps the active tab. The same component serves as a screen and as the content of
 * a sheet.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {isSameId} from '@/core/texts/isSameId';
import {SharedToggleComponent} from '@/shared/buttons/SharedToggleComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import type {DisciplinaAberta} from '../public/DisciplinaContext';
import {CartaoAcompanhamento} from './CartaoAcompanhamento';
import {CartaoGeral} from './CartaoGeral';
import {useAcompanhamentoDisciplinaState} from './useAcompanhamentoDisciplinaState';

interface Props extends Partial<Pick<BottomSheetContentProps, 'rbSheetRef'>> {
  disciplina?: DisciplinaAberta;
  /** Set if this is a screen of its own, not the content of a sheet. */
  route?: {params?: {disciplina?: DisciplinaAberta}};
}

export default function AcompanhamentoDisciplinaScreen({disciplina, route, rbSheetRef}: Props) {
  // The subject from the route wins over the one from the props, so both ways of opening end in
  // the same name.
  const cdShortname = (route?.params?.disciplina ?? disciplina)?.cdShortname ?? '';
  const {carga, ...atividades} = useAcompanhamentoDisciplinaState(cdShortname, rbSheetRef);
  // During a fetch the data is withheld from LoadedContent, so figures of an earlier load are not
  // passed on as if they were current.
  return (
    <View style={styles.conteudo}>
      <LoadedContent
        load={carga.flFetching ? {...carga, data: undefined} : carga}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        defaultFailureText="Não foi possível carregar as informações.">
        {dados => <Abas {...dados} {...atividades} />}
      </LoadedContent>
    </View>
  );
}

type State = ReturnType<typeof useAcompanhamentoDisciplinaState>;
/**
 * Derived from the hook, so a change in what it returns shows up here as a type error.
 */
type AbasProps = NonNullable<State['carga']['data']> & Pick<State, 'idQuestionarioFetching' | 'onCardPress'>;

function Abas({geral, atividades, idQuestionarioFetching, onCardPress}: AbasProps) {
  // Starts at 0, the general tab, whenever Abas is mounted again.
  const [abaAtiva, setAbaAtiva] = useState(0);
  // Value 1 shows the activities and any other value the totals. Only the card whose id matches
  // idQuestionarioFetching is marked as opening.
  return (
    <>
      <SharedToggleComponent
        dsLabelPrimario={'Acompanhamento\ngeral'}
        dsLabelSecundario="Atividades"
        onChange={setAbaAtiva}
      />
      <SharedEspacoVerticalComponent />
      {abaAtiva === 1
        ? atividades.map(atividade => (
            <CartaoAcompanhamento
              key={atividade.id}
              atividade={atividade}
              flAbrindo={isSameId(atividade.id, idQuestionarioFetching)}
              onPress={() => void onCardPress(atividade)}
            />
          ))
        : geral.map((total, posicao) => <CartaoGeral key={posicao} total={total} />)}
    </>
  );
}

const styles = StyleSheet.create({conteudo: {padding: 10}});
