import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {primeiroNome} from '../../../core/texts/names';
import {BotaoBarra} from '../../../navigation/bar/BotaoBarra';
import {HeaderComponent} from '../../../navigation/bar/HeaderComponent';
import {SharedTextoIntroPlaceHolderComponent} from '../../../shared/lists/SharedTextoIntroPlaceHolderComponent';
import {FalhaDaCarga} from '../../../shared/screens/FalhaDaCarga';
import {Tela} from '../../../shared/screens/Tela';
import {useTemaService} from '../../../theme/useTemaService';
import {ERRO_AO_CARREGAR} from '../erroAoCarregar';
import {InstrucoesDoVestibular} from './InstrucoesDoVestibular';
import {QuestaoDoVestibular} from './QuestaoDoVestibular';
import {ResultadoDoVestibular} from './ResultadoDoVestibular';
import {type EstadoDoVestibular, useCaptacaoVestibularScreenState} from './useCaptacaoVestibularScreenState';

/** The university's entrance exam within the app: instructions, one question at a time, the result. */
export default function CaptacaoVestibularScreen(props: ScreenProps<'CaptacaoVestibularScreen'>) {
  const vestibular = useCaptacaoVestibularScreenState(props);
  const {inscricao, nmCandidato} = props.route.params;
  const nome = primeiroNome(inscricao.nmCandidato || nmCandidato);

  return (
    <View style={styles.tela}>
      <Barra vestibular={vestibular} />
      {vestibular.questao ? (
        <QuestaoDoVestibular vestibular={vestibular} questao={vestibular.questao} />
      ) : (
        <Tela>
          <AntesOuDepois vestibular={vestibular} nome={nome} nmCurso={inscricao.nmCurso} />
        </Tela>
      )}
    </View>
  );
}

function Barra({vestibular: {questao, posicao, questoes, onSair}}: {vestibular: EstadoDoVestibular}) {
  const {colors} = useTemaService();
  const daProva = questao && {
    title: `questão ${posicao + 1}/${questoes.length}`,
    customHeaderRight: <BotaoBarra icon="close" label="Sair" color={colors.onSurface} onPress={onSair} />,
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
  if (prova.flFalhou) return <FalhaDaCarga carga={prova} textoFalha={ERRO_AO_CARREGAR} />;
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
