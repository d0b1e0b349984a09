import {outside, text, university} from '../field.ts';

const segredo = (local: string) => text(local, /^[A-Za-z\d]{32}$/);

/** The virtual labs, and the other practical environments beside them. */
export const labs = {
  /** Where the provider of the virtual labs starts an experiment. */
  lancadorLabVirtualURL: outside('/ualabs/launcher.php'),
  /** The keys that sign a launch, by kind of course: they are sent with no request. */
  segredoLabVirtualEad: segredo('LocalEad0LocalEad1LocalEad2Local'),
  segredoLabVirtualPresencial: segredo('LocalPre0LocalPre1LocalPre2Local'),
  segredoLabVirtualProfissionalizante: segredo('LocalPro0LocalPro1LocalPro2Local'),
  segredoLabVirtualTecnico: segredo('LocalTec0LocalTec1LocalTec2Local'),
  /** Name of the host of the app's web version. */
  hostNorvelWeb: text('web.norvel.example', /^[\w.-]+$/),
  /** The site of the digital books, which holds two web labs too. */
  livroDigitalURL: university('/livro-digital'),
  /** The menu of the pharmacy and biomedicine labs. */
  menuLabFarmaciaURL: outside('/mdd-farmacia'),
  /** The rules of the study-material programme, a PDF. */
  regulamentoCartaviaURL: university('/static/documentos/cartavia/REG1.99-CARTAVIA.pdf'),
};
