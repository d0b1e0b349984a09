import {outside, university} from '../field.ts';

/** Libraries, journals and other sites that the app opens, but exchanges no data with. */
export const libraries = {
  urlAtlasMicroscopia: outside('/parceiros/microscopia/Arquivo/ID/3323/menu/'),
  urlBibliotecaPearson: outside('/parceiros/pearson/login'),
  urlFormularioBibliotecaDigital: university('/site/ead/formulario/biblioteca-digital/'),
  /** The real address ends in "/Home/Index" and has the university's online host as `url`. */
  urlBibliotecaJaypee: outside('/parceiros/jaypee/Home/Index?url=online.norvel.example'),
  urlUptodate: outside('/parceiros/uptodate/online'),
  urlRevistaDosTribunais: outside('/parceiros/tribunais'),
  /**
   * The search for articles and e-books. The address contains the university's user name and password, so it must be
   * kept secret.
   */
  urlPesquisaArtigos: outside(
    '/parceiros/artigos/login.aspx?authtype=uid&custid=local0&profile=ehost&groupid=main&user=norvel&password=local01234',
  ),
  /**
   * The store in which students get software licences. `vsro` and `ws` tell the store that the student belongs to
   * this university.
   */
  urlLojaMsdnaa: outside('/parceiros/msdnaa/WebStore/Welcome.aspx?vsro=8&ws=norvel'),
  urlManualMsdnaa: university('/sistemas/msdnaa/manual'),
  /** Recent issues of a journal of the IEEE, whose number follows as `punumber`. */
  urlRevistasIeee: outside('/parceiros/ieee/xpl/RecentIssue.jsp'),
};
