/*
 * Shows a topic as one pressable row: its theme, then who posted it and when.
 */
import type {Topico} from '@/api/main/forumTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';

interface Props {
  topico: Topico;
  onPress: () => void;
}

/**
 * The caption needs the author's name; without it the date is left out too, since both share one
 * text. `Boolean` keeps an empty name from being rendered as a bare string, which React Native
 * accepts only inside a text component.
 */
export function LinhaTopico({topico: {dsTema, cdUsuario, dhInsert}, onPress}: Props) {
  return (
    <SharedContainerListagemComponent onPress={onPress} flExibirIconeTouch>
      <SharedTextoSpanComponent>{dsTema}</SharedTextoSpanComponent>
      {Boolean(cdUsuario?.nmUsuario) && (
        <SharedTextoCaptionComponent>
          {`Postado por ${cdUsuario?.nmUsuario} | ${dateUtil().ddmmyyhhmmss(dhInsert)}`}
        </SharedTextoCaptionComponent>
      )}
    </SharedContainerListagemComponent>
  );
}
