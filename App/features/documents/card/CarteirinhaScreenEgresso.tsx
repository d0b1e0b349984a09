/*
 * Lets a graduate issue a card on a web page shown in a bottom sheet. Pressing the button sets
 * `flEmitindo`, which shows the button as loading and starts a timer; when that ends, the button
 * is freed and the sheet opens. The page receives the user's code as the field `ra`.
 */
import {useEffect, useRef, useState} from 'react';

import {useOnTop} from '@/core/hooks/useOnTop';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {SharedWebviewFormData} from '@/shared/web/SharedWebviewFormData';

const PAGINA = `${EnvironmentConfig.sistemasDrovenalia}/lyceump/aonline/carteirinha/carteirinha_egresso.php`;
const ESPERA_MS = 1000;

export default function CarteirinhaScreenEgresso() {
  const {userDetail} = useGlobalContextService();
  const isOnTop = useOnTop();
  const folhaRef = useRef<BottomSheetRef>(null);
  const [flEmitindo, setFlEmitindo] = useState(false);

  // The cleanup stops the timer if the student leaves the screen within the second, so that
  // nothing is opened on an unmounted screen.
  useEffect(() => {
    if (!flEmitindo) return;
    const timer = setTimeout(() => {
      setFlEmitindo(false);
      // Another screen may have come to the front during the wait. The button is then freed all
      // the same, but the sheet stays closed.
      if (isOnTop()) folhaRef.current?.open();
    }, ESPERA_MS);
    return () => clearTimeout(timer);
  }, [flEmitindo, isOnTop]);

  return (
    <ScreenFrame>
      <SharedTituloTelaComponent dsTitulo="Carteirinha Egresso" dsSubtitulo="Emita aqui sua carteirinha!" />
      <SharedButtonComponent loading={flEmitindo} onPress={() => setFlEmitindo(true)}>
        Emitir
      </SharedButtonComponent>
      <SharedBottomSheetComponent
        ref={folhaRef}
        component={SharedWebviewFormData}
        canScroll={false}
        componentProps={{dsUrl: PAGINA, params: {ra: userDetail?.cdUsuario ?? ''}}}
      />
    </ScreenFrame>
  );
}
