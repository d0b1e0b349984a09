import {avaApi} from '@/api/ava/AvaApi';
import type {TemplateLink} from '@/api/ava/servicosTypes';
import {mainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';
import type {Codigo} from '@/api/types';
import {operations} from '@/core/hooks/operations';

/** Requested in place of real values; the player fills them in for each class. */
export const LACUNAS = ['[ID_AULA]', '[NM_ARQUIVO]'] as const;

export const temTemplate = (templates: TemplateLink[] | null | undefined): templates is TemplateLink[] =>
  Boolean(templates?.[0]?.dsLink);

export const useAulasConceituaisService = once(() => {
  const ava = avaApi();
  const {postAulasConceituaisVisualizado} = mainApi();
  return {
    // The page of a subject and its list of classes may ask for the templates at the same time.
    buscarTemplateLinksAulasConceituais: (idAula: string, nmArquivo: string) =>
      operations.join(`links da aula ${idAula} ${nmArquivo}`, () =>
        ava.getTemplateLinksAulasConceituais(idAula, nmArquivo),
      ),
    marcarAulaComoVisualizado: (cdUsuario: string, idAula: Codigo) =>
      postAulasConceituaisVisualizado({cdUsuario, idAvaDownloadArquivo: idAula}),
  };
});
