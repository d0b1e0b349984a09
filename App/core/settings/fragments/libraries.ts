import {outside, university} from '../field.ts';

export const libraries = {
  urlAtlasMicroscopia: outside('/parceiros/microscopia/Arquivo/ID/3323/menu/'),
  urlBibliotecaPearson: outside('/parceiros/pearson/login'),
  urlFormularioBibliotecaDigital: university('/site/ead/formulario/biblioteca-digital/'),
  /** In a release it ends in "/Home/Index", with the host name of the university's online site as `url`. */
  urlBibliotecaJaypee: outside('/parceiros/jaypee/Home/Index?url=online.norvel.example'),
  urlUptodate: outside('/parceiros/uptodate/online'),
  urlRevistaDosTribunais: outside('/parceiros/tribunais'),
  /** Contains the university's user name and password, so it must be kept secret. */
  urlPesquisaArtigos: outside(
    '/parceiros/artigos/login.aspx?authtype=uid&custid=local0&profile=ehost&groupid=main&user=norvel&password=local01234',
  ),
  /** `vsro` and `ws` tell the store that the student belongs to this university. */
  urlLojaMsdnaa: outside('/parceiros/msdnaa/WebStore/Welcome.aspx?vsro=8&ws=norvel'),
  urlManualMsdnaa: university('/sistemas/msdnaa/manual'),
  /** The app adds the number of the journal as `punumber`. */
  urlRevistasIeee: outside('/parceiros/ieee/xpl/RecentIssue.jsp'),
};
