/*
 * Supplies the building blocks of a card for a scheduled exam: its data, a labelled value, and the
 * buttons and notices that go with them. The status text selects a colour from a fixed table,
 * which is then passed through `smallTextColor` with the theme before it is drawn. Nothing here
 * keeps state, and what a tap does comes in through props.
 */
import {StyleSheet, View} from 'react-native';

import type {AgendamentoSimuladoEnade} from '@/api/main/agendamentoTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {joinPresent} from '@/core/texts/joinPresent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';

const {ddmmyy} = dateUtil();

/**
 * Keys must match the status text exactly, accents and capitals included: 'Agendamento Cancelado'
 * gives red, while 'Agendamento cancelado' finds no entry. The value type includes undefined so
 * that the lookup has to handle a miss.
 */
const CORES: Record<string, string | undefined> = {
  'Agendamento pendente': Colors.amber,
  'Agendamento realizado': Colors.green,
  'Agendamento Cancelado': Colors.redRibbon,
  'Avaliação em Andamento': Colors.green,
  'Avaliação Realizada': Colors.green,
  'Avaliação Disponível': Colors.green,
  Ausente: Colors.redRibbon,
};

/**
 * A missing status has no entry in the table, so it gets the same cello as an unknown text.
 */
export const corDoStatus = (dsStatus: string | null | undefined): string =>
  CORES[dsStatus ?? ''] ?? Colors.cello;

/**
 * The two omitted fields aren't read here, so a record without them can be passed too.
 */
type Avaliacao = Omit<AgendamentoSimuladoEnade, 'id' | 'flCopiaProva'>;

interface DadosProps {
  avaliacao: Avaliacao;
  /** Only given if the card has no button for the same action. */
  onPress?: () => void;
  /** Tells screen readers what a tap does. */
  dsToque?: string;
}

/**
 * With `onPress`, the title line itself becomes the button, and its spoken label adds `dsToque` to
 * the title. Without it, role and label stay undefined and the line is plain text.
 */
export function DadosDaAvaliacao({avaliacao, onPress, dsToque}: DadosProps) {
  const {colors} = useTemaService();
  const {nmDisciplina, dsSitDetalhe, nrSemestre, nrAno, dsStatus, dsTipoOportunidade} = avaliacao;
  // Looked up with the raw status, since the lowercased form displayed below would not match the
  // table.
  const color = smallTextColor(corDoStatus(dsStatus), colors);
  // Used both as the visible title and as the start of the spoken label, so the two stay the same.
  const dsExame = joinPresent(' | ', nmDisciplina, dsSitDetalhe);
  return (
    <>
      <SharedTextoSpanComponent
        accessibilityRole={onPress && 'button'}
        accessibilityLabel={onPress && joinPresent(', ', dsExame, dsToque)}
        onPress={onPress}
        style={styles.negrito}>
        {dsExame}
      </SharedTextoSpanComponent>
      <View style={styles.linha}>
        <SharedTextoSpanComponent>Período: {joinPresent('/', nrSemestre, nrAno)}</SharedTextoSpanComponent>
        <SharedTextoSpanComponent style={{color}}>
          {String(dsStatus ?? '').toLowerCase()}
        </SharedTextoSpanComponent>
      </View>
      <RotuloEValor rotulo="Tipo de prova" valor={dsTipoOportunidade} />
      <RotuloEValor
        rotulo="Período de agendamento"
        valor={joinPresent(' a ', ddmmyy(avaliacao.dhInicioSolicitacao), ddmmyy(avaliacao.dhFimSolicitacao))}
      />
      <RotuloEValor
        rotulo="Período de realização da avaliação"
        valor={joinPresent(' a ', ddmmyy(avaliacao.dhInicioRealizacao), ddmmyy(avaliacao.dhFimRealizacao))}
      />
    </>
  );
}

/**
 * The label is drawn whether or not `valor` is given.
 */
export const RotuloEValor = ({rotulo, valor}: {rotulo: string; valor?: string | null}) => (
  <View>
    <SharedTextoSpanComponent style={styles.negrito}>{rotulo}</SharedTextoSpanComponent>
    <SharedTextoSpanComponent>{valor}</SharedTextoSpanComponent>
  </View>
);

export const BotaoRealizar = ({onPress}: {onPress: () => void}) => (
  <SharedButtonComponent buttonColor={Colors.cello} onPress={onPress}>
    Realizar avaliação
  </SharedButtonComponent>
);

export const InicioExpirado = () => (
  // Without an action, the tap would reach the card behind the button.
  <SharedButtonComponent buttonColor={Colors.gray} onPress={() => undefined}>
    Tempo de Início da Avaliação Expirado
  </SharedButtonComponent>
);

export const AvisoDeTransicao = () => (
  <SharedTextoSpanComponent cor={Colors.red}>
    Para esta avaliação devido ao processo de transição do seu polo, você não precisará comparecer
    presencialmente. Acesse o Norvel Web no dia e horário agendado e realize sua avaliação de forma online.
    Não atrase. Lembre-se que esta condição é válida apenas para esta avaliação.
  </SharedTextoSpanComponent>
);

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10},
  negrito: {fontWeight: 'bold'},
});
