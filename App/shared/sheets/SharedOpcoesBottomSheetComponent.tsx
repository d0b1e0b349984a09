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
  /** Hidden, but it may still come: a sheet that opens meanwhile keeps its place free, so that nothing moves then. */
  flEsperada?: boolean;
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
  const [comLugar] = useState(() => data.filter(({flEsperada}) => flEsperada).map(({id}) => id));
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
        .filter(({id, flHidden}) => !flHidden || comLugar.includes(id))
        .map((opcao, posicao) => (
          <View key={opcao.id} aria-hidden={opcao.flHidden} style={opcao.flHidden && styles.lugar}>
            <OpcaoBottomSheetItem
              opcao={opcao}
              flSeparador={posicao > 0}
              onPress={flPossuiTelaSecundaria ? () => setAberta(opcao) : opcao.onPress}
            />
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({lista: {padding: 10}, lugar: {opacity: 0, pointerEvents: 'none'}});
