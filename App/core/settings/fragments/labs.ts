import {outside, text, university} from '../field.ts';

const secret = (local: string) => text(local, /^[A-Za-z\d]{32}$/);

export const labs = {
  lancadorLabVirtualURL: outside('/ualabs/launcher.php'),
  /** These keys sign the start of an experiment. They are never part of a request. */
  segredoLabVirtualEad: secret('LocalEad0LocalEad1LocalEad2Local'),
  segredoLabVirtualPresencial: secret('LocalPre0LocalPre1LocalPre2Local'),
  segredoLabVirtualProfissionalizante: secret('LocalPro0LocalPro1LocalPro2Local'),
  segredoLabVirtualTecnico: secret('LocalTec0LocalTec1LocalTec2Local'),
  hostNorvelWeb: text('web.norvel.example', /^[\w.-]+$/),
  /** Also has the pages of two virtual labs. */
  livroDigitalURL: university('/livro-digital'),
  menuLabFarmaciaURL: outside('/mdd-farmacia'),
  regulamentoCartaviaURL: university('/static/documentos/cartavia/REG1.99-CARTAVIA.pdf'),
};
