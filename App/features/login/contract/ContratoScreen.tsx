/*
 * Loads the student's contract, offers it for download and sends the acceptance. Mounting requests
 * the contract and builds the link, which serves both the download and the acceptance. Once the
 * acceptance is answered, a saved one also deletes the access rule, and the app restarts at
 * SplashScreen whether or not it was saved. That last part is skipped if the session has changed
 * meanwhile.
 */
import {avaApi} from '@/api/ava/AvaApi';
import type {Contrato} from '@/api/ava/servicosTypes';
import {mainApi} from '@/api/main/MainApi';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {path, raw} from '@/core/http/path';
import {reset} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {captureSession} from '@/core/session/captureSession';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {Base64Util} from '@/core/texts/Base64Util';
import type {AuthState} from '@/navigation/SharedWrapperReduxComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {BaseComponent} from '@/shared/screens/BaseComponent';
import {registrarRegra} from '../rules/registrarRegra';
import {AceiteContratoComponent} from './AceiteContratoComponent';
import {requestContrato} from './contratoSlice';

interface State {
  /**
   * False until a contract has arrived. Until then render shows the activity indicator, and it
   * stays there if the request fails or brings no contract.
   */
  contrato: Contrato | false;
  link: string;
  termos: boolean;
  flEnviando: boolean;
}

type Props = ScreenProps<'ContratoScreen'> & AuthState;

/**
 * This is a complete URL and so goes in as raw, unlike the student and contract ids, which are
 * values within the query.
 */
const sistemas = raw(EnvironmentConfig.baseSistemasEadURL);

export default class ContratoScreen extends BaseComponent<Props, State> {
  constructor(props: Props) {
    super(props);
    // The spread keeps the state of BaseComponent, such as idsItensClicado, which render needs.
    this.state = {...this.state, contrato: false, link: '', termos: false, flEnviando: false};
  }

  async componentDidMount() {
    void registrarRegra('AVANCOU');
    const pedido = await requestContrato();
    if (pedido.outcome !== 'ok' || !pedido.state.response) return;
    const contrato = pedido.state.response;
    // Base64 text may end in "=", which reaches the link as %3D.
    const ra = Base64Util.encode(this.props.authState.userDetail?.cdUsuario ?? '');
    this.setState({
      contrato,
      link: path`${sistemas}/contrato/ava.php?ra=${ra}&id=${contrato.ID_CONTRATO}`.text,
    });
  }

  /**
   * The contract's id marks the running download: render looks for it in idsItensClicado to
   * disable the button.
   */
  baixar = (idContrato: Contrato['ID_CONTRATO']) => {
    this.adicionarItemClicado(idContrato);
    void this.download(this.state.link, 'pdf', undefined, undefined, idContrato);
  };

  voltar = () => {
    void registrarRegra('VOLTOU');
    this.props.navigation.goBack();
  };

  aceitar = async ({ID_CONTRATO, ANO, PERIODO, CURSO}: Contrato) => {
    // Captured before the request. If another session has begun when the answer comes, neither the
    // deletion nor the reset may touch it.
    const isCurrent = captureSession();
    // Set before the request goes out, so that the button is already disabled while it runs.
    this.setState({flEnviando: true});
    void registrarRegra('ACEITOU');
    const {ok} = await avaApi().postContrato({
      id_contrato: ID_CONTRATO,
      ano: ANO,
      periodo: PERIODO,
      curso: CURSO,
      dir_imagem: this.state.link,
      aceito: 'S',
    });
    if (!isCurrent()) return;
    // Deletes the access rule that asks for the contract, so the acceptance must be saved first.
    if (ok) void mainApi().deleteContrato().then(announceSave);
    // A student who has gone back during the request isn't pulled away from the screen they are on
    // now.
    if (this.props.navigation.isFocused()) reset('SplashScreen');
  };

  render() {
    const {contrato, termos, flEnviando, idsItensClicado} = this.state;
    if (!contrato) return <SharedActivityIndicatorComponent />;
    return (
      <>
        {this.generateModal()}
        <AceiteContratoComponent
          flBaixando={idsItensClicado.includes(contrato.ID_CONTRATO)}
          flAceito={termos}
          flEnviando={flEnviando}
          onVoltar={this.voltar}
          onBaixar={() => this.baixar(contrato.ID_CONTRATO)}
          onTermosPress={() => this.setState({termos: !termos})}
          onAceitar={() => void this.aceitar(contrato)}
        />
      </>
    );
  }
}
