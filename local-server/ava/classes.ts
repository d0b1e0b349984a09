import type {Answers} from '../call.ts';

export default {
  /** The player fills in what stands in brackets. */
  getTemplateLinksAulasConceituais: ({origin, params: {idAula, nmArquivo}}) => {
    const videos = `${origin}/webclass-files/conceituais`;
    return [
      {
        dsLink: `${videos}/video/${idAula}/${nmArquivo}`,
        dsLinkBackup: `${videos}/reserva/${idAula}/${nmArquivo}`,
      },
    ];
  },
} satisfies Answers<'AvaApi'>;
