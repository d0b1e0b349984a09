import type {Answers} from '../call.ts';

export default {
  /**
   * Gives the address pattern of class videos. The app sends placeholders such as "[ID_AULA]" in place of the class
   * and the file, and later replaces them in the answer with the values of the class that it plays.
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
