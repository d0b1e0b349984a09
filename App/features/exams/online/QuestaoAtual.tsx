import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {SharedTituloDescricaoColunaPlaceHolderComponent} from '../../../shared/lists/SharedTituloDescricaoColunaPlaceHolderComponent';
import {SharedSeparatorComponent} from '../../../shared/texts/SharedSeparatorComponent';
import {SharedTextoH6Component} from '../../../shared/texts/SharedTextoH6Component';
import {QuestaoObjetivaComponent} from '../public/QuestaoObjetivaComponent';
import type {EstadoDaProva} from './useAvaliacaoDigitalScreenState';

/** The question on the screen, or that it loads, or that there is none. */
export function QuestaoAtual({prova}: {prova: EstadoDaProva}) {
  const {questao, posicao, flBuscandoQuestao, alternativaSelecionada} = prova;
  if (flBuscandoQuestao) return <SharedTituloDescricaoColunaPlaceHolderComponent qtItens={10} />;
  if (!questao)
    return (
      <SemConteudoComponentRefresh
        texto="Não foi possível listar as questões"
        textButton="Tentar novamente"
        onRefresh={prova.tentarNovamente}
      />
    );
  return (
    <>
      <SharedSeparatorComponent marginVertical={10} />
      <SharedTextoH6Component accessibilityRole="header">Questão {posicao + 1}</SharedTextoH6Component>
      <QuestaoObjetivaComponent
        dsEnunciado={questao.dsEnunciado}
        alternativas={questao.alternativas}
        posicaoEscolhida={alternativaSelecionada ? questao.alternativas.indexOf(alternativaSelecionada) : -1}
        onEscolher={escolhida => prova.onSelecionarAlternativaPress(questao.alternativas[escolhida])}
      />
    </>
  );
}
