/*
 * Lists the student's certificates in two groups and opens the one that is pressed. Common
 * certificates open by address, through openAddress. The competency certificates go through
 * useTokenForm instead, whose form state feeds a web view in the bottom sheet. The load belongs to
 * the parent, and both groups use the same cards with a different press handler.
 */
import {path, raw} from '@/core/http/path';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useTokenForm} from '@/shared/access/useTokenForm';
import {CustomAccordionComponent} from '@/shared/accordions/CustomAccordionComponent';
import {openAddress} from '@/shared/files/openAddress';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import type {LoadState} from '@/shared/screens/LoadState';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedWebviewFormData} from '@/shared/web/SharedWebviewFormData';
import {BlocosCarregando} from '../BlocosCarregando';
import {CartaoCertificado} from './CartaoCertificado';
import type {Certificado} from './juntarCertificados';
import type {Certificados} from './useHorasProtocoladasState';

const {baseCertificadosURL, baseCertificadosHomologacaoURL, flProducao} = EnvironmentConfig;
/**
 * Both kinds of certificate share this folder; the competency page lies in a subfolder of it.
 */
const PASTA = raw('/lyceump/moodle/certificado');

export function MeusCertificadosComponent({certificados}: {certificados: LoadState<Certificados>}) {
  const {cdUsuario} = useGlobalContextService();
  const {sheetRef, form, open} = useTokenForm();

  const abrirComum = ({idCertificado}: Certificado) =>
    void openAddress(
      String(path`${raw(baseCertificadosURL)}${PASTA}/certificado.php?idCertificado=${idCertificado}`),
    );
  // This page expects a form with the student's token, so it opens in a sheet.
  const abrirCompetencia = ({idCertificado}: Certificado) => {
    const host = flProducao ? baseCertificadosURL : baseCertificadosHomologacaoURL;
    const dsUrl = path`${raw(host)}${PASTA}/enade/certificado.php?idCertificado=${idCertificado}`.text;
    // The form fields are built in a callback because the token is not known here; it is passed in
    // by open. The certificate id goes into both the address and the form.
    void open(dsUrl, token => ({idCertificado, token, cdUsuario}));
  };

  // The accordion and the thick separator appear only if there are competency certificates, so
  // that otherwise the common ones start without an empty heading. The sheet stays outside
  // LoadedContent, which keeps its ref independent of the state of the load.
  return (
    <>
      <LoadedContent
        load={certificados}
        placeholder={<BlocosCarregando />}
        defaultFailureText="Não foi possível carregar as informações de certificados."
        empty="Sem informações a serem exibidas.">
        {({comuns, competencias}) => (
          <>
            {competencias.length > 0 && (
              <>
                <CustomAccordionComponent
                  titulo="Certificados - Competências Profissionais"
                  expanded
                  isStatic
                  renderAccordionContent={() => (
                    <Cartoes certificados={competencias} onPress={abrirCompetencia} />
                  )}
                />
                <SharedSeparatorComponent borderBottomWidth={3} />
              </>
            )}
            <Cartoes certificados={comuns} onPress={abrirComum} />
          </>
        )}
      </LoadedContent>
      <SharedBottomSheetComponent
        ref={sheetRef}
        component={SharedWebviewFormData}
        canScroll={false}
        componentProps={form}
      />
    </>
  );
}

interface CartoesProps {
  certificados: Certificado[];
  onPress: (certificado: Certificado) => void;
}

/**
 * The key is the position, which is enough for cards without state of their own. The wrapper
 * passes the whole certificate to the handler, as the card's own onPress carries no argument.
 */
const Cartoes = ({certificados, onPress}: CartoesProps) =>
  certificados.map((certificado, posicao) => (
    <CartaoCertificado key={posicao} certificado={certificado} onPress={() => onPress(certificado)} />
  ));
