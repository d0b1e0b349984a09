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
   * Shows the detail in place of the list. The detail gets the properties `dados`, which override those in
   * `propsComponenteDetalhe`.
   */
  exibirDetalhe: (dados?: Partial<P> | null) => void;
  exibirMestre: () => void;
}

interface BackRowProps {
  /**
   * Called when the student presses the back row or the phone's back button. It must call `exibirMestre`, because the
   * back row doesn't close the detail by itself.
   */
  onVoltar?: () => void;
  dsLabelVoltar?: string;
  flEsconderVoltar?: boolean;
}

interface Props<P> {
  ref?: Ref<SharedMestreDetalheHandle<P>>;
  /** The list. It is unmounted while the detail is shown. */
  children?: ReactNode;
  componenteDetalhe: ComponentType<P>;
  propsComponenteDetalhe?: Partial<P> & BackRowProps;
  styleHeader?: StyleProp<ViewStyle>;
}

/**
 * Shows a list, or in its place the detail of one of its rows. Above the detail is a row that leads back to the list.
 */
export function SharedMestreDetalheComponent<P extends object>({
  ref,
  children,
  componenteDetalhe: Detail,
  propsComponenteDetalhe,
  styleHeader,
}: Props<P>) {
  // The detail keeps the properties that it had when it opened, even if `propsComponenteDetalhe` changes later.
  const [detailProps, setDetailProps] = useState<P | null>(null);
  useImperativeHandle(ref, () => ({
    exibirDetalhe: dados => setDetailProps({...propsComponenteDetalhe, ...dados} as P),
    exibirMestre: () => setDetailProps(null),
  }));

  if (!detailProps) return children;
  const backRow: BackRowProps = propsComponenteDetalhe ?? {};
  return (
    <>
      {backRow.flEsconderVoltar !== true && <BackRow {...backRow} style={styleHeader} />}
      <Detail {...detailProps} />
      <Appeared />
    </>
  );
}

/**
 * The row that leads from the detail back to the list. A press on the row counts as a press of the phone's back
 * button. So a detail that must not close yet can stop both with `useHoldBack`.
 */
function BackRow({onVoltar, dsLabelVoltar, style}: BackRowProps & {style?: StyleProp<ViewStyle>}) {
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
