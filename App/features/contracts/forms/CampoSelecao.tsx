import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomSelectMenu} from '../../../shared/fields/CustomSelectMenu';
import type {Opcao} from './opcoes';
import type {Campo} from './useRegistro';
import {texto} from './valores';

interface Props extends Campo {
  rotulo: string;
  /** Must stay the same list for the field to stay as drawn. */
  opcoes: Opcao[] | undefined;
  disabled?: boolean;
}

const valorDe = ({valor}: Opcao) => valor;
const rotuloDe = ({rotulo}: Opcao) => rotulo;
const NENHUMA: Opcao[] = [];

/** A field to choose from a list. It is drawn anew only when its own value or list changes. */
export const CampoSelecao = memo(function CampoSelecao({
  nome,
  valor,
  rotulo,
  opcoes = NENHUMA,
  disabled,
  onEscolher,
  flFalta,
  situar,
}: Props) {
  const escolhido = texto(valor);
  // A code says nothing to the student as long as its option hasn't come. Where numbers name themselves, as years do,
  // one that isn't offered shows all the same.
  const flCodigo =
    /^\d+$/.test(escolhido) &&
    !opcoes.some(opcao => opcao.valor === escolhido || opcao.valor === opcao.rotulo);
  return (
    <View ref={campo => situar?.(nome, campo)} style={styles.campo}>
      <CustomSelectMenu<Opcao, string>
        placeholder={rotulo}
        data={opcoes}
        value={flCodigo ? '' : escolhido}
        valueExtractor={valorDe}
        labelExtractor={rotuloDe}
        disabled={disabled}
        error={flFalta}
        onChangeText={novo => onEscolher(nome, novo)}
      />
    </View>
  );
});

const styles = StyleSheet.create({campo: {marginBottom: 10}});
