import {StyleSheet, View} from 'react-native';

import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '../../../shared/buttons/SharedCheckboxComponent';
import {CustomSelectMenu} from '../../../shared/fields/CustomSelectMenu';
import {CustomTextInput} from '../../../shared/fields/CustomTextInput';
import {AreaCarregando} from '../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';
import {repetir} from '../../../shared/lists/repetir';
import {SemConteudoComponent} from '../../../shared/lists/SemConteudoComponent';
import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {SharedTextoIntroPlaceHolderComponent} from '../../../shared/lists/SharedTextoIntroPlaceHolderComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {isPresente, momentosAbertos, rotuloDaDisciplina} from './presenca';
import {usePresencaScreenState} from './usePresencaScreenState';

const {useAcessoTela} = eventosDaTela('PresencaScreen');

/**
 * Here students register their presence during a class, with a token that the teacher gives them. A class has several
 * moments, and the student marks each one separately.
 */
export default function PresencaScreen() {
  useAcessoTela();
  const estado = usePresencaScreenState();
  const {disciplinas, disciplinaSelecionada, hoje} = estado;
  const cargas = disciplinaSelecionada ? [disciplinas, hoje] : [disciplinas];
  const recarregar = () => Promise.all(cargas.map(({fetch}) => fetch()));
  return (
    <Tela cargas={cargas}>
      <SharedTituloTelaComponent
        dsTitulo="Presença"
        dsSubtitulo="Selecione a disciplina abaixo e marque a presença para o momento desejado."
      />
      <Conteudo
        carga={{...disciplinas, fetch: recarregar}}
        carregando={<SharedTextoIntroPlaceHolderComponent />}
        vazio={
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
              <Conteudo carga={hoje} carregando={<PresencaMomentosPlaceholderComponent />}>
                {({aula}) =>
                  aula ? (
                    <Momentos {...estado} />
                  ) : (
                    <SemConteudoComponent texto="Não encontramos nenhuma aula para esta disciplina." />
                  )
                }
              </Conteudo>
            ) : (
              <SemConteudoComponent texto="Selecione uma disciplina para registrar presença" />
            )}
          </View>
        )}
      </Conteudo>
    </Tela>
  );
}

function Momentos(estado: ReturnType<typeof usePresencaScreenState>) {
  const {dadosAula, onMarcar, tokenPresenca, setTokenPresenca, isFetching, onRegistrarPresenca} = estado;
  if (!dadosAula?.qtdAulas) return null;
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
  <AreaCarregando>
    {repetir(3, barra => (
      <BlocoCarregando key={barra} cor="#999" segundos={1} style={styles.barra} />
    ))}
  </AreaCarregando>
);

const styles = StyleSheet.create({
  pagina: {gap: 20},
  momentos: {flexDirection: 'row', flexWrap: 'wrap'},
  momento: {width: '50%'},
  barra: {height: 24, borderRadius: 5, marginBottom: 6},
});
