/*
 * Loads the student's registration data and then shows the error report form with the e-mail from
 * it. The form waits for the load because it reads the address when it is mounted.
 */
import {useLoad} from '@/core/hooks/useLoad';
import {screenEvents} from '@/core/log/screenEvents';
import {useUsuarioService} from '@/shared/access/useUsuarioService';
import {SharedFormularioPlaceholderComponent} from '@/shared/lists/SharedFormularioPlaceholderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {FormularioEnvioComponent} from './FormularioEnvioComponent';

const {useLogOpening} = screenEvents('ReporteErroScreen');

export default function ReporteErroScreen() {
  useLogOpening();
  const {buscarDadosCadastrais} = useUsuarioService();
  // If the load fails, data has no address and the form opens with an empty e-mail. Another fetch
  // that sets flFetching would unmount the form, and what was typed would be lost.
  const {data, flFetching} = useLoad(buscarDadosCadastrais);
  return (
    <ScreenFrame>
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
    </ScreenFrame>
  );
}
