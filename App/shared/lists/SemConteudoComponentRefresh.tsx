/*
 * Puts a reload button under the message of `SemConteudoComponent`, in the same `textColor`. The
 * message gives up its own paddings here.
 */
import type {ComponentProps} from 'react';
import {View} from 'react-native';

import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {SemConteudoComponent, type SemConteudoProps} from './SemConteudoComponent';

interface Props extends Pick<SemConteudoProps, 'texto' | 'text' | 'icone' | 'textProps' | 'textColor'> {
  onRefresh?: () => void;
  /**
   * Null or an empty string also gives "Recarregar".
   */
  textButton?: string | null;
  /**
   * Spread after the button's other properties, so an `onPress` in here replaces the call to
   * `onRefresh`.
   */
  buttonProps?: Partial<ComponentProps<typeof SharedButtonComponent>>;
}

export function SemConteudoComponentRefresh({onRefresh, textButton, buttonProps, ...semConteudo}: Props) {
  return (
    <View>
      <SemConteudoComponent {...semConteudo} noPaddings />
      <SharedButtonComponent
        mode="text"
        textColor={semConteudo.textColor}
        onPress={() => onRefresh?.()}
        {...buttonProps}>
        {textButton || 'Recarregar'}
      </SharedButtonComponent>
    </View>
  );
}
