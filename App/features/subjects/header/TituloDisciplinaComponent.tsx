/*
 * Shows the title row of a subject and, on a tap, a sheet of options leading to the calendar, the
 * progress, the subject's information or the institutional evaluation. Four sheets are mounted
 * side by side, each opened through its own ref. The options share one path: the options sheet
 * closes, a wait passes, and then the next sheet or the link opens. isPresencial and cpaVoucher
 * decide which options are hidden.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {useWait} from '@/core/hooks/useWait';
import {links} from '@/core/platform/phone/links';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {
  type OpcaoBottomSheet,
  SharedOpcoesBottomSheetComponent,
} from '@/shared/sheets/SharedOpcoesBottomSheetComponent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {enderecoDaAvaliacao} from '../menu/enderecoDaAvaliacao';
import type {DisciplinaAberta} from '../public/DisciplinaContext';
import {Acompanhamento, Calendario, DadosProfessor} from './conteudos';

interface Props {
  nmDisciplina: string;
  dtInicio?: string;
  dsModulo: string;
  cdShortName: string;
  disciplina: DisciplinaAberta;
  /**
   * Swaps two options: true hides "Acompanhamento" and offers "Informações da disciplina", while
   * false or a missing value does the reverse.
   */
  isPresencial?: boolean;
  /** Empty if the student has none or the load has failed, undefined while it loads. */
  cpaVoucher?: string;
}

// In milliseconds, so that the next sheet doesn't rise while the one with the options closes.
const ESPERA = 1000;

export function TituloDisciplinaComponent({
  nmDisciplina,
  dtInicio,
  dsModulo,
  cdShortName,
  disciplina,
  isPresencial = false,
  cpaVoucher,
}: Props) {
  const {colors} = useTemaService();
  const wait = useWait();
  // The refs are null until the sheets have mounted, hence the optional calls further down.
  const opcoesRef = useRef<BottomSheetRef>(null);
  const calendarioRef = useRef<BottomSheetRef>(null);
  const acompanhamentoRef = useRef<BottomSheetRef>(null);
  const professorRef = useRef<BottomSheetRef>(null);

  // Closes the options at once and runs abrir after ESPERA milliseconds. It takes a function, so
  // the ref is read and the address built after the wait, not at the moment of the tap.
  const depois = (abrir: () => void) => {
    opcoesRef.current?.close();
    wait(ESPERA, abrir);
  };
  // Built anew on each render, so the options follow cpaVoucher as it loads. With undefined the
  // evaluation is hidden but marked as expected, with an empty voucher it is hidden and no longer
  // expected, and with a text it is offered.
  const data: OpcaoBottomSheet[] = [
    {
      id: 1,
      dsLabel: 'Calendário',
      cdIcone: 'calendar',
      flHidden: false,
      onPress: () => depois(() => calendarioRef.current?.open()),
    },
    {
      id: 2,
      dsLabel: 'Acompanhamento',
      cdIcone: 'trending-up',
      flHidden: isPresencial,
      onPress: () => depois(() => acompanhamentoRef.current?.open()),
    },
    {
      id: 3,
      dsLabel: 'Informações da disciplina',
      cdIcone: 'text',
      flHidden: !isPresencial,
      onPress: () => depois(() => professorRef.current?.open()),
    },
    {
      id: 4,
      dsLabel: 'Avaliação Institucional',
      cdIcone: 'badge-account',
      flHidden: !cpaVoucher,
      isExpected: cpaVoucher === undefined,
      // The option is hidden while there is no voucher, so the fallback merely satisfies the
      // parameter's type.
      onPress: () => depois(() => void links.open(enderecoDaAvaliacao(cpaVoucher ?? ''))),
    },
  ];

  // Without dtInicio the caption shrinks to the module: "Início: 05/02    |    Módulo: 51" becomes
  // "Módulo: 51".
  return (
    <>
      <TouchableDebounce style={styles.titulo} onPress={() => opcoesRef.current?.open()}>
        <View style={styles.textos}>
          <SharedTextoBody1Component>{nmDisciplina}</SharedTextoBody1Component>
          <SharedEspacoVerticalComponent />
          <SharedTextoCaptionComponent>
            {dtInicio ? `Início: ${dtInicio}    |    Módulo: ${dsModulo}` : `Módulo: ${dsModulo}`}
          </SharedTextoCaptionComponent>
        </View>
        <SharedIconComponent
          name="chevron-right"
          color={colors.isDarkMode ? colors.onSurface : Colors.cello}
        />
      </TouchableDebounce>
      <SharedBottomSheetComponent
        canScroll={false}
        hasFixedHeight
        ref={calendarioRef}
        component={Calendario}
        componentProps={{cdShortName}}
      />
      <SharedBottomSheetComponent
        ref={acompanhamentoRef}
        component={Acompanhamento}
        componentProps={{disciplina}}
      />
      <SharedBottomSheetComponent
        ref={professorRef}
        component={DadosProfessor}
        componentProps={{disciplina}}
      />
      <SharedBottomSheetComponent
        ref={opcoesRef}
        component={SharedOpcoesBottomSheetComponent}
        componentProps={{data}}
      />
    </>
  );
}

const styles = StyleSheet.create({
  titulo: {flexDirection: 'row', alignItems: 'center', padding: 10},
  textos: {flex: 1},
});
