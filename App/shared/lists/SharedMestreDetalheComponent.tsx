/*
 * Switches between a master, given as `children`, and a detail that takes its place. The parent
 * steers it through `ref`: `exibirDetalhe` stores the detail's properties, and `exibirMestre`
 * clears them. Whether properties are stored is the only state, and it decides which side is
 * drawn. The back row goes through the phone's back button, whose handler calls `onVoltar`, and
 * that must lead to `exibirMestre`.
 */
import {type ComponentType, type ReactNode, type Ref, useContext, useImperativeHandle, useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {useHoldBack} from '@/core/hooks/useHoldBack';
import {backButton} from '@/core/platform/back/backButton';
import {Appeared} from '@/core/touch/Appeared';
import {moderateScale} from '@/theme/moderateScale';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {InWindow} from '../sheets/InWindow';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';

export interface SharedMestreDetalheHandle<P = object> {
  /**
   * `dados` wins over `propsComponenteDetalhe`; without it the detail opens with those alone.
   */
  exibirDetalhe: (dados?: Partial<P> | null) => void;
  exibirMestre: () => void;
}

interface BackRowProps {
  /** Must call `exibirMestre`, because the back row doesn't close the detail by itself. */
  onVoltar?: () => void;
  dsLabelVoltar?: string;
  /**
   * Leaving out the row also leaves out its hold on the phone's back button.
   */
  flEsconderVoltar?: boolean;
}

interface Props<P> {
  ref?: Ref<SharedMestreDetalheHandle<P>>;
  /** Unmounted while the detail is shown. */
  children?: ReactNode;
  componenteDetalhe: ComponentType<P>;
  /**
   * The detail receives these too, including the ones meant for the back row.
   */
  propsComponenteDetalhe?: Partial<P> & BackRowProps;
  styleHeader?: StyleProp<ViewStyle>;
}

export function SharedMestreDetalheComponent<P extends object>({
  ref,
  children,
  componenteDetalhe: Detail,
  propsComponenteDetalhe,
  styleHeader,
}: Props<P>) {
  // The detail keeps the properties with which it was opened.
  const [detailProps, setDetailProps] = useState<P | null>(null);
  // Without a dependency list the handle is renewed on each render, so it merges the current
  // `propsComponenteDetalhe`.
  useImperativeHandle(ref, () => ({
    exibirDetalhe: dados => setDetailProps({...propsComponenteDetalhe, ...dados} as P),
    exibirMestre: () => setDetailProps(null),
  }));

  // Even an empty object opens the detail; only null means the master.
  if (!detailProps) return children;
  // Read anew on each render, so the row follows changes of the parent while the open detail
  // doesn't.
  const backRow: BackRowProps = propsComponenteDetalhe ?? {};
  return (
    <>
      {backRow.flEsconderVoltar !== true && <BackRow {...backRow} style={styleHeader} />}
      <Detail {...detailProps} />
      <Appeared />
    </>
  );
}

/** Presses the phone's back button, so that a detail can stop both with `useHoldBack`. */
function BackRow({onVoltar, dsLabelVoltar, style}: BackRowProps & {style?: StyleProp<ViewStyle>}) {
  // Reports the press as taken only if there was an `onVoltar` to call.
  useHoldBack(() => {
    onVoltar?.();
    return onVoltar !== undefined;
  }, useContext(InWindow));
  return (
    <TouchableDebounce style={[styles.back, style]} onPress={() => void backButton.press()}>
      <SharedIconComponent type="MaterialCommunityIcons" name="chevron-left" size={moderateScale(25)} />
      <SharedTextoSpanComponent>{dsLabelVoltar || 'Voltar'}</SharedTextoSpanComponent>
    </TouchableDebounce>
  );
}

const styles = StyleSheet.create({
  back: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start'},
});
