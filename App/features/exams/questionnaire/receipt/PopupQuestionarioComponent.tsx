/*
 * Offers a menu behind a button with three dots, whose single entry makes the receipt. Pressing it
 * shows a message, loads the generator and passes it the questionnaire, the questions and the
 * user. `flAberto` decides whether the menu is there, and `flGerando` swaps the printer icon for a
 * spinner while the receipt is being made.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';

import type {Questao, Questionario} from '@/api/main/ensino/questionariosTypes';
import {useWait} from '@/core/hooks/useWait';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {BarButton} from '@/navigation/bar/BarButton';
import {BarMenuItem} from '@/navigation/bar/BarMenuItem';
import {BarMenuWindow} from '@/navigation/bar/BarMenuWindow';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {toast} from '@/shared/toasts/toast';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  questionario: Questionario;
  questoes: readonly Questao[];
}

const ESPERA = 1000;

/**
 * Defined outside the component, because a component created within it would be a new type on each
 * render, which React mounts afresh.
 */
const Ocupado = () => <SharedActivityIndicatorComponent style={styles.ocupado} />;

export function PopupQuestionarioComponent({questionario, questoes}: Props) {
  const {colors} = useTemaService();
  const {userDetail} = useGlobalContextService();
  const [flAberto, setAberto] = useState(false);
  const [flGerando, setGerando] = useState(false);
  const wait = useWait();

  // The import and the generating share one `try`, so a failure of either ends in the same message
  // and the spinner is still taken away afterwards.
  const onComprovantePress = async () => {
    toast?.show('Gerando comprovante, por favor, aguarde...');
    setGerando(true);
    try {
      // Loaded only when needed, because it contains the large library that draws formulas.
      const {gerarComprovante} = await import('./gerarComprovante');
      // The `await` keeps a rejection inside the `try` and the spinner in place until the work is
      // done. Without user details an empty object goes in.
      await gerarComprovante(questionario, questoes, userDetail ?? {});
    } catch {
      toast?.show('Não foi possível gerar o comprovante.');
    }
    // Runs after success and failure alike, since the `catch` doesn't throw the error on.
    setGerando(false);
  };

  return (
    <>
      <BarButton
        size={30}
        icon="dots-vertical"
        label="Mais opções"
        color={readableColor(Colors.cello, colors)}
        onPress={() => wait(ESPERA, () => setAberto(true))}
      />
      {flAberto && (
        <BarMenuWindow onFechar={() => setAberto(false)}>
          <BarMenuItem
            icon={flGerando ? Ocupado : 'printer'}
            title="Comprovante de finalização"
            onPress={() => void onComprovantePress()}
          />
        </BarMenuWindow>
      )}
    </>
  );
}

const styles = StyleSheet.create({ocupado: {width: 24, height: 24}});
