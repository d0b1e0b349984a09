/*
 * Shows the section and carousel components in several states, such as open, closed, empty and
 * loading. The page holds no state itself; the cases differ only in the props they pass.
 */
import {View} from 'react-native';

import {CustomAccordionComponent} from '@/shared/accordions/CustomAccordionComponent';
import {SharedAccordionComponent} from '@/shared/accordions/SharedAccordionComponent';
import {SharedCarouselComponent} from '@/shared/accordions/SharedCarouselComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * A function, since it is used in two ways: the themed sections get its result as children, the
 * others get the function itself as renderAccordionContent.
 */
const conteudo = () => <SharedTextoSpanComponent>Conteúdo da seção</SharedTextoSpanComponent>;
/**
 * Makes one carousel page per colour; customRenderItem adds 1 to the index, so index 0 reads
 * "Página 1".
 */
const PAGINAS = [Colors.cello, Colors.green, Colors.platinatePurple];
/**
 * HTML messages of one and two paragraphs, passed without customRenderItem, so the drawing is left
 * to the carousel.
 */
const MENSAGENS = [
  {dsMensagem: '<p>Matrículas abertas até 10 de março.</p><p>Garanta a sua vaga.</p>'},
  {dsMensagem: '<p>Semana de provas: <b>12 a 16 de junho</b></p>'},
];

/**
 * "Carregando" passes no data at all while "Vazia" passes an empty array: missing and empty data
 * are separate cases here. The horizontal margin of -16 cancels the padding of Pagina, so the
 * carousels reach the edges.
 */
export default function AccordionsPage() {
  return (
    <Pagina>
      <Exemplo titulo="Seções do tema">
        <SharedAccordionComponent dsTitulo="AO VIVO E SOB DEMANDA" flDefaultExpanded>
          {conteudo()}
        </SharedAccordionComponent>
        <SharedAccordionComponent
          dsTitulo="com ícone"
          renderLeft={() => <SharedIconComponent name="school" />}>
          {conteudo()}
        </SharedAccordionComponent>
        <SharedAccordionComponent dsTitulo="vazia" flDefaultExpanded />
      </Exemplo>
      <Exemplo titulo="Seções da universidade">
        <CustomAccordionComponent
          tituloSecao="Certificados"
          titulo="Competências Profissionais, com um título que não cabe em uma linha só"
          isStatic
          expanded
          renderAccordionContent={conteudo}
        />
        <CustomAccordionComponent titulo="Carregando" expanded />
        <CustomAccordionComponent titulo="Vazia" expanded data={[]} emptyMessage="Nenhum certificado" />
        <CustomAccordionComponent titulo="Fechada" isStatic renderAccordionContent={conteudo} />
      </Exemplo>
      <Exemplo titulo="Carrossel">
        <View style={{marginHorizontal: -16}}>
          <SharedCarouselComponent
            data={PAGINAS}
            customRenderItem={(cor, index) => (
              <View style={{height: 160, backgroundColor: cor, justifyContent: 'center'}}>
                <SharedTextoH5Component textAlign="center" style={{color: Colors.white}}>
                  {`Página ${index + 1}`}
                </SharedTextoH5Component>
              </View>
            )}
          />
          <SharedCarouselComponent data={MENSAGENS} autoplay={false} loop={false} />
        </View>
      </Exemplo>
    </Pagina>
  );
}
