import type {Answers} from '../call.ts';

export default {
  /** Where a class lies: the app puts the class and its file into the two placeholders. */
  getTemplateLinksAulasConceituais: ({origin}) => [
    {
      dsLink: `${origin}/files/conceituais/video/[ID_AULA]/[NM_ARQUIVO]`,
      dsLinkBackup: `${origin}/files/reserva/video/[ID_AULA]/[NM_ARQUIVO]`,
    },
  ],
} satisfies Answers<'AvaApi'>;
