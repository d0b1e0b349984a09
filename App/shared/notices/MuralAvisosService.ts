/*
 * Gathers the requests for the notice boards of the disciplines and the home page behind one
 * service object.
 */
import {mainApi, type MainApiClient} from '@/api/main/MainApi';
import {once} from '@/api/once';

class MuralAvisosService {
  /**
   * Must stay the first field: initializers run from top to bottom, and the ones below read it.
   */
  private readonly api: MainApiClient = mainApi();

  buscarMuralAvisosDisciplinas = this.api.getMuralAvisosBannerPaginaDisciplina;
  buscarMuralAvisosCurso = this.api.getMuralAvisosPaginaInicial;
  buscarNovoMuralAvisosCurso = this.api.getNovoMuralAvisosPaginaInicial;
  /** The answer contains the picture's address, not the picture. */
  buscarImagemPelaHash = (hash: string) => this.api.getArquivo(hash);
}

export const muralAvisosService = once(() => new MuralAvisosService());
