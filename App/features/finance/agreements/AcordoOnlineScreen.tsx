/*
 * Shows the two forms of agreement as tabs, which the student changes with the toggle or by
 * swiping. Opening the screen refreshes the debt; the tabs give way to a message if the load
 * failed without data or there are no charges. The active tab lives in the context, and the toggle
 * reports each change to it.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {GestureDetector, usePanGesture} from 'react-native-gesture-handler';
import {scheduleOnRN} from 'react-native-worklets';

import {recordsOf} from '@/core/basics/recordsOf';
import {SharedToggleComponent, type SharedToggleHandle} from '@/shared/buttons/SharedToggleComponent';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {readableWidth} from '@/shared/screens/readableWidth';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';
import {AcordoAvistaComponent} from './AcordoAvistaComponent';
import {useAcordoOnlineContextService} from './AcordoOnlineContextProvider';
import {AcordoParceladoComponent} from './AcordoParceladoComponent';
import {A_VISTA, PARCELADO} from './ofertaDoAcordo';

export function AcordoOnlineScreen() {
  const {divida, atualizar} = useAcordoOnlineContextService();
  // `atualizar` is a new function on every render of the provider. As a dependency of the effect
  // it would start another load after each one; as an effect event it runs once, on opening, in
  // its latest form.
  const aoAbrir = useEffectEvent(() => void atualizar());
  useEffect(() => aoAbrir(), []);

  // If earlier data is there, a failed refresh keeps the tabs and `AcordoAba` reports the failure
  // above them.
  if (divida.hasFailed && !divida.data)
    return (
      <ScreenFrame>
        <LoadFailure load={divida} defaultFailureText="Falha ao buscar as cobranças!" />
      </ScreenFrame>
    );
  if (divida.data && !recordsOf(divida.data.boletos).length)
    return (
      <ScreenFrame loads={[divida]}>
        <SemConteudoComponent texto="Você Não Possui Mensalidades em Aberto" />
      </ScreenFrame>
    );
  // Also reached while the first load is running; each tab then shows its placeholder.
  return <AbasDoAcordo />;
}

// In points.
const FAR = 60;
// In points per second.
const FAST = 400;

function AbasDoAcordo() {
  const {colors} = useTemaService();
  const {abaAtiva, mudarAba} = useAcordoOnlineContextService();
  const toggleRef = useRef<SharedToggleHandle>(null);
  // A swipe moves the toggle instead of calling `mudarAba`, so that the toggle and the visible tab
  // can't disagree. The context learns of it through `onChange`.
  const mostrar = (aba: number) => toggleRef.current?.handleToggle(aba);

  const deslize = usePanGesture({
    testID: 'abas-do-acordo',
    activeOffsetX: [-10, 10],
    // An upward or downward movement scrolls the tab instead.
    failOffsetY: [-10, 10],
    // Either distance or speed is enough: 20 points at 500 points per second changes the tab, 30
    // points at 200 doesn't. A movement to the left leads to the instalments, one to the right
    // back to paying at once.
    onDeactivate: ({translationX, velocityX, canceled}) => {
      if (canceled || (Math.abs(translationX) < FAR && Math.abs(velocityX) < FAST)) return;
      // The gesture callback may run on the UI thread, while the ref belongs to the React Native
      // one.
      scheduleOnRN(mostrar, translationX < 0 ? PARCELADO : A_VISTA);
    },
  });

  return (
    <View style={[styles.tela, {backgroundColor: colors.background}]}>
      <View style={styles.cabecalho}>
        <View style={readableWidth}>
          <SharedToggleComponent
            ref={toggleRef}
            defaultIndexSelected={abaAtiva}
            dsLabelPrimario="A VISTA"
            dsLabelSecundario="PARCELADO"
            onChange={index => {
              // The keyboard may still be open for the down payment, whose field gets hidden with
              // its tab.
              Keyboard.dismiss();
              mudarAba(index === PARCELADO ? PARCELADO : A_VISTA);
            }}
          />
        </View>
      </View>
      <GestureDetector gesture={deslize} touchAction="pan-y">
        <View style={styles.tela}>
          {/* Both tabs stay mounted, so that each keeps its ticked checkbox and its scroll position. */}
          <View style={abaAtiva === A_VISTA ? styles.tela : styles.oculta}>
            <AcordoAvistaComponent />
          </View>
          <View style={abaAtiva === PARCELADO ? styles.tela : styles.oculta}>
            <AcordoParceladoComponent />
          </View>
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  tela: {flex: 1},
  oculta: {display: 'none'},
  cabecalho: {paddingTop: Metrics.baseMargin, paddingHorizontal: Metrics.baseMargin},
});
