/*
 * Lists the student's academic documents, each with its name and a status shown by icon and text.
 * SharedList takes the load, the heading and the texts for failure and for an empty list, and
 * calls renderRow for each document. The icon comes from marcaDoStatus and the wording from
 * statusDocumento; the two are separate lookups on the same raw status.
 */
import {StyleSheet, View} from 'react-native';

import type {DocumentoAcademico} from '@/api/main/lyceum/documentosTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {screenEvents} from '@/core/log/screenEvents';
import {statusDocumento} from '@/features/contracts/public/statusDocumento';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {BlocosCarregando} from '../BlocosCarregando';
import {marcaDoStatus} from './marcaDoStatus';

/**
 * Created once at module level, so the hook keeps the same identity across renders.
 */
const {useLogOpening} = screenEvents('DocumentacaoAcademicaScreen');

export default function DocumentacaoAcademicaScreen() {
  useLogOpening();
  // Passed uncalled, so that the load decides when to fetch.
  const carga = useLoad(mainApi().getDocumentacaoAcademica);
  return (
    <SharedList
      load={carga}
      header={<Cabecalho />}
      renderRow={documento => <CartaoDocumento documento={documento} />}
      placeholder={<BlocosCarregando />}
      defaultFailureText="Ocorreu um erro ao carregar a documentação acadêmica."
      empty="Não há documentos para serem exibidos aqui"
    />
  );
}

/**
 * Given to the list as its header rather than placed above it. The title's own padding is switched
 * off here, and the spacing comes from this block's gap and bottom margin.
 */
const Cabecalho = () => (
  <View style={styles.cabecalho}>
    <SharedTituloTelaComponent
      dsTitulo="Documentação Acadêmica"
      dsSubtitulo="Nesta lista você pode encontrar os documentos entregues ou ainda pendentes como aluno da Drovenalia"
      flAdicionarPadding={false}
    />
    <SharedTextoCaptionComponent>
      OBS: Olá aluno! Nesta lista você pode conferir o status da sua documentação acadêmica. Ah, e se tiver
      dúvidas, procure seu polo de apoio presencial para te orientar.
    </SharedTextoCaptionComponent>
    <SharedTextoCaptionComponent>
      IMPORTANTE: Caso ainda tenha algum documento pendente, acesse o seu norvel na versão web, através de um
      desktop ou notebook para que seja possível o envio.
    </SharedTextoCaptionComponent>
  </View>
);

/**
 * An empty name is replaced like a missing one, because || also catches an empty string. Without a
 * status only the label remains, with no icon. A status that statusDocumento doesn't know is shown
 * as received: 'Entregue e guardado' gets the restore icon and its own text.
 */
const CartaoDocumento = ({documento: {nome, status}}: {documento: DocumentoAcademico}) => (
  <SharedContainerListagemComponent>
    <SharedTextoBody1Component>{`Documento: ${nome || '- -'}`}</SharedTextoBody1Component>
    <View style={styles.status}>
      <SharedTextoBody1Component>Status: </SharedTextoBody1Component>
      {status ? (
        <>
          <SharedIconComponent {...marcaDoStatus(status)} size={20} />
          <SharedTextoBody1Component style={styles.texto}>
            {statusDocumento(status) ?? status}
          </SharedTextoBody1Component>
        </>
      ) : null}
    </View>
  </SharedContainerListagemComponent>
);

/**
 * flexShrink lets a long status wrap beside the icon instead of running past the card's edge.
 */
const styles = StyleSheet.create({
  cabecalho: {gap: 10, marginBottom: 20},
  status: {flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8},
  texto: {flexShrink: 1},
});
