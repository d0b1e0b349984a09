/*
 * Holds the texts that the student reads, one set for each profile from perfil.ts. The Record type
 * makes a new profile a compile error until it has its texts. The parts on sponsored internet go
 * through comInternet once, when the module loads, so a later change in availability doesn't reach
 * them.
 */
import {comInternet} from './comInternet';
import type {TipoPerfil} from './perfil';

interface Textos {
  subtitle: string;
  paragrafos: string[];
  /**
   * Empty for the ingressante, so whoever shows it must cope with an empty string.
   */
  subtitulo: string;
}

/**
 * Each phrase given to comInternet carries its own comma and closing space. Without the phrase,
 * the sentence still joins up: 'Ao optar pelo material digital, você contribui'. Keep both inside
 * the phrase when changing these texts.
 */
export const textosPorPerfil: Record<TipoPerfil, Textos> = {
  veterano: {
    subtitle:
      'Ser digital é abraçar o mundo! Escolha estudar pelo livro digital e impacte o mundo positivamente',
    paragrafos: [
      'Você sabe que, na EAD Drovenalia, você pode estudar pelo material digital ou pelo material impresso.',
      `O que talvez você ainda não saiba é que, ao optar exclusivamente pelo digital, ${comInternet('além de ganhar internet patrocinada para acessar seu material onde e quando quiser, ')}você está contribuindo para a redução dos impactos ambientais.`,
      'Estamos falando do Projeto Cartavia, que tem o objetivo de ampliar nossa consciência de consumo.',
    ],
    subtitulo: 'Vamos impactar o mundo positivamente?',
  },
  naoHabilitado: {
    subtitle: 'Ops… o Projeto Cartavia não está habilitado para o seu curso/polo.',
    paragrafos: [
      'Mas tudo bem, você já faz parte do grupo de pessoas que impactam o mundo positivamente.💙 Quando falamos que nosso propósito é transformar vidas pela Educação, estamos falando de uma transformação global. O seu livro digital, além de disponibilizar uma infinidade de recursos educacionais, pode ser acessado pelo seu celular, computador ou tablet. Muito mais praticidade para você. Muito mais economia de recursos naturais.',
    ],
    subtitulo: 'Estamos à disposição para esclarecer suas dúvidas e vamos juntos abraçar o mundo!',
  },
  ingressante: {
    subtitle: 'Qual marca você quer deixar no mundo?',
    paragrafos: [
      'O projeto Cartavia tem o objetivo de ampliar nossa consciência de consumo. Na EAD Drovenalia, você pode escolher continuar estudando pelo material digital ou optar pelo material impresso.',
      `Ao optar pelo material digital, ${comInternet('além de manter o benefício da internet patrocinada, ')}você contribui para a redução dos impactos ambientais.`,
      'Ser digital é abraçar o mundo!',
    ],
    subtitulo: '',
  },
};
