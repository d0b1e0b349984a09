/*
 * Leads a graduate to the diploma, or first to the minutes that must be signed. Once carga has
 * loaded, exactly one of three views appears: no diploma, a diploma ready to open, or minutes
 * awaiting a signature. Marking the minutes sets flAssinar in the shared state hook, and that
 * brings up the confirmation button, whose press runs confirmar.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {repeat} from '@/shared/lists/repeat';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {useMenuSpace} from '@/shared/screens/menuSpace';
import {readableWidth} from '@/shared/screens/readableWidth';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {AtaDeColacao} from './AtaDeColacao';
import {DiplomaPronto} from './DiplomaPronto';
import {SemDiploma} from './SemDiploma';
import {useDiplomaDigitalScreenState} from './useDiplomaDigitalScreenState';

/**
 * The button stands below ScreenFrame and outside LoadedContent, so it depends on flAssinar alone
 * and not on which view is showing. The inner View takes the remaining height and leaves the
 * footer at the bottom.
 */
export default function DiplomaDigitalScreen() {
  const {carga, aluno, flAssinar, alternarAssinar, flAssinando, confirmar} = useDiplomaDigitalScreenState();
  return (
    <View style={styles.cheia}>
      <View style={styles.cheia}>
        <ScreenFrame>
          <SharedTituloTelaComponent dsTitulo="Diploma Digital" />
          <LoadedContent load={carga} placeholder={<Carregando />}>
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
          </LoadedContent>
        </ScreenFrame>
      </View>
      {flAssinar && <Confirmar loading={flAssinando} onPress={() => void confirmar()} />}
    </View>
  );
}

/**
 * Passes loading and onPress straight on to the button; only the room around it is decided here.
 */
function Confirmar(props: {loading: boolean; onPress: () => void}) {
  const espacoDoMenu = useMenuSpace();
  // True if a column of maximum width would leave less than the menu's space on each side. With a
  // maximum of 600 and a menu space of 80, for example, the limit is 760: a window of 700 leaves
  // 50 per side, so the button must make room.
  const flBotaoAoLado = useWindowDimensions().width < readableWidth.maxWidth + 2 * espacoDoMenu;
  return (
    <View style={[styles.rodape, flBotaoAoLado && {paddingRight: MARGEM + espacoDoMenu}]}>
      <SharedButtonComponent {...props}>Confirmar</SharedButtonComponent>
    </View>
  );
}

/**
 * Four grey lines' worth of space while the diploma loads.
 */
const Carregando = () => (
  <LoadingArea style={styles.carregando}>
    {repeat(4, linha => (
      <LoadingBlock key={linha} style={styles.linha} />
    ))}
  </LoadingArea>
);

/**
 * Used again in the extra padding because paddingRight replaces the general padding on that side
 * instead of adding to it.
 */
const MARGEM = 10;

const styles = StyleSheet.create({
  cheia: {flex: 1},
  rodape: {...readableWidth, padding: MARGEM, minHeight: 80, justifyContent: 'center'},
  carregando: {gap: 10},
  linha: {height: 20},
});
