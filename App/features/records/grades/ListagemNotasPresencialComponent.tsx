/*
 * Shows the in-person student's grades under two filters, current subjects and digital ones, with
 * one list visible at a time. The state hook supplies both loads, and the filter state picks which
 * one is rendered. Each kind of record has its own selection and its own details sheet, because
 * the records differ in shape. Header and empty state are shared by both lists.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {BoletimPresencial} from '@/api/main/lyceum/notasTypes';
import {SharedCheckboxChipComponent} from '@/shared/buttons/SharedCheckboxChipComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {useFolhaDeDetalhes} from '../sheet/useFolhaDeDetalhes';
import {DetalhesNotaMedicinaComponent} from './DetalhesNotaMedicinaComponent';
import {DetalhesNotaTelumaComponent} from './DetalhesNotaTelumaComponent';
import {LinhaNotaDigital, LinhaNotaPresencial} from './LinhasPresencial';
import type {BoletimTeluma} from './notas';
import {SEM_NOTAS, SUBTITULO} from './textos';
import {useListagemNotasPresencialComponentState} from './useListagemNotasPresencialComponentState';

/**
 * The same values serve as chip id, filter state and list key, so a new filter needs a chip and a
 * branch in the rendering below.
 */
type Filtro = 'atuais' | 'digitais';

export function ListagemNotasPresencialComponent() {
  // Both loads live here, above the filter, so switching between the lists doesn't discard what
  // was loaded.
  const {atuais, digitais, isMedicina} = useListagemNotasPresencialComponentState();
  const [filtro, setFiltro] = useState<Filtro>('atuais');
  const {folhaRef: atualRef, selecionado: atual, abrir: abrirAtual} = useFolhaDeDetalhes<BoletimPresencial>();
  const {
    folhaRef: digitalRef,
    selecionado: digital,
    abrir: abrirDigital,
  } = useFolhaDeDetalhes<BoletimTeluma>();

  // The refresh of the empty state can use atuais for both lists: the state hook gives digitais
  // the same fetch, and a reload of the subjects leads to a new request for the digital grades.
  const comum = {
    header: (
      <>
        <SharedTituloTelaComponent dsTitulo="Notas" dsSubtitulo={SUBTITULO} />
        <View style={styles.filtros}>
          <SharedCheckboxChipComponent<Filtro>
            dsChip="Disciplinas atuais"
            filterId="atuais"
            selectedColor={Colors.cello}
            flAtivo={filtro === 'atuais'}
            toggleFiltro={setFiltro}
          />
          <SharedCheckboxChipComponent<Filtro>
            dsChip="Disciplinas Digitais"
            filterId="digitais"
            selectedColor={Colors.robinEggBlue}
            flAtivo={filtro === 'digitais'}
            toggleFiltro={setFiltro}
          />
        </View>
      </>
    ),
    empty: <SemConteudoComponentRefresh texto={SEM_NOTAS} onRefresh={() => void atuais.fetch()} />,
  };

  // The two lists have different keys, so React mounts a fresh one when the filter changes instead
  // of reusing the other's internal state with rows of another type. The sheets stay outside the
  // condition and remain mounted under either filter.
  return (
    <>
      {filtro === 'atuais' ? (
        <SharedList
          key="atuais"
          load={atuais}
          renderRow={boletim => (
            <LinhaNotaPresencial
              boletim={boletim}
              flMediaFinal={isMedicina}
              onPress={() => abrirAtual(boletim)}
            />
          )}
          {...comum}
        />
      ) : (
        <SharedList
          key="digitais"
          load={digitais}
          renderRow={boletim => <LinhaNotaDigital boletim={boletim} onPress={() => abrirDigital(boletim)} />}
          {...comum}
        />
      )}
      <SharedBottomSheetComponent
        ref={atualRef}
        component={DetalhesNotaMedicinaComponent}
        componentProps={atual && {boletim: atual}}
        bottomSheetProps={{flBorderRadius: true, padding: 10}}
      />
      <SharedBottomSheetComponent
        ref={digitalRef}
        component={DetalhesNotaTelumaComponent}
        componentProps={digital && {boletim: digital}}
        bottomSheetProps={{flBorderRadius: true, padding: 10}}
      />
    </>
  );
}

const styles = StyleSheet.create({
  filtros: {flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginBottom: 20},
});
