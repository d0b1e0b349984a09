import {mainApi, type MainApiClient} from '@/api/main/MainApi';
import {once} from '@/api/once';

/** Fetches the notices of the home screen and of the subjects. */
export class MuralAvisosService {
  private readonly api: MainApiClient = mainApi();

  buscarMuralAvisosDisciplinas = this.api.getMuralAvisosBannerPaginaDisciplina;
  buscarMuralAvisosCurso = this.api.getMuralAvisosPaginaInicial;
  buscarNovoMuralAvisosCurso = this.api.getNovoMuralAvisosPaginaInicial;
  /** The answer contains the address of the picture, not the picture itself. */
  buscarImagemPelaHash = (hash: string) => this.api.getArquivo(hash);
}

export const muralAvisosService = once(() => new MuralAvisosService());
