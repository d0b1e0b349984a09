import type {ComponentProps} from 'react';
import {View} from 'react-native';

import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {SemConteudoComponent, type SemConteudoProps} from './SemConteudoComponent';

interface Props extends Pick<SemConteudoProps, 'texto' | 'text' | 'icone' | 'textProps' | 'textColor'> {
  onRefresh?: () => void;
  /** The text of the button. If it is missing, "Recarregar". */
  textButton?: string | null;
  buttonProps?: Partial<ComponentProps<typeof SharedButtonComponent>>;
}

/** A message for a list that is empty or couldn't be loaded, with a button that loads it again. */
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
