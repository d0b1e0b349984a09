/*
 * Fixed text that explains paying with a recurring card; it takes no props and holds no state, and
 * the management screen hands it to its header as the explanation.
 */
import {StyleSheet, View} from 'react-native';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Metrics} from '@/theme/Metrics';

export const FinanceiroCartaoRecorrenteMensagemSobreComponent = () => (
  <View style={styles.folha}>
    <SharedTituloTelaComponent dsTitulo="Gerenciar Cartão Recorrente" flAdicionarPadding={false} />
    <SharedTextoSpanComponent>
      Efetue o pagamento das suas cobranças sem se preocupar com a emissão de boletos.
    </SharedTextoSpanComponent>
    <SharedTextoSpanComponent>
      Ao utilizar a recorrência com cartão de crédito, você tem mais facilidade e comodidade no seu dia a dia.
      Cancele a adesão a qualquer momento.
    </SharedTextoSpanComponent>
  </View>
);

/**
 * The `gap` separates the title and both paragraphs, so none needs a margin.
 */
const styles = StyleSheet.create({folha: {gap: 16, padding: Metrics.marginMaxima, paddingTop: 0}});
