import type {Answers} from '../call.ts';

export default {
  /**
   * Gives the address pattern of class videos. The app sends placeholders such as "[ID_AULA]" instead of real values
   * and gets them back within the address. It then replaces them by the values of the class that it plays.
   */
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
