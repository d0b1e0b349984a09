import {MainApi, type MainApiClient} from '../../api/main/MainApi';
import {once} from '../../api/once';

/** The notices of a subject's board and of the home screen's. */
export class MuralAvisosService {
  private readonly api: MainApiClient = MainApi.create();

  buscarMuralAvisosDisciplinas = this.api.getMuralAvisosBannerPaginaDisciplina;
  buscarMuralAvisosCurso = this.api.getMuralAvisosPaginaInicial;
  buscarNovoMuralAvisosCurso = this.api.getNovoMuralAvisosPaginaInicial;
  /** The body is the picture's address. */
  buscarImagemPelaHash = (hash: string) => this.api.getArquivo(hash);
}

export const muralAvisosService = once(() => new MuralAvisosService());
