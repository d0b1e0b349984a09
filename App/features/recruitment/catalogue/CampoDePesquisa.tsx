/*
 * Keeps the typed text for display and reports each change to its owner.
 */
import {useState} from 'react';

import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {FundoDoCampo} from '../application/FundoDoCampo';

interface Props {
  inicial?: () => string;
  onMudar: (texto: string) => void;
  onEnviar?: () => void;
}

export function CampoDePesquisa({inicial = () => '', onMudar, onEnviar}: Props) {
  // React calls inicial for the first render only. A later change of the owner's text doesn't
  // reach the field; remounting it does.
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
