/*
 * Draws the attendance screen from the state that `usePresencaScreenState` returns. The student
 * picks a subject, which brings up today's class, then ticks its open moments, types the class's
 * token and registers. Two nested load areas keep the steps apart: the outer one waits for the
 * subjects, the inner one for the class of the chosen subject. The screen holds no state of its
 * own, so marks, token and sending all live in the hooks.
 */
import {StyleSheet, View} from 'react-native';

import {screenEvents} from '@/core/log/screenEvents';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {repeat} from '@/shared/lists/repeat';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedTextoIntroPlaceHolderComponent} from '@/shared/lists/SharedTextoIntroPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {isPresente, momentosAbertos, rotuloDaDisciplina} from './presenca';
import {usePresencaScreenState} from './usePresencaScreenState';

const {useLogOpening} = screenEvents('PresencaScreen');

export default function PresencaScreen() {
  useLogOpening();
  const estado = usePresencaScreenState();
  const {disciplinas, disciplinaSelecionada, hoje} = estado;
  // Today's class joins the loads once a subject is chosen. Before that its load has nothing to
  // ask for and would answer with an empty success.
  const cargas = disciplinaSelecionada ? [disciplinas, hoje] : [disciplinas];
  const recarregar = () => Promise.all(cargas.map(({fetch}) => fetch()));
  // The outer area gets `recarregar` as its `fetch`, so a reload from there also covers the class
  // on the screen, while the inner area keeps the class's own `fetch`. The select menu hands over
  // the whole subject as its value, because the hook needs its class code, year and term for the
  // request. A class that was read without a result shows a text of its own, apart from the case
  // where no subject is chosen yet.
  return (
    <ScreenFrame loads={cargas}>
      <SharedTituloTelaComponent
        dsTitulo="Presença"
        dsSubtitulo="Selecione a disciplina abaixo e marque a presença para o momento desejado."
      />
      <LoadedContent
        load={{...disciplinas, fetch: recarregar}}
        placeholder={<SharedTextoIntroPlaceHolderComponent />}
        empty={
          <SemConteudoComponentRefresh
            texto="Não encontramos nenhuma disciplina com aulas em aberto no momento."
            onRefresh={() => void recarregar()}
          />
        }>
        {lista => (
          <View style={styles.pagina}>
            <CustomSelectMenu
              placeholder="Selecione a disciplina"
              data={lista}
              value={disciplinaSelecionada && rotuloDaDisciplina(disciplinaSelecionada)}
              labelExtractor={rotuloDaDisciplina}
              valueExtractor={disciplina => disciplina}
              onChangeText={estado.onSelectDisciplina}
            />
            {disciplinaSelecionada ? (
              <LoadedContent load={hoje} placeholder={<PresencaMomentosPlaceholderComponent />}>
                {({aula}) =>
                  aula ? (
                    <Momentos {...estado} />
                  ) : (
                    <SemConteudoComponent texto="Não encontramos nenhuma aula para esta disciplina." />
                  )
                }
              </LoadedContent>
            ) : (
              <SemConteudoComponent texto="Selecione uma disciplina para registrar presença" />
            )}
          </View>
        )}
      </LoadedContent>
    </ScreenFrame>
  );
}

/**
 * Shows the checkboxes from `dadosAula`, the class with the student's marks, and not from the
 * plain reading in `hoje`, which would lose each tap. The button asks for a token but not for a
 * mark: a registration without marks is sent too, and `fimDoRegistro` judges it afterwards as
 * 'semMarcas'.
 */
function Momentos(estado: ReturnType<typeof usePresencaScreenState>) {
  const {dadosAula, onMarcar, tokenPresenca, setTokenPresenca, isFetching, onRegistrarPresenca} = estado;
  if (!dadosAula?.qtdAulas) return null;
  // The label and key come from the moment's own number, not from its place in the list. If only
  // moments 2 and 4 are open, the boxes read "Momento 2" and "Momento 4".
  return (
    <>
      <View style={styles.momentos}>
        {momentosAbertos(dadosAula).map(({numero, momento}) => (
          <View key={numero} style={styles.momento}>
            <SharedCheckboxComponent
              flUsarContainer
              dsCheckbox={`Momento ${numero}`}
              status={isPresente(momento)}
              onPress={() => onMarcar(numero)}
            />
          </View>
        ))}
      </View>
      <CustomTextInput
        mode="outlined"
        label="Token para registro de presença"
        placeholder="Digite seu Token"
        maxLength={255}
        autoCorrect={false}
        value={tokenPresenca}
        onChangeText={setTokenPresenca}
      />
      <SharedButtonComponent
        mode="contained"
        disabled={!tokenPresenca}
        loading={isFetching}
        onPress={onRegistrarPresenca}>
        Registrar presença
      </SharedButtonComponent>
    </>
  );
}

const PresencaMomentosPlaceholderComponent = () => (
  <LoadingArea>
    {repeat(3, barra => (
      <LoadingBlock key={barra} color="#999" seconds={1} style={styles.barra} />
    ))}
  </LoadingArea>
);

/**
 * Half the width for each moment, with wrapping, puts two in a row, so five open moments take
 * three rows.
 */
const styles = StyleSheet.create({
  pagina: {gap: 20},
  momentos: {flexDirection: 'row', flexWrap: 'wrap'},
  momento: {width: '50%'},
  barra: {height: 24, borderRadius: 5, marginBottom: 6},
});
