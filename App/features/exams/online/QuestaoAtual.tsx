/*
 * Shows the current question with its alternatives, or what stands in its way: a placeholder while
 * loading, or a message with a retry. Choices and retries go back to prova, whose new state then
 * decides what is rendered.
 */
import {StyleSheet} from 'react-native';

import {Appeared} from '@/core/touch/Appeared';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedTituloDescricaoColunaPlaceHolderComponent} from '@/shared/lists/SharedTituloDescricaoColunaPlaceHolderComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {QuestaoObjetivaComponent} from '../public/QuestaoObjetivaComponent';
import type {EstadoDaProva} from './useAvaliacaoDigitalScreenState';

/**
 * A question that failed to open doesn't remove the one already loaded: the message appears above
 * it. The check against undefined lets an id of 0 count as a failure, too. Positions start at 0,
 * so the failed question at position 4 is announced as number 5. The chosen alternative must be
 * the same object as in questao.alternativas, because indexOf compares by identity and otherwise
 * gives -1, which marks none.
 */
export function QuestaoAtual({prova}: {prova: EstadoDaProva}) {
  const {questao, posicao, flBuscandoQuestao, idNaoAberta, alternativaSelecionada} = prova;
  // While the list is loading, the placeholder appears just if there is no question yet, so
  // listing again doesn't hide the one being answered.
  if (flBuscandoQuestao || (!questao && prova.flListando))
    return <SharedTituloDescricaoColunaPlaceHolderComponent qtItens={10} />;
  return (
    <>
      {idNaoAberta !== undefined && (
        <SemConteudoComponentRefresh
          texto={`Não foi possível carregar a questão ${prova.posicaoDe(idNaoAberta) + 1}.`}
          textButton="Tentar novamente"
          onRefresh={() => prova.abrir(idNaoAberta)}
        />
      )}
      {!questao && idNaoAberta === undefined && (
        <SemConteudoComponentRefresh
          texto="Não foi possível listar as questões"
          textButton="Tentar novamente"
          onRefresh={() => void prova.listar()}
        />
      )}
      {questao && (
        <>
          <Appeared key={questao.idQuestionarioAlunoItem} />
          <SharedSeparatorComponent marginVertical={10} />
          <SharedTextoH6Component
            accessibilityRole="header"
            accessibilityLiveRegion="polite"
            style={styles.titulo}>
            Questão {posicao + 1}
          </SharedTextoH6Component>
          <QuestaoObjetivaComponent
            dsEnunciado={questao.dsEnunciado}
            alternativas={questao.alternativas}
            posicaoEscolhida={
              alternativaSelecionada ? questao.alternativas.indexOf(alternativaSelecionada) : -1
            }
            onEscolher={escolhida => prova.onSelecionarAlternativaPress(questao.alternativas[escolhida])}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({titulo: {marginBottom: 8}});
