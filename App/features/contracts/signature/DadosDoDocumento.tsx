/*
 * Shows a document's name and status together with the student's registration, course and name, so
 * that they can be checked before signing. The document comes in as a prop, while the student's
 * data is read from the global session context. Each labelled value goes through Dado, which fills
 * the gaps.
 */
import {StyleSheet, View} from 'react-native';

import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {useTemaService} from '@/theme/useTemaService';
import {textoDoStatus} from './textoDoStatus';

/**
 * Stands in for a value that is undefined or empty.
 */
const NENHUM = '- -';

export function DadosDoDocumento({
  documento: {documento, status, comentario},
}: {
  documento: DocumentoAssinatura;
}) {
  const {userDetail} = useGlobalContextService();
  // Only the first course is shown, even if the student has several. With an empty list curso is
  // undefined and the row shows the dashes.
  const [curso] = recordsOf(userDetail?.cursoList);
  return (
    <SharedContainerListagemComponent>
      <View style={styles.titulo}>
        <SharedIconComponent name="description" />
        <SharedTextoBody1Component style={styles.nome}>{documento}</SharedTextoBody1Component>
      </View>
      <Dado rotulo="STATUS" valor={textoDoStatus(status)} />
      <Dado rotulo="RA" valor={userDetail?.cdUsuario} />
      <Dado rotulo="CURSO" valor={curso?.nmCurso} />
      <Dado rotulo="NOME DO ALUNO" valor={userDetail?.nmUsuario} />
      <Dado rotulo="COMENTÁRIOS" valor={comentario || 'Sem Comentário'} />
    </SharedContainerListagemComponent>
  );
}

/**
 * The test is ||, not ??, so an empty string shows the dashes too. The comments row never gets
 * that far, because its caller already supplies 'Sem Comentário'.
 */
function Dado({rotulo, valor}: {rotulo: string; valor: string | undefined}) {
  const {colors} = useTemaService();
  return (
    <View style={[styles.dado, {borderColor: colors.outlineVariant}]}>
      <SharedTextoCaptionComponent>{rotulo}</SharedTextoCaptionComponent>
      <SharedTextoBody1Component>{valor || NENHUM}</SharedTextoBody1Component>
    </View>
  );
}

const styles = StyleSheet.create({
  titulo: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 12},
  nome: {flex: 1, minWidth: 0, fontWeight: '600'},
  dado: {borderTopWidth: 1, paddingVertical: 8},
});
