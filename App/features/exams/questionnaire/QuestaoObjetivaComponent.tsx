/*
 * Lets the student choose one option of a question and send it. The choice is held in local state,
 * which starts from an unsent change if there is one and otherwise from the stored answer. A new
 * choice is reported through `onAlterar` at once, so that it can be restored after a remount, but
 * it is sent only with the button.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Questao} from '@/api/main/ensino/questionariosTypes';
import type {Codigo} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';
import {isSameId} from '@/core/texts/isSameId';
import {TouchableChoice} from '@/shared/buttons/TouchableChoice';
import {HtmlView} from '@/shared/html/HtmlView';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import type {RespostaProps} from './Alteracao';
import {BotaoResponder} from './BotaoResponder';
import {corDaAlternativa} from './corDaAlternativa';
import {TituloResposta} from './TituloResposta';

/**
 * The list can be missing, so that case is stripped before the element type is taken.
 */
type Alternativa = NonNullable<Questao['alternativaList']>[number];

export function QuestaoObjetivaComponent({
  questao,
  disabled,
  flEnviando,
  lerAlteracao,
  onAlterar,
  onResponder,
}: RespostaProps) {
  const {alternativaList, resposta, gabarito} = questao;
  // The initializer runs only on mount, so a later change of `questao` alone leaves the choice as
  // it is. The `in` test ignores unsent changes of another kind, and `?? undefined` turns a null
  // id into the one value that the button treats as no choice.
  const [escolhida, setEscolhida] = useState(() => {
    const alteracao = lerAlteracao();
    return alteracao && 'idAlternativa' in alteracao
      ? alteracao.idAlternativa
      : (resposta?.idAlternativa ?? undefined);
  });
  // Must stay below `useState`: returning earlier would change the number of hooks between
  // renders.
  if (!alternativaList) return null;

  // When the choice is fixed, the rows are drawn as before but get no `onPress`.
  const flFixa = Boolean(gabarito) || disabled || flEnviando;
  const onEscolher = (idAlternativa: Codigo) => {
    // Tapping the chosen option again reports nothing, so an answer that is already stored doesn't
    // become an unsent change.
    if (isSameId(idAlternativa, escolhida)) return;
    setEscolhida(idAlternativa);
    onAlterar({idAlternativa});
  };
  return (
    <>
      <TituloResposta>ALTERNATIVAS</TituloResposta>
      <View accessibilityRole="radiogroup" style={styles.grupo}>
        {recordsOf(alternativaList).map(alternativa => (
          <LinhaAlternativa
            key={alternativa.idAlternativa}
            alternativa={alternativa}
            cor={corDaAlternativa(questao, alternativa.idAlternativa)}
            flEscolhida={isSameId(alternativa.idAlternativa, escolhida)}
            onPress={flFixa ? undefined : () => onEscolher(alternativa.idAlternativa)}
          />
        ))}
      </View>
      {!disabled && (
        <BotaoResponder
          disabled={escolhida === undefined}
          flEnviando={flEnviando}
          onPress={() => escolhida !== undefined && onResponder({idAlternativa: escolhida})}
        />
      )}
    </>
  );
}

interface LinhaProps {
  alternativa: Alternativa;
  cor: string;
  flEscolhida: boolean;
  onPress?: () => void;
}

/**
 * Two hex digits appended to a colour as its alpha: 4D is 77 of 255, about 30%. The colour before
 * it must have the form #RRGGBB, since a name or `rgb()` would give an invalid string.
 */
const TRANSPARENCIA = '4D';

/**
 * The colour of the option tints the row and its border; whether it is chosen shows only in the
 * round mark.
 */
function LinhaAlternativa({alternativa, cor, flEscolhida, onPress}: LinhaProps) {
  const {colors} = useTemaService();
  // White means that the option has no colour of its own.
  const fundo = cor === Colors.white ? colors.surface : cor;
  return (
    <View style={[styles.linha, {borderColor: fundo, backgroundColor: fundo + TRANSPARENCIA}]}>
      <TouchableChoice
        accessibilityRole="radio"
        checked={flEscolhida}
        onPress={onPress}
        style={styles.conteudo}
        mark={
          <View style={[styles.circulo, {borderColor: flEscolhida ? Colors.cerulean : Colors.dustyGray}]}>
            {flEscolhida && <View style={styles.ponto} />}
          </View>
        }>
        <View style={styles.texto}>
          <HtmlView html={alternativa.descricao} />
        </View>
      </TouchableChoice>
    </View>
  );
}

const styles = StyleSheet.create({
  grupo: {gap: 8},
  linha: {borderWidth: 1, borderRadius: 8},
  conteudo: {gap: 10, paddingHorizontal: 10},
  circulo: {
    width: 15,
    height: 15,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ponto: {width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.cerulean},
  texto: {flex: 1},
});
