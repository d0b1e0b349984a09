import {useCallback, useMemo, useRef, useState} from 'react';

import type {TemplateLink} from '@/api/ava/servicosTypes';
import type {Codigo} from '@/api/types';
import {useLoad} from '@/core/hooks/useLoad';
import {isSameId} from '@/core/texts/isSameId';
import {useAcessoAoPlayer} from '@/features/player/public/WrapperAssistirAulaContext';
import {LACUNAS, temTemplate, useAulasConceituaisService} from '../public/useAulasConceituaisService';
import {type AulaVista, useAulasVistas} from '../public/useAulasVistas';
import {useDisciplinaService} from '../public/useDisciplinaService';
import type {LinhaAula} from './LinhaAula';
import type {ListaDeAulas} from './listas';

/** The university doesn't know yet that the student has watched the classes in `vistas`. */
const comVistas = (linhas: LinhaAula[] = [], vistas: AulaVista[]): LinhaAula[] =>
  linhas.map(linha => {
    const flVista = vistas.some(
      ({cdTipo, cdAula}) => cdTipo === linha.dados.cdTipo && isSameId(cdAula, linha.cdAula),
    );
    return flVista ? {...linha, flVisualizada: true} : linha;
  });

export function useAulas(lista: ListaDeAulas, cdShortname = '') {
  const servico = useDisciplinaService();
  const {buscarTemplateLinksAulasConceituais} = useAulasConceituaisService();
  const {reenviarVistas} = useAulasVistas();
  const {lerEstadoPlayer} = useAcessoAoPlayer();
  const templateDaPagina = () => lerEstadoPlayer().templateUrlAulasConceituais;
  const templateDaLista = useRef<TemplateLink[]>(undefined);

  const carga = useLoad(
    async () => {
      const [vistas, answer] = await Promise.all([reenviarVistas(), lista.buscar(servico, cdShortname)]);
      const aulas = answer.ok ? {...answer, data: comVistas(answer.data, vistas)} : answer;
      if (!aulas.ok || !lista.flTemplates || temTemplate(templateDaPagina())) return aulas;
      const templates = await buscarTemplateLinksAulasConceituais(...LACUNAS);
      // Without a link template no class can be played.
      if (!templates.ok || !temTemplate(templates.data)) return {ok: false};
      templateDaLista.current = templates.data;
      return aulas;
    },
    {key: cdShortname},
  );

  const [vistas, setVistas] = useState<{de?: LinhaAula[]; aulas: Codigo[]}>({aulas: []});
  const {data} = carga;
  // Only until the next load, which marks the watched classes itself.
  const marcarVista = useCallback(
    (cdAula: Codigo) =>
      setVistas(antes => ({de: data, aulas: [...(antes.de === data ? antes.aulas : []), cdAula]})),
    [data],
  );
  const linhas = useMemo(
    () =>
      vistas.de === data
        ? data?.map(linha => (vistas.aulas.includes(linha.cdAula) ? {...linha, flVisualizada: true} : linha))
        : data,
    [data, vistas],
  );

  return {
    carga: {...carga, data: linhas},
    marcarVista,
    buscarTemplates: () => {
      if (!lista.flTemplates) return undefined;
      return temTemplate(templateDaPagina()) ? templateDaPagina() : templateDaLista.current;
    },
  };
}
