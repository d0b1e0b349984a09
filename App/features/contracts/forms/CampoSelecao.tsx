import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import type {Opcao} from './opcoes';
import type {Campo} from './useRegistro';
import {texto} from './valores';

interface Props extends Campo {
  rotulo: string;
  /** Pass the same array on every render, otherwise the field re-renders each time. */
  opcoes: Opcao[] | undefined;
  disabled?: boolean;
}

const valorDe = ({valor}: Opcao) => valor;
const rotuloDe = ({rotulo}: Opcao) => rotulo;
const NENHUMA: Opcao[] = [];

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
  // A number without its label means nothing to the student, except in lists of plain numbers such as years.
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
