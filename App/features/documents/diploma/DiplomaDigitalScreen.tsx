import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {AreaCarregando} from '../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';
import {repetir} from '../../../shared/lists/repetir';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {useEspacoDoMenu} from '../../../shared/screens/espacoDoMenu';
import {larguraDaTela} from '../../../shared/screens/larguraDaTela';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {AtaDeColacao} from './AtaDeColacao';
import {DiplomaPronto} from './DiplomaPronto';
import {SemDiploma} from './SemDiploma';
import {useDiplomaDigitalScreenState} from './useDiplomaDigitalScreenState';

/**
 * Leads the student to the digital diploma. For newer diplomas the student must first sign the minutes of the
 * graduation ceremony.
 */
export default function DiplomaDigitalScreen() {
  const {carga, aluno, flAssinar, alternarAssinar, flAssinando, confirmar} = useDiplomaDigitalScreenState();
  return (
    <View style={styles.cheia}>
      <View style={styles.cheia}>
        <Tela>
          <SharedTituloTelaComponent dsTitulo="Diploma Digital" />
          <Conteudo carga={carga} carregando={<Carregando />}>
            {({colacao, diploma, flAtaAssinada, dhAceite}) => (
              <>
                {!diploma && <SemDiploma />}
                {diploma && flAtaAssinada && (
                  <DiplomaPronto aluno={aluno} diploma={diploma} dhAceite={dhAceite} />
                )}
                {diploma && !flAtaAssinada && (
                  <AtaDeColacao
                    aluno={aluno}
                    colacao={colacao}
                    flAssinar={flAssinar}
                    onAssinar={alternarAssinar}
                  />
                )}
              </>
            )}
          </Conteudo>
        </Tela>
      </View>
      {flAssinar && <Confirmar loading={flAssinando} onPress={() => void confirmar()} />}
    </View>
  );
}

/** The confirm button below the page. On a narrow screen it leaves room for the menu button beside it. */
function Confirmar(props: {loading: boolean; onPress: () => void}) {
  const espacoDoMenu = useEspacoDoMenu();
  const flBotaoAoLado = useWindowDimensions().width < larguraDaTela.maxWidth + 2 * espacoDoMenu;
  return (
    <View style={[styles.rodape, flBotaoAoLado && {paddingRight: MARGEM + espacoDoMenu}]}>
      <SharedButtonComponent {...props}>Confirmar</SharedButtonComponent>
    </View>
  );
}

const Carregando = () => (
  <AreaCarregando style={styles.carregando}>
    {repetir(4, linha => (
      <BlocoCarregando key={linha} style={styles.linha} />
    ))}
  </AreaCarregando>
);

const MARGEM = 10;

const styles = StyleSheet.create({
  cheia: {flex: 1},
  rodape: {...larguraDaTela, padding: MARGEM, minHeight: 80, justifyContent: 'center'},
  carregando: {gap: 10},
  linha: {height: 20},
});
