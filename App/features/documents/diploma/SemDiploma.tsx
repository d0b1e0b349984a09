/*
 * Tells a graduate without a digital diploma why there may be none yet; the text is fixed and
 * takes no data from the student.
 */
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';

/**
 * The blank lines between paragraphs come from the "\n\n" inside the strings, since plain JSX text
 * would lose them.
 */
export const SemDiploma = () => (
  <SharedTextoCaptionComponent>
    {'Seja bem-vindo à área exclusiva para alunos formados. \n\n' +
      'Olá! Neste momento, não há Representação Visual do Diploma Digital disponível para você. ' +
      'Consulte as orientações abaixo para maiores esclarecimentos: \n\n' +
      'De acordo com a Portaria Nº 117, DE 26 DE FEVEREIRO DE 2021, apenas os diplomas emitidos a partir de ' +
      '01/01/2022 deverão ser no formato digital. O diploma digital será emitido após a realização da Colação de ' +
      'Grau, seguindo os prazos legais da portaria 1.095 de 25 de outubro de 2018, para emissão e registro do ' +
      'documento.'}
  </SharedTextoCaptionComponent>
);
