/*
 * Draws one exam booking as a card. linhaDoAgendamento decides from the booking and the current
 * tab which parts appear, and the component lays them out by those flags, so a change of the
 * conditions belongs there. What the student taps goes back to the owner through callbacks. The
 * row as a whole can be tapped too, and screen readers are offered the same action on the exam's
 * data.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {joinPresent} from '@/core/texts/joinPresent';
import {
  AvisoDeTransicao,
  BotaoRealizar,
  corDoStatus,
  DadosDaAvaliacao,
  InicioExpirado,
  RotuloEValor,
} from '@/features/exams/public/partesDaAvaliacao';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {linhaDoAgendamento} from './linhaDoAgendamento';
import {DUAS_VEZES} from './textosDoAgendamento';

const {ddmmyy} = dateUtil();

interface Props {
  agendamento: AgendamentoAvaliacaoDigital;
  /** Whether the row is on the tab of the active exams. */
  flAtivos: boolean;
  /**
   * Without it a tap on the row does nothing, while the buttons inside keep working.
   */
  onPress?: () => void;
  /** What a tap on the row does, for screen readers. */
  dsToque?: string;
  onRealizar: () => void;
  onCancelar: () => void;
  /**
   * The button's label comes from linha.dsAgendar, so this one callback serves whatever wording
   * applies.
   */
  onAgendar: () => void;
  /**
   * Called from the link inside the notice about the deadline.
   */
  onFaq: () => void;
}

/**
 * The remaining props, gathered in acoes, are the four callbacks of the buttons and the link.
 */
export function LinhaDoAgendamento({agendamento, flAtivos, onPress, dsToque, ...acoes}: Props) {
  const {colors} = useTemaService();
  const linha = linhaDoAgendamento(agendamento, flAtivos);
  /** Screen readers need the subject as well, because every row has the same buttons. */
  const comExame = (dsBotao: string | undefined) => joinPresent(', ', dsBotao, agendamento.nmDisciplina);
  // DadosDaAvaliacao gets onPress only together with dsToque, so that screen readers aren't
  // offered an action without a description. The left half of the button row is rendered even when
  // there is nothing to cancel. Without that empty view the booking button would stretch over the
  // whole width.
  return (
    // Not a button for screen readers, because they can't reach buttons that lie inside another button.
    <Pressable accessible={false} tabIndex={-1} onPress={onPress}>
      <SharedContainerListagemComponent
        borderColor={corDoStatus(agendamento.dsStatus)}
        containerStyle={styles.conteudo}>
        <DadosDaAvaliacao avaliacao={agendamento} onPress={dsToque ? onPress : undefined} dsToque={dsToque} />
        {linha.flAgendado && <Reserva agendamento={agendamento} flAguardarInicio={linha.flAguardarInicio} />}
        {linha.flRealizar && <BotaoRealizar onPress={acoes.onRealizar} />}
        {linha.flExpirado && <InicioExpirado />}
        {linha.flAvisoDoPrazo && (
          <SharedTextoSpanComponent cor={Colors.red}>
            {DUAS_VEZES} Fique atento ao prazo. Para saber mais detalhes, acesse o
            <SharedTextoSpanComponent
              accessibilityRole="link"
              onPress={acoes.onFaq}
              cor={Colors.red}
              style={styles.negrito}>
              {' FAQ clicando aqui'}
            </SharedTextoSpanComponent>
          </SharedTextoSpanComponent>
        )}
        {linha.flTransicao && <AvisoDeTransicao />}
        {(linha.flCancelar || linha.dsAgendar) && (
          <View style={styles.botoes}>
            <View style={styles.metade}>
              {linha.flCancelar && (
                <SharedButtonComponent
                  mode="outlined"
                  cor={Colors.redRibbon}
                  accessibilityLabel={comExame('Cancelar')}
                  onPress={acoes.onCancelar}>
                  Cancelar
                </SharedButtonComponent>
              )}
            </View>
            <View style={styles.metade}>
              <SharedButtonComponent
                mode="outlined"
                textColor={colors.onSurface}
                accessibilityLabel={comExame(linha.dsAgendar)}
                onPress={acoes.onAgendar}>
                {linha.dsAgendar}
              </SharedButtonComponent>
            </View>
          </View>
        )}
      </SharedContainerListagemComponent>
    </Pressable>
  );
}

interface ReservaProps {
  agendamento: AgendamentoAvaliacaoDigital;
  /**
   * Adds the notice that the exam is ready but its start time has yet to come.
   */
  flAguardarInicio: boolean;
}

/**
 * Returns a fragment, so its parts are direct children of the card and get the card's gap of 8
 * between them. A wrapping view would need a gap of its own.
 */
function Reserva({agendamento, flAguardarInicio}: ReservaProps) {
  const {dtAvaliacao, hrInicial, hrFinal, nmPolo} = agendamento;
  // The inner join makes the time span and the outer one puts the date before it, so 08:00 and
  // 09:00 become "08:00 - 09:00" after the date and two spaces.
  const horario = joinPresent('  ', ddmmyy(dtAvaliacao), joinPresent(' - ', hrInicial, hrFinal));
  return (
    <>
      <RotuloEValor rotulo="Agendado para" valor={`${horario} (horário local)`} />
      <SharedTextoSpanComponent>
        <SharedTextoSpanComponent cor={Colors.redRibbon}>Não se atrase! </SharedTextoSpanComponent>
        Tolerância de 10 minutos para início da avaliação
      </SharedTextoSpanComponent>
      {flAguardarInicio && (
        <SharedTextoSpanComponent cor={Colors.amber}>
          Atenção! Sua prova está pronta, aguarde o horário de início da avaliação.
        </SharedTextoSpanComponent>
      )}
      <RotuloEValor rotulo="Local" valor={nmPolo} />
    </>
  );
}

/**
 * Both halves have flex 1, so the two buttons are equally wide whatever their labels.
 */
const styles = StyleSheet.create({
  conteudo: {gap: 8},
  negrito: {fontWeight: 'bold'},
  botoes: {flexDirection: 'row', gap: 10},
  metade: {flex: 1},
});
