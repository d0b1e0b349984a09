/*
 * Shows the files already uploaded for a new ticket, three at first, with a button to reveal three
 * more and a button on each row to remove it. The list itself belongs to the parent; only the
 * number of visible pages is kept here.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {AnexoSolicitacaoSae} from '@/api/ava/saeTypes';
import {RemoveButton} from '@/shared/attachments/RemoveButton';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {TextoPequeno} from '../../TextoPequeno';
import {VerMais} from '../VerMais';

const POR_PAGINA = 3;

interface Props {
  lista: AnexoSolicitacaoSae[];
  onRemover: (anexo: AnexoSolicitacaoSae) => void;
}

export function AnexosAdicionados({lista, onRemover}: Props) {
  const [pagina, setPagina] = useState(1);
  // With 5 files, page 1 shows 3 and page 2 shows all 5. The early return for an empty list has to
  // stay below useState, since hooks must run in the same order on every render.
  const mostrados = lista.slice(0, POR_PAGINA * pagina);
  if (!lista.length) return null;
  return (
    <View>
      <SharedTextoH6Component accessibilityRole="header" style={styles.titulo}>
        Anexos adicionados
      </SharedTextoH6Component>
      {mostrados.map((anexo, posicao) => (
        <SharedContainerListagemComponent key={lista.length - posicao} containerStyle={styles.linha}>
          <View style={styles.textos}>
            <SharedTextoSpanComponent>{anexo.descricaoAnexo}</SharedTextoSpanComponent>
            <TextoPequeno>{anexo.anexo.name}</TextoPequeno>
            <TextoPequeno>Adicionado por: {anexo.adicionadoPor}</TextoPequeno>
          </View>
          <RemoveButton onPress={() => onRemover(anexo)} />
        </SharedContainerListagemComponent>
      ))}
      {mostrados.length < lista.length && <VerMais onPress={() => setPagina(atual => atual + 1)} />}
    </View>
  );
}

/**
 * textos takes the free width, which keeps the remove button at the right edge even for short
 * names.
 */
const styles = StyleSheet.create({
  titulo: {marginBottom: 8},
  linha: {flexDirection: 'row', alignItems: 'center', gap: 10},
  textos: {flex: 1},
});
