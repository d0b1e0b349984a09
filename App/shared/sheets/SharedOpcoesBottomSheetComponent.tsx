import {type ComponentType, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Appeared} from '../../core/touch/Appeared';
import type {ToastRef} from '../toasts/toast';
import {OpcaoBottomSheetItem} from './OpcaoBottomSheetItem';

/** What an option's secondary view gets. */
export interface TelaSecundariaProps {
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
  componente?: ComponentType<TelaSecundariaProps>;
}

interface SharedOpcoesBottomSheetComponentProps {
  data?: OpcaoBottomSheet[];
  disciplina?: {cdShortname?: string};
  /** The options open their secondary view in place of the list. */
  flPossuiTelaSecundaria?: boolean;
  toastRef?: ToastRef;
}

export function SharedOpcoesBottomSheetComponent({
  data = [],
  disciplina,
  flPossuiTelaSecundaria = false,
  toastRef,
}: SharedOpcoesBottomSheetComponentProps) {
  const [aberta, setAberta] = useState<OpcaoBottomSheet>();
  const voltar = () => setAberta(undefined);

  if (aberta?.componente) {
    const TelaSecundaria = aberta.componente;
    return (
      <>
        <TelaSecundaria cdShortName={disciplina?.cdShortname} onVoltarClick={voltar} toastRef={toastRef} />
        <Appeared />
      </>
    );
  }
  return (
    <View style={styles.lista}>
      {data
        .filter(({flHidden}) => !flHidden)
        .map((opcao, posicao) => (
          <OpcaoBottomSheetItem
            key={opcao.id}
            opcao={opcao}
            flSeparador={posicao > 0}
            onPress={flPossuiTelaSecundaria ? () => setAberta(opcao) : opcao.onPress}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({lista: {padding: 10}});
