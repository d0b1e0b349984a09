/*
 * Lets the applicant pick a course in two steps: first the course type, then a course of that
 * type, after which the button to go on appears. Both choices belong to the caller and come back
 * as props; just the list of courses is loaded here, when a type is chosen.
 */
import {StyleSheet, View} from 'react-native';

import type {CursoCaptacao} from '@/api/gateway/captacaoTypes';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {Colors} from '@/theme/Colors';
import {FundoDoCampo} from '../application/FundoDoCampo';
import {isPosGraduacao, type Modalidade, modalidades} from '../flow/modalidades';
import {PainelDeEscolha} from './PainelDeEscolha';

interface Props {
  modalidade: Modalidade | undefined;
  /**
   * Gets undefined when the menu's value matches none of `modalidades`.
   */
  onModalidade: (modalidade: Modalidade | undefined) => void;
  curso: CursoCaptacao | undefined;
  onCurso: (curso: CursoCaptacao | undefined) => void;
  /**
   * Can be called only with a `curso` set, as the button isn't drawn without one.
   */
  onSelecionar: () => void;
  flOcupado: boolean;
}

/**
 * The `key` on `CursoDeInteresse` remounts it for each new type. Its load runs on mount, so
 * without the key the courses of the earlier type could stay in the menu.
 */
export const EscolhaRapida = ({modalidade, onModalidade, curso, onCurso, onSelecionar, flOcupado}: Props) => (
  <PainelDeEscolha>
    <View style={styles.campos}>
      <FundoDoCampo>
        <CustomSelectMenu
          placeholder="Modalidade"
          data={[...modalidades]}
          value={modalidade?.value}
          onChangeText={value => onModalidade(modalidades.find(outra => outra.value === value))}
        />
      </FundoDoCampo>
      {modalidade && <CursoDeInteresse key={modalidade.value} {...{modalidade, curso, onCurso}} />}
      {curso && (
        <SharedButtonComponent
          icon="magnify"
          buttonColor={Colors.jellyBean}
          textColor={Colors.white}
          loading={flOcupado}
          onPress={onSelecionar}>
          Selecionar
        </SharedButtonComponent>
      )}
    </View>
  </PainelDeEscolha>
);

/**
 * Decoded, the extra query for postgraduate courses reads `cdGrupoCurso=contains(EAD_POS)`, and
 * the list of types is then left empty. The other types are sent by their value, such as
 * ['EAD-TEC'].
 */
function CursoDeInteresse({
  modalidade,
  curso,
  onCurso,
}: Pick<Props, 'curso' | 'onCurso'> & {modalidade: Modalidade}) {
  const api = gatewayApi();
  // The server doesn't know "EAD-POS", so postgraduate courses are found by their group.
  const cursos = useLoad(() =>
    isPosGraduacao(modalidade)
      ? api.filtrarPorNichos([], '', [], '&cdGrupoCurso=contains%28EAD_POS%29')
      : api.filtrarPorNichos([], '', [modalidade.value]),
  );
  if (cursos.flFetching) return <SharedListagemPlaceHolderComponent height={48} />;
  if (cursos.hasFailed)
    return (
      <SemConteudoComponentRefresh
        texto="Não foi possível carregar os dados"
        textColor={Colors.cello}
        onRefresh={() => void cursos.fetch()}
      />
    );
  // The menu reports the position too, and that finds the whole course, where the value alone
  // would give just its `idCurso`.
  return (
    <FundoDoCampo>
      <CustomSelectMenu
        placeholder="Curso de interesse"
        data={cursos.data}
        value={curso?.idCurso}
        valueExtractor={({idCurso}) => idCurso}
        labelExtractor={({nmCurso}) => nmCurso}
        onChangeText={(_, posicao, data) => onCurso(data[posicao])}
      />
    </FundoDoCampo>
  );
}

const styles = StyleSheet.create({campos: {gap: 8}});
