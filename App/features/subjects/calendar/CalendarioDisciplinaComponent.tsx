/*
 * Shows a subject's calendar in three tabs, starting with today's events. A tab's list is mounted
 * at its first visit and afterwards just hidden, so coming back to it keeps the pages already
 * loaded.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedCheckboxChipComponent} from '@/shared/buttons/SharedCheckboxChipComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import type {AbaCalendario} from './CalendarioService';
import {ListaEventos} from './ListaEventos';

const ABAS: {id: AbaCalendario; dsChip: string; cor: string}[] = [
  {id: 'hoje', dsChip: 'Hoje', cor: Colors.bloodOrange},
  {id: 'proximos', dsChip: 'Próximos', cor: Colors.green},
  {id: 'encerrados', dsChip: 'Encerrados', cor: Colors.gray},
];

export default function CalendarioDisciplinaComponent({cdShortName = ''}: {cdShortName?: string}) {
  const [ativa, setAtiva] = useState<AbaCalendario>('hoje');
  // The tabs opened so far, each once and in order of first visit. Tabs never opened are not in it
  // and so request nothing.
  const [vistas, setVistas] = useState<AbaCalendario[]>(['hoje']);
  const toggleFiltro = (aba: AbaCalendario) => {
    setAtiva(aba);
    // The Set drops a repeated tab: going from 'hoje' to 'encerrados' and back leaves ['hoje',
    // 'encerrados'].
    setVistas(antes => [...new Set([...antes, aba])]);
  };
  const cabecalho = (
    <>
      <SharedTituloTelaComponent dsTitulo="Calendário" />
      <View style={styles.abas}>
        {ABAS.map(({id, dsChip, cor}) => (
          <SharedCheckboxChipComponent
            key={id}
            filterId={id}
            dsChip={dsChip}
            selectedColor={cor}
            flAtivo={id === ativa}
            toggleFiltro={toggleFiltro}
          />
        ))}
      </View>
      <SharedSeparatorComponent />
    </>
  );
  // The key ties each list to its tab, so its state survives when another is added. Hidden lists
  // stay in the tree with display 'none'.
  return vistas.map(aba => (
    <View key={aba} style={aba === ativa ? styles.aba : styles.oculta}>
      <ListaEventos cabecalho={cabecalho} aba={aba} cdShortName={cdShortName} />
    </View>
  ));
}

const styles = StyleSheet.create({
  aba: {flexShrink: 1},
  abas: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  oculta: {display: 'none'},
});
