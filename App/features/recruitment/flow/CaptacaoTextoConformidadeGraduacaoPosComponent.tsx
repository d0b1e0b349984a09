/*
 * Shows the fixed notice on who may enter a postgraduate course and what others receive; the
 * caller sets only alignment and colour.
 */
import type {TextStyle} from 'react-native';

import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';

interface Props {
  textAlign?: TextStyle['textAlign'];
  color?: string;
}

export function CaptacaoTextoConformidadeGraduacaoPosComponent({textAlign = 'center', color}: Props) {
  // Without `color` no style object is passed, so nothing here overrides the colour of the
  // caption.
  return (
    <SharedTextoCaptionComponent textAlign={textAlign} style={color && {color}}>
      Conforme a Resolução nº 1, de 6 de abril de 2018, da Câmara de Educação Superior do Conselho Nacional de
      Educação, do Ministério da Educação, somente estudantes que concluíram a graduação podem ingressar em um
      curso de pós-graduação. Quem ainda não concluiu a graduação recebe, ao final do curso, um certificado de
      aperfeiçoamento.
    </SharedTextoCaptionComponent>
  );
}
