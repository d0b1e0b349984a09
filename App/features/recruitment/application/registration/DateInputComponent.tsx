import {useState} from 'react';

import {maskDate} from '../../../../core/texts/mascaras';
import {CustomTextInput} from '../../../../shared/fields/CustomTextInput';
import {Colors} from '../../../../theme/Colors';
import {lerData} from './lerData';

interface Props {
  dsLabel?: string;
  /** Gets "yyyy-MM-dd", or nothing while the text is no day that has begun. */
  onChange?: (dia: string | undefined) => void;
  onChangeText?: (texto: string) => void;
}

/** A day of the past, typed. */
export function DateInputComponent({dsLabel = 'Data de Nascimento', onChange, onChangeText}: Props) {
  const [texto, setTexto] = useState('');
  const [flInvalida, setFlInvalida] = useState(false);
  return (
    <CustomTextInput
      mode="outlined"
      label={dsLabel}
      placeholder="Ex: 23/04/1998"
      placeholderTextColor={Colors.rollingStone}
      mascara={maskDate}
      value={texto}
      error={flInvalida}
      errorMessage="Data inválida ou maior que a data atual"
      onChangeText={novo => {
        const dia = lerData(novo);
        setTexto(novo);
        setFlInvalida(!dia);
        onChange?.(dia);
        onChangeText?.(novo);
      }}
    />
  );
}
