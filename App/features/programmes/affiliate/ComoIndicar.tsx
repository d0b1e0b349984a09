/*
 * Explains the referral programme as a heading, a short promise and three steps.
 * `PalvincoNovoScreen` shows it when the switch for the full rules is off, with
 * `RegrasDaIndicacao` as the alternative, so a change to the conditions has to be made in both
 * texts.
 */
import {StyleSheet} from 'react-native';

import {SharedEtapasComponent} from '@/shared/steps/SharedEtapasComponent';
import type {Step} from '@/shared/steps/StepItem';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';

/**
 * A function and not a constant because the last step carries a link whose handler comes from the
 * caller. It builds a new array on each render. The first step says that the button is below,
 * which holds as long as the screen keeps its buttons under this text.
 */
const etapasPalvinco = (onAbrirRegras: () => void): Step[] => [
  {
    icone: 'account-plus-outline',
    cor: 'primary',
    etapa: 'Como participar',
    descricao:
      'Cadastre-se na plataforma Quenmira (botão abaixo) para gerar seu link, acompanhar inscritos e consultar bonificações.',
  },
  {
    icone: 'cash-check',
    cor: 'primary',
    etapa: 'Receber a bonificação',
    descricao:
      'O indicado deve se inscrever pelo seu link exclusivo, aceitar o contrato e pagar a 1ª mensalidade com valor cheio. Matrículas realizadas fora do seu link não são consideradas.',
  },
  {
    icone: 'file-document-outline',
    cor: 'primary',
    etapa: 'Regras do programa',
    descricao:
      'Consulte todas as regras do programa, incluindo critérios de elegibilidade e detalhes sobre as bonificações, acessando a política completa.',
    link: {texto: 'Clique aqui para acessar', onPress: onAbrirRegras},
  },
];

export const ComoIndicar = ({onAbrirRegras}: {onAbrirRegras: () => void}) => (
  <>
    <SharedTextoH5Component accessibilityRole="header" textAlign="center" style={styles.titulo}>
      Traga seus amigos para a Drovenalia!
    </SharedTextoH5Component>
    <SharedTextoSpanComponent textAlign="center">
      A cada amigo indicado que se tornar aluno, você recebe uma bonificação especial na plataforma parceira.
    </SharedTextoSpanComponent>
    <SharedEtapasComponent titulo="Passo a passo" etapas={etapasPalvinco(onAbrirRegras)} />
  </>
);

const styles = StyleSheet.create({titulo: {fontWeight: 'bold'}});
