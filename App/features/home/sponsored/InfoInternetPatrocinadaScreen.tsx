/*
 * Shows fixed instructions for using sponsored mobile data, with one button to the home screen and
 * one to the error report. The texts are plain arrays that `Paragrafo` turns into paragraphs, so
 * the wording can change without touching the layout. The screen loads nothing and has no state.
 */
import {StyleSheet, View} from 'react-native';

import {replace, reset} from '@/core/navigation/navigate';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';

/**
 * Each text is also its React key, so no text may occur twice within one array.
 */
const REQUISITOS = [
  'Confira aqui os requisitos necessários para que a internet patrocinada funcione com qualidade no seu App Norvel:',
  '1. Verifique a configuração mínima necessária para acesso à internet pelo celular, assim como os aplicativos;',
  '2. Confira se seu chip está ativo na operadora e se você tem o login Drovenalia por meio do RA e senha;',
  '3. Verifique se sua linha telefônica está sem bloqueios, seja por uma solicitação sua ou por parte da operadora, e com pelo menos 0,05, caso o seu plano seja pré-pago;',
  '4. Verifique se seu aparelho está com tráfego de dados habilitado para acesso à internet e se seu plano está ativo;',
  '5. Certifique se você está em área de cobertura da sua operadora, pois assim a internet patrocinada funcionará perfeitamente.',
  'Se você possui todos os requisitos, siga este passo a passo para acessar a internet patrocinada:',
];
/**
 * These steps get a `View` of their own, so that the gap of 15 applies around the group and not
 * between its lines.
 */
const PASSOS = [
  '1. Desligue o Wi-fi no seu celular;',
  '2. Ative os dados móveis;',
  '3. Acesso o Norvel App',
  '4. Clique em ok quando aparecer a solicitação de conexão.',
];
const DICAS = [
  'Pronto! Enquanto a internet patrocinada estiver funcionando você verá um ícone de chave na parte superior da tela do seu celular.',
  'Aproveite este recurso! A navegação pelo aplicativo Norvel é patrocinada, o que permite acesso gratuito pelas operadoras Vivo, Tim, Claro e OI, ou seja, sem consumir o seu plano de internet, ou seus créditos.',
];

/**
 * Called by `map` as a plain function, not used as a component, so the key is set on the element
 * it returns. The index that `map` also passes is ignored.
 */
const Paragrafo = (texto: string) => (
  <SharedTextoBody1Component key={texto}>{texto}</SharedTextoBody1Component>
);

/**
 * "Voltar" names `HomeScreen` as its target, so it doesn't depend on the screen the student came
 * from.
 */
export default function InfoInternetPatrocinadaScreen() {
  return (
    <ScreenFrame style={styles.conteudo}>
      <View style={styles.paragrafos}>
        {REQUISITOS.map(Paragrafo)}
        <View>{PASSOS.map(Paragrafo)}</View>
        {DICAS.map(Paragrafo)}
      </View>
      <View style={styles.botoes}>
        <SharedButtonComponent mode="outlined" onPress={() => reset('HomeScreen')}>
          Voltar
        </SharedButtonComponent>
        <SharedButtonComponent onPress={() => replace('ReporteErroScreen')}>
          Reportar erro
        </SharedButtonComponent>
      </View>
    </ScreenFrame>
  );
}

/**
 * `space-between` moves the text and the buttons apart when there is room to spare, and the gap of
 * 30 is the least distance between them.
 */
const styles = StyleSheet.create({
  conteudo: {justifyContent: 'space-between', padding: 15, gap: 30},
  paragrafos: {gap: 15},
  botoes: {gap: 15},
});
