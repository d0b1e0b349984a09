import {outside, text, university} from '../field.ts';

const secret = (local: string) => text(local, /^[A-Za-z\d]{32}$/);

/** The addresses and keys of the virtual labs and of similar practice environments. */
export const labs = {
  /** The page of the labs' provider that starts an experiment. */
  lancadorLabVirtualURL: outside('/ualabs/launcher.php'),
  /**
   * The keys with which the app signs the start of an experiment, one for each kind of course. They are never part of
   * a request.
   */
  segredoLabVirtualEad: secret('LocalEad0LocalEad1LocalEad2Local'),
  segredoLabVirtualPresencial: secret('LocalPre0LocalPre1LocalPre2Local'),
  segredoLabVirtualProfissionalizante: secret('LocalPro0LocalPro1LocalPro2Local'),
  segredoLabVirtualTecnico: secret('LocalTec0LocalTec1LocalTec2Local'),
  /** The host name of the app's web version. */
  hostNorvelWeb: text('web.norvel.example', /^[\w.-]+$/),
  /** The site of the digital books. Two of the virtual labs are pages of this site, too. */
  livroDigitalURL: university('/livro-digital'),
  /** The page that lists the labs for pharmacy and biomedicine. */
  menuLabFarmaciaURL: outside('/mdd-farmacia'),
  /** The rules of the programme "Cartavia" for study material, as a PDF file. */
  regulamentoCartaviaURL: university('/static/documentos/cartavia/REG1.99-CARTAVIA.pdf'),
};
