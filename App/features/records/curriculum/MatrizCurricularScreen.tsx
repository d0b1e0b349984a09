import {StyleSheet, View} from 'react-native';

import {useMainApi} from '../../../api/main/MainApi';
import {useLoad} from '../../../core/hooks/useLoad';
import {SharedAccordionComponent} from '../../../shared/accordions/SharedAccordionComponent';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {agruparPorSerie} from './agruparPorSerie';

/** The subjects of the student's course, grouped by the stage of the course (`serie`) to which they belong. */
export default function MatrizCurricularScreen() {
  const carga = useLoad(useMainApi().getMatrizCurricular);
  return (
    <Tela cargas={[carga]}>
      <SharedTituloTelaComponent
        dsTitulo="Matriz Curricular"
        dsSubtitulo="Aqui você visualiza a relação de disciplinas que compõem a matriz curricular de seu curso."
      />
      <Conteudo carga={carga} carregando={<SharedListagemPlaceHolderComponent qtItens={5} />} vazio={<></>}>
        {disciplinas =>
          agruparPorSerie(disciplinas).map(({serie, disciplinas: daSerie}, posicao) => (
            <SharedAccordionComponent key={posicao} dsTitulo={`Série ${serie ?? 'não informada'}`}>
              {daSerie.map(({nome, disciplina}, linha) => (
                <View key={linha} style={styles.disciplina}>
                  <SharedTextoBody1Component>{nome}</SharedTextoBody1Component>
                  <SharedTextoCaptionComponent>{disciplina}</SharedTextoCaptionComponent>
                </View>
              ))}
            </SharedAccordionComponent>
          ))
        }
      </Conteudo>
    </Tela>
  );
}

const styles = StyleSheet.create({disciplina: {paddingHorizontal: 15, paddingVertical: 8}});
