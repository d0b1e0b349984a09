/*
 * Lays out the labs screen: a card for each lab, and four bottom sheets for the atlases, the
 * experiments, the notice and the confirmation. The state hook supplies the data, the sheets' refs
 * and the handlers. A press on a card goes to onCardPress with the whole card, and choices made
 * inside a sheet come back through the handlers in its componentProps.
 */
import {Fragment} from 'react';

import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {LaboratoriosAvisoLabVirtualComponent} from './LaboratoriosAvisoLabVirtualComponent';
import {LaboratoriosCardComponent} from './LaboratoriosCardComponent';
import {LaboratoriosConfirmarAcessoExternoComponent} from './LaboratoriosConfirmarAcessoExternoComponent';
import {ListaDeAtlas} from './ListaDeAtlas';
import {ListaDeExperimentos} from './ListaDeExperimentos';
import {useLaboratoriosScreenState} from './useLaboratoriosScreenState';

/** A part of the window's height, so that the cards above the sheet stay visible. */
const ALTURA_DA_LISTA = 0.7;

export default function LaboratoriosScreen() {
  const {cargas, cards, listas, atlas, disciplinas, ...estado} = useLaboratoriosScreenState();
  // The sheets are always rendered, so these refs are attached before a press needs them.
  const {folhaAtlas, folhaExperimentos, folhaAviso, folhaConfirmacao} = estado;
  const {onCardPress, onAbrirAtlas, onAcessarExperimento, onConfirmarAcessoExterno} = estado;
  return (
    <ScreenFrame loads={cargas}>
      <SharedTituloTelaComponent
        dsTitulo="Laboratórios"
        dsSubtitulo="Acesse os laboratórios e ambientes práticos disponíveis para o seu curso."
      />
      {cards.map(card => {
        // Cards without a list of their own find nothing here and are always shown. If a list
        // failed to load, its disabled card gives way to the failure alone, since it would look as
        // if there were nothing to open. A card that is enabled in spite of the failure stays
        // below it.
        const lista = listas[card.id];
        return (
          <Fragment key={card.id}>
            {lista && <LoadFailure {...lista} />}
            {(card.flHabilitado || !lista?.load.hasFailed) && (
              <LaboratoriosCardComponent card={card} onPress={() => onCardPress(card)} />
            )}
          </Fragment>
        );
      })}
      <SharedBottomSheetComponent
        ref={folhaAtlas}
        component={ListaDeAtlas}
        componentProps={{atlas, onAbrirAtlas}}
        maxHeight={ALTURA_DA_LISTA}
      />
      <SharedBottomSheetComponent
        ref={folhaExperimentos}
        component={ListaDeExperimentos}
        componentProps={{disciplinas, onAcessarExperimento}}
        maxHeight={ALTURA_DA_LISTA}
      />
      <SharedBottomSheetComponent ref={folhaAviso} component={LaboratoriosAvisoLabVirtualComponent} />
      <SharedBottomSheetComponent
        ref={folhaConfirmacao}
        component={LaboratoriosConfirmarAcessoExternoComponent}
        componentProps={{onConfirmar: onConfirmarAcessoExterno}}
      />
    </ScreenFrame>
  );
}
