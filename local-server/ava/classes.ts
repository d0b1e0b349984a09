import type {Answers} from '../call.ts';

export default {
  /** The app sends placeholders such as "[ID_AULA]", and fills them in for each class. */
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
