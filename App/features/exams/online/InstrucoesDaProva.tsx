/*
 * Shows what a student must know before an exam and the button that starts it. The component keeps
 * no state: the acceptance of the terms comes in through flAceiteTermos and goes back through
 * setFlAceiteTermos, so it belongs to the parent. Acceptance and info.flPodeIniciar together
 * enable the button, whose press is passed on through onResponderQuestoes.
 */
import {StyleSheet, View} from 'react-native';

import type {InfoAgendamentoAvaliacao, MaterialAutorizado} from '@/api/main/avaliacaoTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {TouchableChoice} from '@/shared/buttons/TouchableChoice';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';

const {ddmmyy} = dateUtil();

/**
 * The screen spreads its whole exam state into these props, so renaming one here means renaming it
 * in that state, too.
 */
interface Props {
  info: InfoAgendamentoAvaliacao;
  /**
   * May be missing, for example before the materials have arrived. It then counts as an empty
   * list, and the heading for the materials is left out as well.
   */
  materiais?: readonly MaterialAutorizado[];
  flAceiteTermos: boolean;
  setFlAceiteTermos: (flAceite: boolean) => void;
  /**
   * Puts the start button into its loading look. It isn't part of the disabled condition below,
   * which looks at acceptance and flPodeIniciar.
   */
  flIniciando: boolean;
  onResponderQuestoes: () => void;
}

/**
 * Ticking the box isn't enough by itself: with flAceiteTermos true but flPodeIniciar false or
 * missing, the button stays disabled. The hint that the answer is mandatory disappears with the
 * tick and returns when it is removed. Materials use their position as key, which suits a list
 * that is shown in the order received, with no filter or sorting here.
 */
export function InstrucoesDaProva({
  info,
  materiais = [],
  flAceiteTermos,
  setFlAceiteTermos,
  flIniciando,
  onResponderQuestoes,
}: Props) {
  return (
    <View style={styles.conteudo}>
      <SharedTituloTelaComponent
        dsTitulo={info.nmDisciplina ?? ''}
        dsSubtitulo={info.nmCurso ?? undefined}
        flAdicionarPadding={false}
      />
      <SharedSeparatorComponent marginVertical={0} />
      <DadosDaProva info={info} />
      <SharedSeparatorComponent marginVertical={0} />
      <SharedTextoH6Component accessibilityRole="header">
        Orientações para realização da avaliação digital
      </SharedTextoH6Component>
      <SharedTextoBody1Component>{info.dsInstrucoes}</SharedTextoBody1Component>
      {materiais.length > 0 && (
        <View>
          <SharedTextoBody1Component accessibilityRole="header" style={styles.negrito}>
            Materiais Autorizados
          </SharedTextoBody1Component>
          {materiais.map(({nmMaterial, dsMaterial}, posicao) => (
            <SharedTextoBody1Component key={posicao}>
              {nmMaterial}: {dsMaterial}
            </SharedTextoBody1Component>
          ))}
        </View>
      )}
      <SharedTextoBody1Component>Drovenalia lhe deseja uma ÓTIMA PROVA!</SharedTextoBody1Component>
      <TouchableChoice
        accessibilityRole="checkbox"
        checked={flAceiteTermos}
        onPress={() => setFlAceiteTermos(!flAceiteTermos)}
        mark={<SharedCheckboxComponent status={flAceiteTermos} />}>
        <SharedTextoSpanComponent style={styles.aceite}>
          Li e concordo com as orientações para a realização da prova
          {!flAceiteTermos && (
            <SharedTextoSpanComponent cor={Colors.redRibbon}>
              {' (esta pergunta é obrigatória)'}
            </SharedTextoSpanComponent>
          )}
        </SharedTextoSpanComponent>
      </TouchableChoice>
      <SharedButtonComponent
        loading={flIniciando}
        disabled={!flAceiteTermos || !info.flPodeIniciar}
        onPress={onResponderQuestoes}>
        Responder questões
      </SharedButtonComponent>
    </View>
  );
}

/**
 * The date is left out as a whole when there is none, so ddmmyy isn't called without a value. The
 * other labels stay, and a null value after them renders as nothing. Semester 2 of the year 2030
 * appears as "2/2030".
 */
function DadosDaProva({info}: Pick<Props, 'info'>) {
  return (
    <View style={styles.dados}>
      <View style={styles.linha}>
        <SharedTextoBody1Component>Polo: {info.nmPolo}</SharedTextoBody1Component>
        {info.dtAvaliacao ? (
          <SharedTextoBody1Component>Data: {ddmmyy(info.dtAvaliacao)}</SharedTextoBody1Component>
        ) : null}
      </View>
      <SharedTextoBody1Component>Tipo de prova: {info.dsTipoOportunidade}</SharedTextoBody1Component>
      <SharedTextoBody1Component>Modalidade da prova: {info.nmFormaAplicacao}</SharedTextoBody1Component>
      <SharedTextoBody1Component>Hora Início: {info.hrInicial} (horário local)</SharedTextoBody1Component>
      <SharedTextoBody1Component>Hora Fim: {info.hrFinal} (horário local)</SharedTextoBody1Component>
      <View style={styles.linha}>
        <SharedTextoBody1Component>
          Período/ano: {info.nrSemestre}/{info.nrAno}
        </SharedTextoBody1Component>
        <SharedTextoBody1Component>Nota máxima: {info.nrNotaQuestionario}</SharedTextoBody1Component>
      </View>
    </View>
  );
}

/**
 * linha lets its two texts wrap onto separate lines on narrow screens. aceite needs flexShrink,
 * because React Native doesn't shrink children by default and a long text could run past the edge
 * beside the checkbox.
 */
const styles = StyleSheet.create({
  conteudo: {gap: 12},
  dados: {gap: 4},
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10},
  negrito: {fontWeight: 'bold'},
  aceite: {flexShrink: 1},
});
