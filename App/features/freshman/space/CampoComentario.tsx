/*
 * Draws a comment field of several lines whose border changes colour with the focus. The text
 * itself belongs to the caller, through value and onChangeText; just the focus is kept here.
 */
import {useState} from 'react';
import {TextInput, type TextInputProps} from 'react-native';

import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from './EspacoCalouroCores';

type Props = Pick<TextInputProps, 'value' | 'onChangeText' | 'editable' | 'maxLength' | 'onFocus'> & {
  pergunta: string;
};

const {azulCards, background, branco, lightBorder} = EspacoCalouroCores;

/**
 * The caller's onFocus is taken out of the props, because the field needs that event itself. The
 * other props are spread first, so they can't replace the settings below them.
 */
export function CampoComentario({pergunta, onFocus, ...props}: Props) {
  const [flFocado, setFocado] = useState(false);
  return (
    <TextInput
      {...props}
      multiline
      aria-label={pergunta}
      selectionColor={azulCards}
      onFocus={event => {
        // Marks the field first, then passes the event on to the caller, if it wants it.
        setFocado(true);
        onFocus?.(event);
      }}
      onBlur={() => setFocado(false)}
      style={[styles.campo, {borderColor: flFocado ? azulCards : lightBorder}]}
    />
  );
}

const styles = ScaledSheet.create({
  campo: {
    minHeight: 90,
    maxHeight: 160,
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    // Without the browser's frame, because the border already shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: branco,
    color: background,
    fontFamily: Fonts.type.roboto,
    fontSize: '14@ms',
    textAlignVertical: 'top',
  },
});
