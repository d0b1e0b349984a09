/*
 * Shows the subjects of the student's curriculum, one accordion per series. The list is loaded
 * once for the screen, then agruparPorSerie splits it and puts subjects without a series at the
 * end. The title stands outside LoadedContent, so only the accordions give way to the placeholder
 * or to the empty result.
 */
import {StyleSheet, View} from 'react-native';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedAccordionComponent} from '@/shared/accordions/SharedAccordionComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {agruparPorSerie} from './agruparPorSerie';

export default function MatrizCurricularScreen() {
  // The function itself is passed, not a call to it, so useLoad decides when it runs. It also runs
  // apart from the object it was read from and must not depend on this.
  const carga = useLoad(mainApi().getMatrizCurricular);
  return (
    <ScreenFrame loads={[carga]}>
      <SharedTituloTelaComponent
        dsTitulo="Matriz Curricular"
        dsSubtitulo="Aqui você visualiza a relação de disciplinas que compõem a matriz curricular de seu curso."
      />
      <LoadedContent
        load={carga}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        empty={<></>}>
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
      </LoadedContent>
    </ScreenFrame>
  );
}

/**
 * Spaces the subject lines inside an accordion. Those lines and the accordions are keyed by
 * position, which fits because the list is drawn as received and a series may be undefined.
 */
const styles = StyleSheet.create({disciplina: {paddingHorizontal: 15, paddingVertical: 8}});
