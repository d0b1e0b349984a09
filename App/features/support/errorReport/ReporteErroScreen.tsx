import {useLoad} from '../../../core/hooks/useLoad';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {useUsuarioService} from '../../../shared/access/useUsuarioService';
import {SharedFormularioPlaceholderComponent} from '../../../shared/lists/SharedFormularioPlaceholderComponent';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {FormularioEnvioComponent} from './FormularioEnvioComponent';

const {useAcessoTela} = eventosDaTela('ReporteErroScreen');

/** The form with which students report an error of the app to the university. */
export default function ReporteErroScreen() {
  useAcessoTela();
  const {buscarDadosCadastrais} = useUsuarioService();
  const {data, flFetching} = useLoad(buscarDadosCadastrais);
  return (
    <Tela>
      {flFetching ? (
        <SharedFormularioPlaceholderComponent />
      ) : (
        <>
          <SharedTituloTelaComponent
            dsTitulo="Teve problemas com nosso app?"
            dsSubtitulo="Informe-nos aqui o problema que encontrou na utilização exclusivamente do app."
          />
          <FormularioEnvioComponent dsEmailParam={data?.e_mail} />
        </>
      )}
    </Tela>
  );
}
