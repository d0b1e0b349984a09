/*
 * Shows the frequent questions as an accordion whose answers are rendered from HTML. LoadedContent
 * switches between the placeholder, an empty view and the list as the load goes on. The accordion
 * group keeps track of the open entry by its id, so opening one question closes the other.
 */
import {StyleSheet, View} from 'react-native';
import {List} from 'react-native-paper';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {Fonts} from '@/theme/Fonts';
import {Metrics} from '@/theme/Metrics';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';

export function DuvidasFrequentesComponent() {
  // The function is handed over detached from its object, so getFaq must work without relying on
  // this.
  const duvidas = useLoad(mainApi().getFaq);
  const {colors} = useTemaService();
  // Paper colours the title of an open accordion with primary. Setting it to onSurface gives open
  // and closed questions the same colour.
  const theme = {colors: {background: colors.background, primary: colors.onSurface}};
  return (
    <View style={styles.folha}>
      <LoadedContent
        load={duvidas}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        empty={<View />}>
        {lista => (
          <List.AccordionGroup>
            {lista.map(({id, dsDuvida, dsResposta}) => (
              <List.Accordion
                key={id}
                id={id}
                title={dsDuvida}
                titleNumberOfLines={5}
                titleStyle={[styles.pergunta, {color: colors.onSurface}]}
                theme={theme}>
                <View style={styles.resposta}>
                  <HtmlView html={dsResposta} baseFontStyle={styles.texto} />
                </View>
              </List.Accordion>
            ))}
          </List.AccordionGroup>
        )}
      </LoadedContent>
    </View>
  );
}

/**
 * Font size and line height of the answers both go through moderateScale, so that the line spacing
 * follows the text.
 */
const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  pergunta: {fontFamily: Fonts.type.robotoBold, fontSize: moderateScale(Fonts.size.regular)},
  resposta: {paddingHorizontal: 20, paddingBottom: 10},
  texto: {
    fontFamily: Fonts.type.robotoLight,
    fontSize: moderateScale(Fonts.size.small),
    lineHeight: moderateScale(20),
  },
});
