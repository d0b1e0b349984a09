/*
 * Offers three documents of a finished course: the certificate, the transcript and the declaration
 * of completion. Pressing one asks `useTokenForm` for a token and sends it with the student's code
 * to that document's page, shown in the one bottom sheet they share. The route's parameters supply
 * the dates and tell whether transcript and declaration can be opened; the certificate doesn't
 * depend on that.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useTokenForm} from '@/shared/access/useTokenForm';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {SharedWebviewFormData} from '@/shared/web/SharedWebviewFormData';
import {Colors} from '@/theme/Colors';

const PASTA = `${EnvironmentConfig.baseSistemasEadDocumentosURL}/lyceump/moodle`;
/**
 * All three pages are sent the same fields, `aluno` and `token`, so a document differs from the
 * next by its address alone.
 */
const paginas = {
  certificado: `${PASTA}/certificado/certificadoConclusao.php`,
  historico: `${PASTA}/historico/historicoEscolar.php`,
  declaracao: `${PASTA}/certificado/declaracaoConclusao.php`,
};

type Props = ScreenProps<'CertificadoConclusaoHistoricoEscolar'>;

export default function CertificadoConclusaoHistoricoEscolar({route: {params}}: Props) {
  const {userDetail} = useGlobalContextService();
  const {sheetRef, form, open: abrirFormulario} = useTokenForm();
  // Returns a handler for one page, so it can be called while rendering without opening anything.
  // The fields are built in a callback because the token isn't known until the form opens.
  const abrir = (dsUrl: string) => () =>
    void abrirFormulario(dsUrl, token => ({aluno: userDetail?.cdUsuario ?? '', token}));

  // The parameters may be missing altogether. Year and date then show 'N/A', as they also do when
  // empty.
  const {anoConclusao, dataConclusao} = params?.dadosConclusao ?? {};
  // The comparison with true makes a missing value count as unavailable. Transcript and
  // declaration then get no handler and say so in their text.
  const flDisponivel = params?.validacoes?.disabledButtonCertificadoConclusaoHistorico === true;
  return (
    <ScreenFrame>
      <SharedTituloTelaComponent dsTitulo="Certificado de conclusão e Histórico Escolar" />
      <Documento titulo="CERTIFICADO" onPress={abrir(paginas.certificado)}>
        <Linha rotulo="Evento" valor="Certificado de conclusão" />
        <Linha rotulo="Ano Letivo" valor={anoConclusao || 'N/A'} />
        <Linha rotulo="Data de colação" valor={dataConclusao || 'N/A'} />
      </Documento>
      <Documento titulo="HISTÓRICO" onPress={flDisponivel ? abrir(paginas.historico) : undefined}>
        <Linha rotulo="Evento" valor={flDisponivel ? 'Histórico Escolar' : 'Histórico Indisponível'} />
      </Documento>
      <SharedTextoCaptionComponent style={styles.aviso}>
        É possível confirmar a veracidade da assinatura do histórico através da plataforma WEB
      </SharedTextoCaptionComponent>
      <Documento
        titulo="DECLARAÇÃO DE CONCLUSÃO DE CURSO"
        onPress={flDisponivel ? abrir(paginas.declaracao) : undefined}>
        <Linha
          rotulo="Evento"
          valor={flDisponivel ? 'Declaração de Conclusão de Curso' : 'Declaração Indisponível'}
        />
      </Documento>
      <SharedBottomSheetComponent
        ref={sheetRef}
        maxHeight={0.9}
        component={SharedWebviewFormData}
        canScroll={false}
        componentProps={form}
      />
    </ScreenFrame>
  );
}

/**
 * `onPress` is left out for a document that can't be opened.
 */
interface DocumentoProps {
  titulo: string;
  onPress?: () => void;
  children: ReactNode;
}

/**
 * The title stands outside the pressable container and is marked as a header, so a screen reader
 * can jump from one document to the next.
 */
const Documento = ({titulo, onPress, children}: DocumentoProps) => (
  <View style={styles.documento}>
    <SharedTextoBody1Component accessibilityRole="header" style={styles.titulo}>
      {titulo}
    </SharedTextoBody1Component>
    <SharedContainerListagemComponent borderColor={Colors.cello} onPress={onPress}>
      {children}
    </SharedContainerListagemComponent>
  </View>
);

/**
 * Label and value are nested in one text, so that a long value wraps like a sentence and just the
 * label is bold. `valor` may be a number, such as a year, and is turned into text.
 */
const Linha = ({rotulo, valor}: {rotulo: string; valor: string | number}) => (
  <SharedTextoBody1Component>
    <SharedTextoBody1Component style={styles.titulo}>{`${rotulo}: `}</SharedTextoBody1Component>
    {String(valor)}
  </SharedTextoBody1Component>
);

const styles = StyleSheet.create({
  documento: {gap: 8, marginBottom: 6},
  titulo: {fontWeight: 'bold'},
  aviso: {marginBottom: 16},
});
