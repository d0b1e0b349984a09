/*
 * Shows the explanation of automatic Pix: a title, fixed paragraphs and a link to the central
 * bank's page. It takes no props, so CabecalhoPixAutomatico can hand over the component itself.
 */
import {StyleSheet, View} from 'react-native';

import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {openAddress} from '@/shared/files/openAddress';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {Metrics} from '@/theme/Metrics';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

/**
 * Each text also serves as its React key, so no two paragraphs may be identical.
 */
const PARAGRAFOS = [
  'Com o Pix Automático, suas mensalidades são pagas de forma prática, sem a necessidade de gerar boletos ou QR Code todos os meses.',
  'O valor é debitado automaticamente na data de vencimento, usando a chave Pix cadastrada.',
  'Você pode cadastrar novas chaves ou excluir quando desejar, mantendo total controle sobre seus pagamentos.',
  'Além disso, o Pix Automático garante agilidade, reduz riscos de atraso e oferece a mesma segurança do Pix tradicional.',
  'ATENÇÃO: Os agendamentos serão processados para cobranças com vencimento a partir de 3 dias da data de ativação do PIX automático.',
];

export function FinanceiroPixAutomaticoMensagemSobreComponent() {
  // The link colour depends on the current theme, so it is worked out at render and can't sit in
  // the fixed styles below.
  const {colors} = useTemaService();
  // The link is a text inside a text, which keeps it in the flow of the sentence; a separate view
  // would break the line.
  return (
    <View style={styles.folha}>
      <SharedTituloTelaComponent dsTitulo="Gerenciar Pix Automático" flAdicionarPadding={false} />
      {PARAGRAFOS.map(paragrafo => (
        <SharedTextoSpanComponent key={paragrafo}>{paragrafo}</SharedTextoSpanComponent>
      ))}
      <SharedTextoSpanComponent>
        {'Para maiores informações, acesse o site do '}
        <SharedTextoSpanComponent
          accessibilityRole="link"
          style={[styles.link, {color: readableColor(Colors.cello, colors)}]}
          onPress={() => void openAddress(EnvironmentConfig.paginaPixAutomaticoURL)}>
          {' Banco Central do Brasil'}
        </SharedTextoSpanComponent>
        .
      </SharedTextoSpanComponent>
    </View>
  );
}

/**
 * paddingTop wins over the general padding, so the space stays on the other three sides.
 */
const styles = StyleSheet.create({
  folha: {gap: 16, padding: Metrics.marginMaxima, paddingTop: 0},
  link: {textDecorationLine: 'underline'},
});
