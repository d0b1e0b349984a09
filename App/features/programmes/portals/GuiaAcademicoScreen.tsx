/*
 * Fetches the address of the student's guide, opens it and returns to HomeScreen. The screen
 * itself shows only a placeholder during the request, or the failure if no address came. The load
 * stores the address, an effect notices it, and abrir does the rest.
 */
import {useEffect} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {screenEvents} from '@/core/log/screenEvents';
import {reset} from '@/core/navigation/navigate';
import {links} from '@/core/platform/phone/links';
import {isText} from '@/core/texts/values';
import {SharedContainerPlaceHolderComponent} from '@/shared/lists/SharedContainerPlaceHolderComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';

const {useLogOpening} = screenEvents('GuiaAcademicoScreen');

export default function GuiaAcademicoScreen() {
  useLogOpening();
  const {buscaInstituicaoAlunoELinkGuia} = mainApi();
  // reset does not wait for links.open, so HomeScreen takes the place of this screen whether or
  // not the link opens.
  const abrir = useWhenOnTop((linkGuia: string) => {
    void links.open(linkGuia).then(flAberto => {
      if (!flAberto) console.log('Erro ao abrir o link:', linkGuia);
    });
    reset('HomeScreen');
  });
  const guia = useLoad(async () => {
    const answer = await buscaInstituicaoAlunoELinkGuia();
    const linkGuia = answer.ok && answer.data?.linkGuia;
    // An answer without a usable text is made a failed load, so that LoadFailure appears instead
    // of an attempt to open nothing.
    return isText(linkGuia) ? {ok: true, data: linkGuia} : {ok: false};
  });
  // Opening is a side effect and so must not happen during rendering. Before the address arrives
  // there is nothing to open; afterwards the effect repeats only if the address or abrir changes.
  useEffect(() => {
    if (guia.data) abrir(guia.data);
  }, [guia.data, abrir]);

  return (
    <ScreenFrame>
      {guia.flFetching && <SharedContainerPlaceHolderComponent height={200} borderRadius={10} />}
      <LoadFailure load={guia} defaultFailureText="Não foi possível carregar o conteúdo" />
    </ScreenFrame>
  );
}
