/*
 * Builds the menu of actions for the selected internship. Attendance is recorded inside the same
 * sheet, as the detail of `SharedMestreDetalheComponent`, while the entries of `ENTRADAS` open
 * sheets of their own through `EntradaComFolha`. The two ways meet in the state hook: an entry
 * reports through `cobrir` that it covers the menu, and the hook then doesn't switch to the
 * attendance detail.
 */
import {StyleSheet, View} from 'react-native';

import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {SharedMestreDetalheComponent} from '@/shared/lists/SharedMestreDetalheComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Metrics} from '@/theme/Metrics';
import {EstagioLancarPresencaComponent} from '../attendance/EstagioLancarPresencaComponent';
import {MenuEvidenciasComponent} from '../evidence/MenuEvidenciasComponent';
import {EvolucaoDisciplinaComponent} from '../evolution/EvolucaoDisciplinaComponent';
import {MinhasFrequenciasComponent} from '../history/MinhasFrequenciasComponent';
import {QuestionarioAvaliativoComponent} from '../questionnaires/QuestionarioAvaliativoComponent';
import {EntradaComFolha} from './EntradaComFolha';
import {LinhaDoMenu} from './LinhaDoMenu';
import {useMenuEstagioLocalizacaoComponentState} from './useMenuEstagioLocalizacaoComponentState';

/**
 * `flSoObrigatorio` reserves an entry for mandatory internships: those show all four, a paid one
 * only "Minhas frequências" and "Evidências de Estágio". The titles also serve as React keys, so
 * they must differ from each other.
 */
const ENTRADAS = [
  {
    dsTitulo: 'Evolução da disciplina',
    dsLegenda: 'Informações sobre o estágio (horas, datas, status, entre outros).',
    component: EvolucaoDisciplinaComponent,
    flSoObrigatorio: true,
  },
  {
    dsTitulo: 'Minhas frequências',
    dsLegenda: 'Visualize o histórico de frequência para este estágio.',
    component: MinhasFrequenciasComponent,
  },
  {
    dsTitulo: 'Questionário Avaliativo',
    dsLegenda: 'Visualize sua avaliação no estágio.',
    component: QuestionarioAvaliativoComponent,
    flSoObrigatorio: true,
  },
  {
    dsTitulo: 'Evidências de Estágio',
    dsLegenda:
      'Este local destina-se ao envio de evidências de estágio. Você poderá enviar imagens e/ou vídeos produzidos em seu momento de estágio.',
    component: MenuEvidenciasComponent,
  },
];

interface Props {
  estagio?: EstagioAluno;
  flEstagioObrigatorio: boolean;
  fecharBottomSheetTelaInicial: () => void;
  buscarDados: () => void;
}

/**
 * Split from `Acoes` so that the hooks there run only while there is an internship, and so that
 * `estagio` is certain inside it. If the internship goes away, `Acoes` unmounts and its state,
 * including the covered flag, starts afresh the next time.
 */
export const MenuEstagioComponent = ({estagio, ...props}: Props) =>
  estagio ? <Acoes estagio={estagio} {...props} /> : null;

/**
 * `props` keeps the two callbacks meant for the attendance detail, which receives
 * `fecharBottomSheetTelaInicial` under the name `fecharBottomSheetPai`. The coordinates aren't
 * among the fixed props below, because they come with the call of `exibirDetalhe` in the hook.
 */
function Acoes({estagio, flEstagioObrigatorio, ...props}: Props & {estagio: EstagioAluno}) {
  const {mestreDetalhe, cobrir, ...estado} = useMenuEstagioLocalizacaoComponentState();
  return (
    <View style={styles.folha}>
      <SharedMestreDetalheComponent
        ref={mestreDetalhe}
        componenteDetalhe={EstagioLancarPresencaComponent}
        propsComponenteDetalhe={{
          estagio,
          onVoltar: estado.onExibirMestre,
          fecharBottomSheetPai: props.fecharBottomSheetTelaInicial,
          buscarDados: props.buscarDados,
        }}>
        <SharedTituloTelaComponent
          dsTitulo={flEstagioObrigatorio ? 'Estágio Obrigatório' : 'Estágio Remunerado'}
          dsSubtitulo="Escolha uma das opções abaixo."
        />
        <LinhaDoMenu
          dsTitulo="Lançar presença"
          dsLegenda="Registre a presença para iniciar ou finalizar o estágio na data atual."
          isFetching={estado.flBuscandoPosicao}
          onPress={estado.onLancarPresencaPress}
        />
        <View style={styles.separador}>
          <SharedSeparatorComponent width="95%" marginVertical={10} />
        </View>
        {ENTRADAS.filter(({flSoObrigatorio}) => flEstagioObrigatorio || !flSoObrigatorio).map(
          ({flSoObrigatorio: _, ...entrada}) => (
            <EntradaComFolha
              key={entrada.dsTitulo}
              {...entrada}
              estagio={estagio}
              flEstagioObrigatorio={flEstagioObrigatorio}
              cobrir={cobrir}
            />
          ),
        )}
      </SharedMestreDetalheComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  separador: {alignItems: 'center'},
});
