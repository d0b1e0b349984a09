import {useState} from 'react';

import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {FundoDoCampo} from '../application/FundoDoCampo';

interface Props {
  inicial?: () => string;
  onMudar: (texto: string) => void;
  onEnviar?: () => void;
}

/** The field for the name of a course, or a part of the name. Typing renders only this field again. */
export function CampoDePesquisa({inicial = () => '', onMudar, onEnviar}: Props) {
  const [texto, setTexto] = useState(inicial);
  return (
    <FundoDoCampo>
      <CustomTextInput
        mode="outlined"
        dense
        label="Pesquisar curso"
        placeholder="Pesquisar curso"
        value={texto}
        returnKeyType="search"
        onSubmitEditing={onEnviar}
        onChangeText={digitado => {
          setTexto(digitado);
          onMudar(digitado);
        }}
      />
    </FundoDoCampo>
  );
}
