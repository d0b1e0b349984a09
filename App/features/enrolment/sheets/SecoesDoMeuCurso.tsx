/*
 * Shows the course's texts in three expandable sections, of which at most one is open.
 * `SecoesDoMeuCurso` holds the id of the open section and gives it to the accordion group, which
 * matches it against the id of each `Secao`. The sections themselves keep no state.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Divider, List} from 'react-native-paper';

import type {CoordenadorCurso, PainelInformacoesCurso} from '@/api/gateway/captacaoTypes';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  meuCurso: PainelInformacoesCurso;
  /**
   * If this is undefined or has no name, the first section shows the course text alone.
   */
  coordenador: CoordenadorCurso | undefined;
}

export function SecoesDoMeuCurso({meuCurso, coordenador}: Props) {
  // The first section starts open. A press on a closed section stores its id, and a press on the
  // open one stores `'-1'`, which no section uses, so everything closes: from `'1'`, pressing
  // `'2'` gives `'2'`, and pressing it again gives `'-1'`.
  const [aberta, setAberta] = useState<string | number>('1');
  return (
    <List.AccordionGroup
      expandedId={aberta}
      onAccordionPress={id => setAberta(antes => (antes === id ? '-1' : id))}>
      <Secao id="1" titulo="Sobre o curso">
        <HtmlView html={meuCurso.dsSobreCurso} />
        {coordenador?.nmCoordenador && (
          <SharedTextoBody1Component>
            <SharedTextoBody1Component style={styles.negrito}>Coordenador:</SharedTextoBody1Component>{' '}
            {coordenador.nmCoordenador}
          </SharedTextoBody1Component>
        )}
      </Secao>
      <Divider />
      <Secao id="2" titulo="Onde você pode trabalhar?">
        <HtmlView html={meuCurso.dsMercadoTrabalho} />
      </Secao>
      <Divider />
      <Secao id="3" titulo="Como é estudar na EAD?">
        <HtmlView html={meuCurso.dsComoEstudarDrovenalia} />
      </Secao>
    </List.AccordionGroup>
  );
}

/**
 * Has to be rendered inside `List.AccordionGroup`, from which Paper takes the open state for this
 * id. Paper colours an open accordion with `primary`, so that colour is replaced here to keep the
 * open section in the normal text colour.
 */
function Secao({id, titulo, children}: {id: string; titulo: string; children: ReactNode}) {
  const {colors} = useTemaService();
  return (
    <List.Accordion
      id={id}
      title={titulo}
      titleNumberOfLines={1}
      titleStyle={{color: colors.onSurface}}
      theme={{colors: {background: colors.background, primary: colors.onSurface}}}>
      <View style={styles.secao}>{children}</View>
    </List.Accordion>
  );
}

const styles = StyleSheet.create({
  secao: {paddingHorizontal: 16, paddingBottom: 16, gap: 8},
  negrito: {fontWeight: 'bold'},
});
