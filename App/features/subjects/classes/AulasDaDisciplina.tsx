/*
 * Joins the parts of a class list: loading the classes, downloading their files and playing them.
 * It serves both the subject's page and the player, and differs by the given list and play
 * function. The hooks share that list and the subject's short name, and their busy states and
 * handlers end up in ListagemAulas.
 */
import {useContext} from 'react';

import type {TemplateLink} from '@/api/ava/servicosTypes';
import {screenEvents} from '@/core/log/screenEvents';
import type {ListagemDoPlayerProps} from '@/features/player/public/EstadoPlayerAula';
import {
  type BottomSheetContentProps,
  SharedBottomSheetComponent,
} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedOpcoesBottomSheetComponent} from '@/shared/sheets/SharedOpcoesBottomSheetComponent';
import {type DisciplinaAberta, DisciplinaContext} from '../public/DisciplinaContext';
import type {LinhaAula} from './LinhaAula';
import {ListagemAulas} from './ListagemAulas';
import type {ListaDeAulas} from './listas';
import {useAssistirAula} from './useAssistirAula';
import {useAulas} from './useAulas';
import {useBaixarAula} from './useBaixarAula';

/** The sheet on a subject's page and the class player each set only their own properties. */
export type PropsDaLista = Partial<BottomSheetContentProps & ListagemDoPlayerProps>;

/**
 * What a play function needs besides the class itself.
 */
export interface ContextoDaAula {
  disciplina: DisciplinaAberta;
  templateUrl?: TemplateLink[];
}

interface Props extends PropsDaLista {
  lista: ListaDeAulas;
  /** The class's button shows as busy until the returned promise settles. */
  tocar: (linha: LinhaAula, contexto: ContextoDaAula) => void | Promise<void>;
}

export function AulasDaDisciplina({lista, tocar, toastRef, reproduzindoAtual, ...props}: Props) {
  // Outside the subject's page the context is an empty list, so this is undefined and the subject
  // given as a property takes over. With neither, an empty object keeps the reads below from
  // failing.
  const [daPagina] = useContext(DisciplinaContext);
  const disciplina = daPagina ?? props.disciplina ?? {};
  const {cdShortname} = disciplina;
  // The log functions are made here and not at module level, because the screen code depends on
  // the list.
  screenEvents(lista.cdTela).useLogOpening();

  const {carga, marcarVista, buscarTemplates} = useAulas(lista, cdShortname);
  const {ocupados, onArquivoPress, escolhaRef, opcoes} = useBaixarAula(lista, cdShortname, toastRef);
  // The load's refresh and the marking of a watched class are passed in, so playing acts on the
  // same list that is shown. The link templates are read when a class is played, not when the list
  // is drawn.
  const {aulasOcupadas, assistir} = useAssistirAula(lista, cdShortname, {
    reler: carga.refresh,
    marcarVista,
    tocar: linha => tocar(linha, {disciplina, templateUrl: buscarTemplates()}),
  });

  // While a class plays the sheet with the download choices is left out.
  return (
    <>
      <ListagemAulas
        carga={carga}
        dsTitulo={lista.dsTitulo}
        dsVazio={lista.dsVazio}
        cdAulaReproduzindo={reproduzindoAtual?.id}
        arquivosOcupados={ocupados}
        aulasOcupadas={aulasOcupadas}
        onArquivoPress={onArquivoPress}
        onAssistirPress={assistir}
      />
      {!reproduzindoAtual && (
        <SharedBottomSheetComponent
          ref={escolhaRef}
          component={SharedOpcoesBottomSheetComponent}
          componentProps={{data: opcoes}}
        />
      )}
    </>
  );
}
