/*
 * Leads the student from loading the card through a notice to the card itself. The outer component
 * ties the inner one to the current user, and the inner one picks what to show from `lados`,
 * `flFetching` and `flExibir`. The card lies over the notice, and closing it leaves the whole
 * screen.
 */
import {useState} from 'react';

import {screenEvents} from '@/core/log/screenEvents';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedRetanguloPlaceHolderComponent} from '@/shared/lists/SharedRetanguloPlaceHolderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {AvisoDaCarteirinha} from './AvisoDaCarteirinha';
import {LadosDaCarteirinha} from './LadosDaCarteirinha';
import {useCarteirinha} from './useCarteirinha';

const {useLogOpening} = screenEvents('CarteirinhaScreen');

type Props = ScreenProps<'CarteirinhaScreen'>;

/** Without the `key` another student could show the previous one's card. */
export default function CarteirinhaScreen({navigation}: Props) {
  const {userDetail} = useGlobalContextService();
  const cdUsuario = userDetail?.cdUsuario;
  return <Carteirinha key={cdUsuario} cdUsuario={cdUsuario} onSair={() => navigation.goBack()} />;
}

/**
 * After loading, missing `lados` give a message with a retry, and present ones give the notice.
 * `onSair` goes to the card as `onFechar`, so the student doesn't land on the notice a second
 * time.
 */
function Carteirinha({cdUsuario, onSair}: {cdUsuario?: string; onSair: () => void}) {
  useLogOpening();
  const {lados, flFetching, recarregar} = useCarteirinha(cdUsuario);
  // Starts as false, so the notice comes before the card. A change of user remounts the component
  // and with it resets this.
  const [flExibir, setFlExibir] = useState(false);
  return (
    <ScreenFrame style={{justifyContent: flFetching ? 'flex-start' : 'center'}}>
      {flFetching && <SharedRetanguloPlaceHolderComponent />}
      {!flFetching && !lados && (
        <SemConteudoComponentRefresh
          icone="school"
          texto="Não foi possível carregar os dados da carteirinha ou você não possui carteirinha no momento"
          onRefresh={recarregar}
        />
      )}
      {!flFetching && lados && <AvisoDaCarteirinha onVer={() => setFlExibir(true)} />}
      {lados && flExibir && <LadosDaCarteirinha lados={lados} onFechar={onSair} />}
    </ScreenFrame>
  );
}
