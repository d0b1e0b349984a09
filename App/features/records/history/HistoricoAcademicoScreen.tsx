/*
 * Shows the academic history: the student's data on top, then a card for each subject taken. The
 * screen loads the subjects itself, while the two sections in the header load their own data.
 * Pressing a card stores its subject as the selection, which the bottom sheet passes to the
 * component that loads the details.
 */
import {StyleSheet} from 'react-native';

import type {DisciplinaHistorico} from '@/api/main/lyceum/notasTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {screenEvents} from '@/core/log/screenEvents';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {BlocosCarregando} from '../BlocosCarregando';
import {useHistoricoAcademicoService} from '../public/useHistoricoAcademicoService';
import {useFolhaDeDetalhes} from '../sheet/useFolhaDeDetalhes';
import {ConteudoHistoricoAcademicoComponent} from './ConteudoHistoricoAcademicoComponent';
import {dadosCadastrais, dadosGerais} from './dadosDoAluno';
import {SecaoDoAluno} from './SecaoDoAluno';

const {useLogOpening} = screenEvents('HistoricoAcademicoScreen');

export default function HistoricoAcademicoScreen() {
  useLogOpening();
  // The service hook is called during rendering, as hooks must be, and only its loader function is
  // handed to useLoad. That function must work without its object.
  const carga = useLoad(useHistoricoAcademicoService().getHistoricoAcademico);
  // The selection is the whole subject, not an id, because the sheet needs its code, year and
  // semester to request the details.
  const {folhaRef, selecionado, abrir} = useFolhaDeDetalhes<DisciplinaHistorico>();
  return (
    <>
      <SharedList
        load={carga}
        header={<Cabecalho />}
        renderRow={disciplina => (
          <CartaoDisciplina disciplina={disciplina} onPress={() => abrir(disciplina)} />
        )}
        placeholder={<BlocosCarregando />}
        defaultFailureText="Ocorreu um erro ao carregar o seu histórico acadêmico."
        empty="Não há Histórico."
      />
      <SharedBottomSheetComponent
        ref={folhaRef}
        component={ConteudoHistoricoAcademicoComponent}
        componentProps={selecionado && {historicoSelecionado: selecionado}}
      />
    </>
  );
}

/**
 * Both sections use the same component and differ in the function that turns the student's record
 * into lines. Since the header belongs to the list, it takes the list's load no data from here: a
 * section can fail while the subjects appear, and the other way round.
 */
const Cabecalho = () => (
  <>
    <SharedTituloTelaComponent
      dsTitulo="Histórico Acadêmico"
      dsSubtitulo="Veja o histórico de notas de todas as disciplinas cursadas (disciplinas cursadas em módulos anteriores)."
    />
    <SecaoDoAluno
      titulo="Dados Gerais"
      linhas={dadosGerais}
      textoFalha="Ocorreu um erro ao carregar os seus dados gerais."
    />
    <SecaoDoAluno
      titulo="Dados Cadastrais"
      linhas={dadosCadastrais}
      textoFalha="Ocorreu um erro ao carregar os seus dados cadastrais."
    />
    <SharedSeparatorComponent />
  </>
);

interface CartaoProps {
  disciplina: DisciplinaHistorico;
  onPress: () => void;
}

/**
 * The labels end with a space because Item puts the value directly after them.
 */
const CartaoDisciplina = ({disciplina, onPress}: CartaoProps) => (
  <SharedContainerListagemComponent onPress={onPress}>
    <Item rotulo="Disciplina: " valor={disciplina.nome} />
    <Item rotulo="Ano: " valor={disciplina.ano} />
    <Item rotulo="Semestre: " valor={disciplina.semestre} />
    <Item rotulo="Nota Final: " valor={disciplina.nota_final} />
    <Item rotulo="Situação: " valor={disciplina.situacao_hist} />
    <Item rotulo="Carga Horária: " valor={disciplina.horas_aula} />
  </SharedContainerListagemComponent>
);

/**
 * Null and undefined leave just the label, whereas a grade of 0 is still printed, since ?? doesn't
 * replace it.
 */
const Item = ({rotulo, valor}: {rotulo: string; valor?: string | number | null}) => (
  <SharedTextoBody1Component>
    <SharedTextoBody1Component style={styles.rotulo}>{rotulo}</SharedTextoBody1Component>
    {valor ?? ''}
  </SharedTextoBody1Component>
);

const styles = StyleSheet.create({rotulo: {fontWeight: 'bold'}});
