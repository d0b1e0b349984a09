/*
 * Lists the options of a sheet and, if `flPossuiTelaSecundaria` is set, replaces the list with the
 * pressed option's own component until that calls `onVoltarClick`. Which of the two shows depends
 * on `openOption` alone.
 */
import {type ComponentType, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Appeared} from '@/core/touch/Appeared';
import type {ToastRef} from '../toasts/toast';
import {BottomSheetOption} from './BottomSheetOption';

export interface SecondaryViewProps {
  cdShortName?: string;
  onVoltarClick: () => void;
  toastRef?: ToastRef;
}

export interface OpcaoBottomSheet {
  id: number | string;
  dsLabel: string;
  /** A name of the Material Design Icons. */
  cdIcone: string;
  onPress?: () => void;
  flHidden?: boolean;
  /** If the option is hidden at first, its place stays free, so that the others don't move later. */
  isExpected?: boolean;
  /**
   * Shown in place of the list. An option without it leaves the list as it is when pressed in that
   * mode.
   */
  componente?: ComponentType<SecondaryViewProps>;
}

interface Props {
  data?: OpcaoBottomSheet[];
  disciplina?: {cdShortname?: string};
  /**
   * If true, a press opens `componente` and the option's own `onPress` isn't called.
   */
  flPossuiTelaSecundaria?: boolean;
  toastRef?: ToastRef;
}

export function SharedOpcoesBottomSheetComponent({
  data = [],
  disciplina,
  flPossuiTelaSecundaria = false,
  toastRef,
}: Props) {
  const [openOption, setOpenOption] = useState<OpcaoBottomSheet>();
  // Taken from the first render only, so options that arrive later get no reserved place. With
  // options 1, 2 (hidden, expected) and 3 (hidden), the list keeps an invisible row for 2 and
  // drops 3.
  const [reservedIds] = useState(() => data.filter(({isExpected}) => isExpected).map(({id}) => id));
  const goBack = () => setOpenOption(undefined);

  if (openOption?.componente) {
    const SecondaryView = openOption.componente;
    return (
      <>
        <SecondaryView cdShortName={disciplina?.cdShortname} onVoltarClick={goBack} toastRef={toastRef} />
        <Appeared />
      </>
    );
  }
  return (
    <View style={styles.list}>
      {data
        .filter(({id, flHidden}) => !flHidden || reservedIds.includes(id))
        .map((opcao, index) => (
          <View key={opcao.id} aria-hidden={opcao.flHidden} style={opcao.flHidden && styles.reserved}>
            <BottomSheetOption
              opcao={opcao}
              hasSeparator={index > 0}
              onPress={flPossuiTelaSecundaria ? () => setOpenOption(opcao) : opcao.onPress}
            />
          </View>
        ))}
    </View>
  );
}

/**
 * A reserved row keeps its height but can be neither seen nor pressed.
 */
const styles = StyleSheet.create({list: {padding: 10}, reserved: {opacity: 0, pointerEvents: 'none'}});
