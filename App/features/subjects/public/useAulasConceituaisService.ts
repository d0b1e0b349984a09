import {avaApi} from '@/api/ava/AvaApi';
import type {TemplateLink} from '@/api/ava/servicosTypes';
import {mainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';
import type {Codigo} from '@/api/types';
import {operations} from '@/core/hooks/operations';

/**
 * The placeholders in a link template. The player builds the address of a class's video by putting the class's code
 * and the file name in their places.
 */
export const LACUNAS = ['[ID_AULA]', '[NM_ARQUIVO]'] as const;

/** Whether the list contains a link template with an address. Without one no class can be played. */
export const temTemplate = (templates: TemplateLink[] | null | undefined): templates is TemplateLink[] =>
  Boolean(templates?.[0]?.dsLink);

export const useAulasConceituaisService = once(() => {
  const ava = avaApi();
  const {postAulasConceituaisVisualizado} = mainApi();
  return {
    /**
     * Loads the link templates. If the page of a subject and a list of its classes ask at the same time, they share
     * one request.
     */
    buscarTemplateLinksAulasConceituais: (idAula: string, nmArquivo: string) =>
      operations.join(`links da aula ${idAula} ${nmArquivo}`, () =>
        ava.getTemplateLinksAulasConceituais(idAula, nmArquivo),
      ),
    marcarAulaComoVisualizado: (cdUsuario: string, idAula: Codigo) =>
      postAulasConceituaisVisualizado({cdUsuario, idAvaDownloadArquivo: idAula}),
  };
});
