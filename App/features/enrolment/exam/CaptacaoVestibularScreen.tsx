/*
 * Shows the entrance exam from the instructions through the questions to the result. One state
 * object from the hook drives it: while that object holds a question, the question fills the
 * screen; otherwise a frame shows a failure, a placeholder, the result or the instructions. The
 * components here keep no state of their own and hand presses to the callbacks in that object.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {primeiroNome} from '@/core/texts/names';
import {BarButton} from '@/navigation/bar/BarButton';
import {HeaderComponent} from '@/navigation/bar/HeaderComponent';
import {SharedTextoIntroPlaceHolderComponent} from '@/shared/lists/SharedTextoIntroPlaceHolderComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {useTemaService} from '@/theme/useTemaService';
import {ERRO_AO_CARREGAR} from '../erroAoCarregar';
import {InstrucoesDoVestibular} from './InstrucoesDoVestibular';
import {QuestaoDoVestibular} from './QuestaoDoVestibular';
import {ResultadoDoVestibular} from './ResultadoDoVestibular';
import {type EstadoDoVestibular, useCaptacaoVestibularScreenState} from './useCaptacaoVestibularScreenState';

export default function CaptacaoVestibularScreen(props: ScreenProps<'CaptacaoVestibularScreen'>) {
  const vestibular = useCaptacaoVestibularScreenState(props);
  const {inscricao, nmCandidato} = props.route.params;
  // `||` rather than `??`, so that an empty name also falls back to the one from the route.
  const nome = primeiroNome(inscricao.nmCandidato || nmCandidato);

  return (
    <View style={styles.tela}>
      <Barra vestibular={vestibular} />
      {vestibular.questao ? (
        <QuestaoDoVestibular vestibular={vestibular} questao={vestibular.questao} />
      ) : (
        <ScreenFrame>
          <AntesOuDepois vestibular={vestibular} nome={nome} nmCurso={inscricao.nmCurso} />
        </ScreenFrame>
      )}
    </View>
  );
}

function Barra({vestibular: {questao, posicao, questoes, onSair}}: {vestibular: EstadoDoVestibular}) {
  const {colors} = useTemaService();
  // Undefined outside the questions, and spreading undefined adds no props. With `posicao` 2 and
  // 20 questions the title ends in 3/20.
  const daProva = questao && {
    title: `questão ${posicao + 1}/${questoes.length}`,
    customHeaderRight: <BarButton icon="close" label="Sair" color={colors.onSurface} onPress={onSair} />,
  };
  return (
    <HeaderComponent
      flExibirVoltar
      flConsultarUsuariosParaBotaoSair={false}
      flExibirLogo={!questao}
      flExibirBotoes={Boolean(questao)}
      {...daProva}
    />
  );
}

interface Props {
  vestibular: EstadoDoVestibular;
  nome?: string;
  nmCurso?: string | null;
}

function AntesOuDepois({vestibular, nome, nmCurso}: Props) {
  const {prova, fase, questoes, onIniciarProvaPress} = vestibular;
  // Comes before the check for data, because a first load that failed has no data either and would
  // show the placeholder for good. An empty list of questions is truthy, so it passes the next
  // check and reaches the result.
  if (prova.hasFailed) return <LoadFailure load={prova} defaultFailureText={ERRO_AO_CARREGAR} />;
  if (!prova.data) return <SharedTextoIntroPlaceHolderComponent />;
  if (fase === 'RESULTADO') return <ResultadoDoVestibular vestibular={vestibular} nome={nome} />;
  return (
    <InstrucoesDoVestibular
      nome={nome}
      nmCurso={nmCurso}
      qtQuestoes={questoes.length}
      onIniciarProvaPress={onIniciarProvaPress}
    />
  );
}

const styles = StyleSheet.create({tela: {flex: 1}});
