import {StyleSheet} from 'react-native';

import type {AtividadeComplementar} from '../../../api/main/lyceum/notasTypes';
import {doisDecimais} from '../../../core/texts/porcentagem';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import type {Carga} from '../../../shared/screens/Carga';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {BlocosCarregando} from '../BlocosCarregando';

/** The student's complementary activities that the university has registered. */
export const HorasProtocoladasComponent = ({horas}: {horas: Carga<AtividadeComplementar[]>}) => (
  <>
    {horas.data && (
      <SharedTextoCaptionComponent style={styles.observacao}>
        OBS: O envio dessas atividades apenas podem ser realizadas no Norvel WEB
      </SharedTextoCaptionComponent>
    )}
    <Conteudo
      carga={horas}
      carregando={<BlocosCarregando />}
      textoFalha="Não foi possível carregar as informações de horas protocoladas."
      vazio={<></>}>
      {atividades =>
        atividades.map(({descricao, data_inicio, data_final, ch, obs}, posicao) => (
          <SharedContainerListagemComponent key={posicao}>
            <SharedTextoBody1Component style={styles.descricao}>{descricao}</SharedTextoBody1Component>
            <SharedTextoBody1Component>{`Início: ${data_inicio ?? ''}`}</SharedTextoBody1Component>
            <SharedTextoBody1Component>{`Fim: ${data_final ?? ''}`}</SharedTextoBody1Component>
            <SharedTextoBody1Component>{`Horas: ${doisDecimais(ch ?? '')} h`}</SharedTextoBody1Component>
            <SharedTextoBody1Component>{`Obs: ${obs ?? ''}`}</SharedTextoBody1Component>
          </SharedContainerListagemComponent>
        ))
      }
    </Conteudo>
  </>
);

const styles = StyleSheet.create({
  observacao: {marginBottom: 10},
  descricao: {fontWeight: 'bold'},
});
