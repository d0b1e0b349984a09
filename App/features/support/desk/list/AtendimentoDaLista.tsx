/*
 * One ticket of the list, drawn as a card whose header can be tapped to show or hide its details.
 * The card doesn't remember whether it is open: the parent passes that in and changes it through a
 * callback, which lets the parent keep a single card open at a time. The details are built only
 * while the card is open.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import type {SolicitacaoSae} from '@/api/ava/saeTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {textWithoutHtml} from '@/shared/html/textWithoutHtml';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {TextoPequeno} from '../../TextoPequeno';

interface Props {
  sae: SolicitacaoSae;
  flAberto: boolean;
  onAlternar: () => void;
  /**
   * The details button lies outside the touchable header, so pressing it doesn't also fold the
   * card.
   */
  onDetalhes: () => void;
}

/**
 * Missing texts fall back to "-": an empty status reads "Status: -". The note may contain HTML and
 * may be absent, so it becomes an empty string first, then loses its markup, and gets the dash if
 * nothing is left.
 */
export function AtendimentoDaLista({sae, flAberto, onAlternar, onDetalhes}: Props) {
  const {ddmmyyhhmmss} = dateUtil();
  return (
    <SharedContainerListagemComponent mainContainerStyle={styles.cartao}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={flAberto}
        onPress={onAlternar}
        style={styles.cabecalho}>
        <View style={styles.textos}>
          <View style={styles.linha}>
            <SharedTextoSpanComponent style={styles.protocolo}>
              Protocolo: {sae.idSolicitacao}
            </SharedTextoSpanComponent>
            <TextoPequeno>Status: {sae.statusSolicitacao || '-'}</TextoPequeno>
          </View>
          <TextoPequeno>Assunto: {sae.descricao || '-'}</TextoPequeno>
        </View>
        <SharedIconComponent name={flAberto ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} />
      </TouchableOpacity>
      {flAberto && (
        <View style={styles.detalhes}>
          <TextoPequeno>Data: {ddmmyyhhmmss(sae.dataSolicitacao) || '-'}</TextoPequeno>
          <TextoPequeno>Última atualização: {ddmmyyhhmmss(sae.dataAtualizacao) || '-'}</TextoPequeno>
          <TextoPequeno>Observação: {textWithoutHtml(sae.observacao ?? '') || '-'}</TextoPequeno>
          <SharedButtonComponent onPress={onDetalhes} style={styles.botao}>
            Detalhes
          </SharedButtonComponent>
        </View>
      )}
    </SharedContainerListagemComponent>
  );
}

/**
 * The card has no padding of its own, because the header brings 14 on each side; that way the
 * whole width of the card reacts to a tap.
 */
const styles = StyleSheet.create({
  cartao: {padding: 0},
  cabecalho: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, padding: 14},
  textos: {flex: 1, gap: 4},
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10},
  protocolo: {fontWeight: 'bold'},
  detalhes: {gap: 6, paddingLeft: 28, paddingRight: 14, paddingBottom: 14},
  botao: {alignSelf: 'flex-start', marginTop: 6},
});
