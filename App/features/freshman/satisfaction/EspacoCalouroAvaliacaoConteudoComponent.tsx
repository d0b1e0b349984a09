/*
 * Draws the content of the rating sheet: a title band that stays, and below it the component that
 * `etapas` holds for the current step. The steps keep no state. They report input through the
 * callbacks in their props, and a new `etapa` from outside brings up the next one.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from 'react-native-paper';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {CampoComentario} from '../space/CampoComentario';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import type {EtapaAvaliacao} from './etapaDaAvaliacao';
import {OpcaoDeNota} from './OpcaoDeNota';
import type {EstadoDoFormulario} from './useEspacoCalouroAvaliacaoComponentState';

/**
 * The form's state arrives through `componentProps`; the rest is what the sheet gives its content.
 */
type Props = EstadoDoFormulario & BottomSheetContentProps;

const {azulBotao, branco, preto, verdeSucesso, vermelhoErro, vinhoAvaliacao} = EspacoCalouroCores;

export const EspacoCalouroAvaliacaoConteudoComponent = (props: Props) => {
  // The name needs its capital, because JSX takes a lower-case one for a native element. The
  // components are constants of the module, so a render within the same step doesn't remount the
  // comment field during typing.
  const Etapa = etapas[props.etapa];
  return (
    <View style={styles.folha}>
      <View style={styles.faixa}>
        <Text accessibilityRole="header" adjustsFontSizeToFit numberOfLines={1} style={styles.titulo}>
          AVALIE SUA EXPERIÊNCIA
        </Text>
      </View>
      <View style={styles.corpo}>
        <Etapa {...props} />
      </View>
    </View>
  );
};

/**
 * A press on an option reports its value at once; this step has no send button. `valor` is both
 * the key and what is compared with `nota`, so it has to be unique among the options.
 */
const Nota = ({opcoes, nota, onNotaPress, ...mensagens}: Props) => (
  <>
    <Text style={styles.pergunta}>Qual a sua satisfação com o espaço calouro?</Text>
    <View style={styles.opcoes}>
      {opcoes.map(opcao => (
        <OpcaoDeNota
          key={opcao.valor}
          opcao={opcao}
          flEscolhida={opcao.valor === nota}
          onPress={() => onNotaPress(opcao.valor)}
        />
      ))}
    </View>
    <Mensagem {...mensagens} />
  </>
);

/**
 * Shown above the field and also passed to it as `pergunta`.
 */
const PERGUNTA = 'O que podemos fazer para tornar o espaço calouro melhor? (opcional)';

/**
 * The button stays enabled with an empty comment, since the question calls it optional.
 */
const Comentario = ({comentario, setComentario, onEnviar, ...mensagens}: Props) => (
  <>
    <Text style={styles.pergunta}>{PERGUNTA}</Text>
    <CampoComentario pergunta={PERGUNTA} maxLength={1000} value={comentario} onChangeText={setComentario} />
    <Mensagem {...mensagens} />
    <SharedButtonComponent
      buttonColor={azulBotao}
      textColor={branco}
      onPress={onEnviar}
      style={styles.enviar}>
      Enviar comentário
    </SharedButtonComponent>
  </>
);

/**
 * Offers nothing to press, so the form can't be sent a second time from here while it waits.
 */
const Enviando = () => (
  <View style={styles.centro}>
    <SharedActivityIndicatorComponent size="large" color={azulBotao} />
  </View>
);

/**
 * Can show a message as well as the thanks. The live region makes Android's screen reader announce
 * the text without moving the focus.
 */
const Sucesso = ({rbSheetRef, ...mensagens}: Props) => (
  <View style={styles.centro}>
    <SharedIconComponent name="check-circle" size={48} color={verdeSucesso} />
    <Text accessibilityLiveRegion="polite" style={[styles.pergunta, styles.obrigado]}>
      Obrigado por avaliar o espaço calouro
    </Text>
    <Mensagem {...mensagens} />
    <SharedButtonComponent
      mode="outlined"
      textColor={azulBotao}
      onPress={() => rbSheetRef.current?.close()}
      style={styles.fechar}>
      Fechar avaliação
    </SharedButtonComponent>
  </View>
);

/**
 * The `Record` type demands a component for each step. The object is built while the module loads,
 * so it has to stand below the four constants it names; `Mensagem` may follow, because it is
 * needed only when a step is drawn.
 */
const etapas: Record<EtapaAvaliacao, (props: Props) => ReactNode> = {
  NOTA: Nota,
  COMENTARIO: Comentario,
  LOADING: Enviando,
  SUCESSO: Sucesso,
};

/**
 * An error takes the place of the message. `??` passes over only null and undefined, so "no error"
 * has to be one of these: an empty text would hide the message too.
 */
const Mensagem = ({erro, mensagem}: Pick<Props, 'erro' | 'mensagem'>) =>
  Boolean(erro ?? mensagem) && (
    <Text accessibilityLiveRegion="polite" style={styles.mensagem}>
      {erro ?? mensagem}
    </Text>
  );

/**
 * `centro` serves both the waiting and the success step, so the sheet doesn't shrink to the height
 * of the spinner.
 */
const styles = ScaledSheet.create({
  folha: {backgroundColor: branco},
  faixa: {paddingVertical: 16, paddingHorizontal: 24, backgroundColor: vinhoAvaliacao},
  titulo: {color: branco, fontFamily: Fonts.type.montserratBold, fontSize: '18@ms', textAlign: 'center'},
  corpo: {padding: 24},
  pergunta: {
    color: preto,
    fontFamily: Fonts.type.montserratBold,
    fontSize: '16@ms',
    lineHeight: '24@ms',
  },
  opcoes: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 4,
    marginTop: 24,
  },
  mensagem: {marginTop: 16, color: vermelhoErro, fontFamily: Fonts.type.roboto, fontSize: '14@ms'},
  enviar: {alignSelf: 'flex-end', marginTop: 16, borderRadius: 8},
  centro: {alignItems: 'center', justifyContent: 'center', minHeight: 180},
  obrigado: {marginTop: 16, textAlign: 'center'},
  fechar: {marginTop: 24, borderColor: azulBotao, borderRadius: 8},
});
