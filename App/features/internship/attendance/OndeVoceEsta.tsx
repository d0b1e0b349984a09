/*
 * Asks whether the student is at the company's address or elsewhere and hands the answer to
 * `onEscolher`. It keeps no state, so the caller must store the choice, which `registroDeInicio`
 * later sends unchanged as `tpLocalizacao`.
 */
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {LinhaDoMenu} from '../sheet/LinhaDoMenu';
import type {TipoEndereco} from './registroDePresenca';

export const OndeVoceEsta = ({onEscolher}: {onEscolher: (tipo: TipoEndereco) => void}) => (
  <>
    <SharedTituloTelaComponent
      dsTitulo="Onde você está?"
      dsSubtitulo="Escolha uma das opções para nos informar se você está no local de estágio ou se encontra em um endereço diferente."
    />
    <LinhaDoMenu
      dsTitulo="Endereço padrão"
      dsLegenda="Caso esteja no endereço da empresa indicada"
      onPress={() => onEscolher('ENDERECO_PADRAO')}
    />
    <LinhaDoMenu
      dsTitulo="Outro local"
      dsLegenda="Caso esteja no local diferente do padrão indicado."
      onPress={() => onEscolher('OUTRO_LUGAR')}
    />
  </>
);
