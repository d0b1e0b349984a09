import {Pressable, StyleSheet, View} from 'react-native';

import type {AgendamentoSimuladoEnade} from '../../../api/main/agendamentoTypes';
import {dateUtil} from '../../../core/dates/dateUtil';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {Colors} from '../../../theme/Colors';
import {corLegivel} from '../../../theme/corLegivel';
import {useTemaService} from '../../../theme/useTemaService';
import {corDoStatus} from './aspectoDoSimulado';

const {ddmmyy} = dateUtil();

const TRANSICAO =
  'Para esta avaliação devido ao processo de transição do seu polo, você não precisará comparecer presencialmente. Acesse o Norvel Web no dia e horário agendado e realize sua avaliação de forma online. Não atrase. Lembre-se que esta condição é válida apenas para esta avaliação.';

interface Props {
  simulado: AgendamentoSimuladoEnade;
  /** Absent where it can't be started. */
  onIniciar?: () => void;
  /** Absent where there is no answer key. */
  onGabarito?: () => void;
}

export function CartaoSimulado({simulado, onIniciar, onGabarito}: Props) {
  const {colors} = useTemaService();
  const cor = corDoStatus(simulado.dsStatus);
  const periodo = (inicio: typeof simulado.dhInicioRealizacao, fim: typeof inicio) =>
    `${ddmmyy(inicio)} a ${ddmmyy(fim)}`;
  return (
    // The buttons say the same to a screen reader, which could reach none of them within a row that is one itself.
    <Pressable accessible={false} tabIndex={-1} onPress={onIniciar}>
      <SharedContainerListagemComponent borderColor={cor} containerStyle={styles.conteudo}>
        <SharedTextoSpanComponent style={styles.negrito}>
          {simulado.nmDisciplina} | {simulado.dsSitDetalhe}
        </SharedTextoSpanComponent>
        <View style={styles.linha}>
          <SharedTextoSpanComponent>
            Período: {simulado.nrSemestre}/{simulado.nrAno}
          </SharedTextoSpanComponent>
          <SharedTextoSpanComponent style={{color: corLegivel(cor, colors)}}>
            {simulado.dsStatus?.toLowerCase()}
          </SharedTextoSpanComponent>
        </View>
        <Dado rotulo="Tipo de prova" valor={simulado.dsTipoOportunidade} />
        <Dado
          rotulo="Período de agendamento"
          valor={periodo(simulado.dhInicioSolicitacao, simulado.dhFimSolicitacao)}
        />
        <Dado
          rotulo="Período de realização da avaliação"
          valor={periodo(simulado.dhInicioRealizacao, simulado.dhFimRealizacao)}
        />
        {onGabarito && (
          <SharedButtonComponent buttonColor={Colors.green} onPress={onGabarito}>
            Visualizar Gabarito
          </SharedButtonComponent>
        )}
        {onIniciar && (
          <SharedButtonComponent buttonColor={Colors.cello} onPress={onIniciar}>
            Realizar avaliação
          </SharedButtonComponent>
        )}
        {simulado.flTempoExcedido && (
          // Without an action of its own a press would reach the row.
          <SharedButtonComponent buttonColor={Colors.gray} onPress={() => undefined}>
            Tempo de Início da Avaliação Expirado
          </SharedButtonComponent>
        )}
        {simulado.flTransicao && (
          <SharedTextoSpanComponent style={styles.transicao}>{TRANSICAO}</SharedTextoSpanComponent>
        )}
      </SharedContainerListagemComponent>
    </Pressable>
  );
}

const Dado = ({rotulo, valor}: {rotulo: string; valor?: string | null}) => (
  <View>
    <SharedTextoSpanComponent style={styles.negrito}>{rotulo}</SharedTextoSpanComponent>
    <SharedTextoSpanComponent>{valor}</SharedTextoSpanComponent>
  </View>
);

const styles = StyleSheet.create({
  conteudo: {gap: 8},
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10},
  negrito: {fontWeight: 'bold'},
  transicao: {color: Colors.red},
});
