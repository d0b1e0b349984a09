/*
 * Asks for the student's first choice between digital and printed material. The radio group stores
 * the selected option, and the button hands it to onEnviar, which does the sending.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedRadioGroupComponent} from '@/shared/buttons/SharedRadioGroupComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {useTemaService} from '@/theme/useTemaService';
import {comInternet} from './comInternet';

/**
 * The flag says whether books are printed, so the answer "Sim" carries false and "Não" carries
 * true.
 */
const opcoes = [
  {
    flImpressao: false,
    texto: `Sim. Quero ${comInternet('ter acesso à internet patrocinada para ')}estudar com o material digital e também cuidar do meio ambiente.`,
  },
  {flImpressao: true, texto: 'Não. Prefiro receber o livro físico desta vez.'},
];

interface Props {
  flEnviando: boolean;
  /**
   * Gets true for printed books and false for digital material.
   */
  onEnviar: (flImpressao: boolean) => void;
}

export function PrimeiraEscolha({flEnviando, onEnviar}: Props) {
  const {colors} = useTemaService();
  // Has three states: undefined means nothing is selected, while false is a real answer. That is
  // why the button compares with undefined; a plain truth test would block the digital option.
  const [vlAceite, setVlAceite] = useState<boolean>();
  return (
    <View>
      <SharedTextoSpanComponent>Escolha o formato do seu material didático</SharedTextoSpanComponent>
      <SharedRadioGroupComponent
        opcoes={opcoes}
        onExtrairKey={({flImpressao}) => flImpressao}
        onValueChange={setVlAceite}
        renderItem={({flImpressao, texto}) => (
          <SharedTextoCaptionComponent style={vlAceite === flImpressao && {color: colors.onSurface}}>
            {texto}
          </SharedTextoCaptionComponent>
        )}
      />
      <SharedButtonComponent
        style={styles.enviar}
        loading={flEnviando}
        disabled={vlAceite === undefined}
        onPress={() => vlAceite !== undefined && onEnviar(vlAceite)}>
        Enviar
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({enviar: {alignSelf: 'flex-end', marginTop: 10}});
