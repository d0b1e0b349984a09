import {outside, university} from '../field.ts';

/** Libraries, journals and other sites that the app only opens. */
export const libraries = {
  urlAtlasMicroscopia: outside('/parceiros/microscopia/Arquivo/ID/3323/menu/'),
  urlBibliotecaPearson: outside('/parceiros/pearson/login'),
  urlFormularioBibliotecaDigital: university('/site/ead/formulario/biblioteca-digital/'),
  /** "/Home/Index", with the university's online host as `url`. */
  urlBibliotecaJaypee: outside('/parceiros/jaypee/Home/Index?url=online.norvel.example'),
  urlUptodate: outside('/parceiros/uptodate/online'),
  urlRevistaDosTribunais: outside('/parceiros/tribunais'),
  /** Search for articles and e-books. It brings the university's shared user name and password: a secret. */
  urlPesquisaArtigos: outside(
    '/parceiros/artigos/login.aspx?authtype=uid&custid=local0&profile=ehost&groupid=main&user=norvel&password=local01234',
  ),
  /** The university's store, named by `vsro` and `ws`, with student licences for software. */
  urlLojaMsdnaa: outside('/parceiros/msdnaa/WebStore/Welcome.aspx?vsro=8&ws=norvel'),
  urlManualMsdnaa: university('/sistemas/msdnaa/manual'),
  /** Recent issues of a journal of the IEEE, whose number follows as `punumber`. */
  urlRevistasIeee: outside('/parceiros/ieee/xpl/RecentIssue.jsp'),
};
