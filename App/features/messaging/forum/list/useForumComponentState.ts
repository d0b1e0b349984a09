/*
 * Loads the forums of the current subject with their topics, and opens the topic that the student
 * presses. Ordinary forums and the social room share this code: `flSalaDoCafe` chooses both the
 * category to request and the type to log.
 */
import type {Forum, Topico} from '@/api/main/forumTypes';
import {mainApi} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import {useLoad} from '@/core/hooks/useLoad';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import {useDisciplina} from '@/features/subjects/public/DisciplinaContext';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

const {logEvent, useLogOpening} = screenEvents('ForumComponent');

export function useForumComponentState(sheet: Partial<BottomSheetRef> | undefined, flSalaDoCafe: boolean) {
  const {cdShortname = ''} = useDisciplina();
  const {getForumList} = mainApi();
  const tipoConteudo = flSalaDoCafe ? 'SALA_CAFE' : 'FÓRUM';
  useLogOpening({tipoConteudo});

  const carga = useLoad(
    async () => {
      // Differs from `tipoConteudo` by the accent: the request takes `FORUM`, the log `FÓRUM`.
      const categorias = flSalaDoCafe ? 'SALA_CAFE' : 'FORUM';
      // A single page of up to 500 forums; no further page is requested.
      const answer = await getForumList({cdShortname, legenda: '', page: 1, offSet: 500, categorias});
      if (!answer.ok) return {ok: false};
      const foruns = recordsOf(answer.data?.listData);
      // Treats the topics inside each forum in the same way, on a copy of the forum, so the answer
      // itself isn't changed.
      return {ok: true, data: foruns.map(forum => ({...forum, topicoList: recordsOf(forum.topicoList)}))};
    },
    {key: cdShortname},
  );

  const onItemPress = (forum: Forum, topico: Topico) => {
    void logEvent('CLICOU', {
      tipoConteudo,
      conteudo: topico.id,
      shortname: cdShortname,
      itemTela: String(forum.id),
    });
    // Hands over the loaded objects themselves, since the topic screen reads forum and topic from
    // its route.
    navigate('ForumScreen', {forum, topico, cdShortname});
    // Does nothing when there is no sheet or it has no `close`.
    sheet?.close?.();
  };

  return {carga, onItemPress};
}
