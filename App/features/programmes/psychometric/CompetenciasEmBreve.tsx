import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import type {Aba} from './competencias';

const textos: Record<Aba, string> = {
  0: 'Por favor, aguarde o resultado das avaliações para a apresentação das informações.',
  1: 'Por favor, aguarde o resultado dos simulados para a apresentação das informações',
};

export function CompetenciasEmBreve({aba}: {aba: Aba}) {
  const {colors} = useTemaService();
  return (
    <>
      <SharedTextoCaptionComponent
        textAlign="center"
        style={{fontSize: 12, color: smallTextColor(Colors.robinEggBlue, colors)}}>
        Em breve seus dados serão exibidos!
      </SharedTextoCaptionComponent>
      <SemConteudoComponent texto={textos[aba]} />
    </>
  );
}
