import {AvaApi} from '../../../api/ava/AvaApi';
import type {TemplateLink} from '../../../api/ava/servicosTypes';
import {useMainApi} from '../../../api/main/MainApi';
import {once} from '../../../api/once';
import type {Codigo} from '../../../api/types';
import {operations} from '../../../core/hooks/operations';

/** Placeholders in the link templates. The player replaces them with the class's code and the file name. */
export const LACUNAS = ['[ID_AULA]', '[NM_ARQUIVO]'] as const;

/** Whether classes can be played by these templates. */
export const temTemplate = (templates: TemplateLink[] | null | undefined): templates is TemplateLink[] =>
  Boolean(templates?.[0]?.dsLink);

export const useAulasConceituaisService = once(() => {
  const ava = AvaApi.create();
  const {postAulasConceituaisVisualizado} = useMainApi();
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
