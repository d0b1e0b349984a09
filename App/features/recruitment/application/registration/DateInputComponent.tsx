/*
 * Takes a date typed as text, checks it on every change and reports both the text and the day it
 * stands for.
 */
import {useState} from 'react';

import {maskDate} from '@/core/texts/masks';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {Colors} from '@/theme/Colors';
import {lerData} from './lerData';

interface Props {
  dsLabel?: string;
  flAceitaFuturo?: boolean;
  /** `dia` is "yyyy-MM-dd", or undefined while the text isn't a valid date. */
  onChange?: (dia: string | undefined) => void;
  onChangeText?: (texto: string) => void;
}

export function DateInputComponent({
  dsLabel = 'Data de Nascimento',
  flAceitaFuturo,
  onChange,
  onChangeText,
}: Props) {
  // Kept here and not taken from the form, so a newly mounted field starts empty.
  const [texto, setTexto] = useState('');
  const [flInvalida, setFlInvalida] = useState(false);
  return (
    <CustomTextInput
      mode="outlined"
      label={dsLabel}
      placeholder="Ex: 23/04/1998"
      placeholderTextColor={Colors.rollingStone}
      mask={maskDate}
      value={texto}
      error={flInvalida}
      errorMessage="Data inválida ou maior que a data atual"
      onChangeText={novo => {
        // Passing undefined makes `lerData` fall back to the current time, while Infinity lets
        // future days through.
        const dia = lerData(novo, flAceitaFuturo ? Infinity : undefined);
        setTexto(novo);
        // Emptied text counts as invalid too, but an untouched field shows no error.
        setFlInvalida(!dia);
        onChange?.(dia);
        onChangeText?.(novo);
      }}
    />
  );
}
