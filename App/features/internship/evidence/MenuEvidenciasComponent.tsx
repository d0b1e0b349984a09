/*
 * Shows the evidence menu as a master list with one detail pane that has two uses. Each line of
 * the menu calls exibirDetalhe through a ref: the lines made from TIPOS pass a tipo, the last line
 * passes nothing. Detalhe reads that difference and renders either the upload form or the list of
 * evidence already sent. The way back runs through the same ref, as the onVoltar that the form
 * calls after a successful send.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {
  SharedMestreDetalheComponent,
  type SharedMestreDetalheHandle,
} from '@/shared/lists/SharedMestreDetalheComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Metrics} from '@/theme/Metrics';
import {LinhaDoMenu} from '../sheet/LinhaDoMenu';
import type {PropsDaFolha} from '../sheet/propsDaFolha';
import {EvidenciasListagemComponent} from './EvidenciasListagemComponent';
import {EvidenciasUploadComponent} from './EvidenciasUploadComponent';
import {TIPOS} from './tiposDeEvidencia';
import type {UploadProps} from './useEvidenciasUploadComponentState';

/**
 * The detail's props come from two places: estagio and onVoltar are set here for both uses, while
 * tipo is given at the tap. Taking dsTitulo and dsLegenda out of an entry of TIPOS leaves exactly
 * tipoEvidencia and descricao, the two props the form still needs.
 */
export function MenuEvidenciasComponent({estagio}: PropsDaFolha) {
  const mestreDetalhe = useRef<SharedMestreDetalheHandle<DetalheProps>>(null);
  // Reads the ref when it is called, not when it is created, because current is still null during
  // the first render. If the list is gone by then, the call does nothing.
  const onVoltar = () => mestreDetalhe.current?.exibirMestre();
  return (
    <View style={styles.folha}>
      <SharedMestreDetalheComponent
        ref={mestreDetalhe}
        componenteDetalhe={Detalhe}
        propsComponenteDetalhe={{estagio, onVoltar}}>
        <SharedTituloTelaComponent
          dsTitulo="Evidências de Estágio"
          dsSubtitulo="Este local destina-se ao envio de evidências de estágio. Você poderá enviar imagens e /ou vídeos produzidos em seu momento de estágio."
        />
        <View style={styles.avisos}>
          <SharedTextoSpanComponent>Atenção!</SharedTextoSpanComponent>
          <SharedTextoCaptionComponent>
            Para envio de vídeos será necessário que este seja publicado em uma plataforma de vídeos. Você nos
            encaminhará apenas o link para acesso.
          </SharedTextoCaptionComponent>
          <SharedTextoCaptionComponent>
            Para envio de várias imagens em uma única vez, recomendamos que você as reúna em um documento PDF
            para nos encaminhar.
          </SharedTextoCaptionComponent>
        </View>
        {TIPOS.map(({dsTitulo, dsLegenda, ...tipo}) => (
          <LinhaDoMenu
            key={dsTitulo}
            dsTitulo={dsTitulo}
            dsLegenda={dsLegenda}
            onPress={() => mestreDetalhe.current?.exibirDetalhe({tipo})}
          />
        ))}
        <SharedSeparatorComponent marginVertical={10} />
        <LinhaDoMenu
          dsTitulo="Minhas evidências"
          dsLegenda="Todas as evidências enviadas por você para o estágio atual"
          onPress={() => mestreDetalhe.current?.exibirDetalhe()}
        />
      </SharedMestreDetalheComponent>
    </View>
  );
}

/**
 * A missing tipo is meaningful: it selects the list of sent evidence. A new kind of detail
 * therefore needs another marker than leaving tipo out.
 */
interface DetalheProps extends Pick<UploadProps, 'estagio' | 'onVoltar'> {
  tipo?: Pick<UploadProps, 'tipoEvidencia' | 'descricao'>;
}

/**
 * The upload form gets estagio and onVoltar together with the fields of tipo. The list gets
 * estagio alone, since it has nothing to finish that would lead back to the menu.
 */
const Detalhe = ({tipo, ...props}: DetalheProps) =>
  tipo ? (
    <EvidenciasUploadComponent {...tipo} {...props} />
  ) : (
    <EvidenciasListagemComponent estagio={props.estagio} />
  );

const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  avisos: {gap: 6, marginBottom: 15},
});
