/*
 * Shows up to two shortcuts, for automatic Pix and for the recurring credit card. Each needs its
 * service flag and a positive answer of its own: `pix` for the first, `rotas` for the second.
 * While the services or that answer are loading, the button is laid out but invisible, and
 * afterwards it either appears or is removed.
 */
import type {ReactElement} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {usaRotasLormi} from '@/api/kestraboni/rotasLormi';
import {useLoad} from '@/core/hooks/useLoad';
import {navigate} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {ControleServicoFlags} from '@/shared/access/ControleServicoFlags';
import {useServicos} from '@/shared/access/useServicos';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {SvgComponent} from '../pix/SimboloPix';
import {useKestraboniService} from '../public/useKestraboniService';

interface AtalhosProps {
  flCarregandoServicos: boolean;
}

/** A button that may still appear has its place kept free, so that the charges below don't move then. */
export function AtalhosFinanceiro({flCarregandoServicos}: AtalhosProps) {
  const {cdUsuario} = useGlobalContextService();
  const {isActive} = useServicos();
  const {consultarFlagPixAutomatico} = useKestraboniService();
  const flPix = isActive(ControleServicoFlags.financeiroPixAutomatico);
  const rotas = useLoad(async () => ({ok: true, data: await usaRotasLormi()}));
  // The key joins both values that the loader reads: when the flag turns on for user 5, `5 false`
  // becomes `5 true`.
  const pix = useLoad(
    async () => {
      // An answer without data counts as a success, and the button stays hidden because `valid`
      // isn't true.
      if (!cdUsuario || !flPix) return {ok: true};
      // The result is dropped; the wait only makes the Pix request start after this call has
      // finished.
      await usaRotasLormi();
      return consultarFlagPixAutomatico(cdUsuario);
    },
    {key: `${cdUsuario} ${flPix}`},
  );
  const flCartao = isActive(ControleServicoFlags.financeiroCartaoRecorrente);
  const flPixEsperando = flCarregandoServicos || pix.flFetching;
  const flCartaoEsperando = flCarregandoServicos || rotas.flFetching;
  // While waiting, the flag alone is enough to hold the place. Afterwards `valid` must be exactly
  // true, so an answer without it removes the button.
  const flMostrarPix = flPix && (flPixEsperando || pix.data?.valid === true);
  const flMostrarCartao = flCartao && (flCartaoEsperando || rotas.data === true);
  // An empty row would still take up its bottom margin of 20.
  if (!flMostrarPix && !flMostrarCartao) return null;
  return (
    <View style={styles.atalhos}>
      {flMostrarPix && (
        <Atalho
          flEsperando={flPixEsperando}
          rotulo={'Pix\nAutomático'}
          icone={<SvgComponent width={28} height={28} />}
          onPress={() => navigate('FinanceiroGerenciamentoPixAutomaticoScreen')}
        />
      )}
      {flMostrarCartao && (
        <Atalho
          flEsperando={flCartaoEsperando}
          rotulo={'Cartão de Crédito\nRecorrente'}
          icone={<SharedIconComponent name="credit-card" size={28} color={Colors.cello} />}
          onPress={() => navigate('FinanceiroGerenciamentoCartaoRecorrenteScreen')}
        />
      )}
    </View>
  );
}

interface Props {
  flEsperando: boolean;
  rotulo: string;
  icone: ReactElement;
  onPress: () => void;
}

/**
 * Zero opacity keeps the button's size but wouldn't stop a tap, so waiting also disables it and
 * hides it from screen readers.
 */
const Atalho = ({flEsperando, rotulo, icone, onPress}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-hidden={flEsperando}
    disabled={flEsperando}
    style={[styles.atalho, flEsperando && styles.invisivel]}
    onPress={onPress}>
    <View style={styles.icone}>{icone}</View>
    <SharedTextoCaptionComponent textAlign="center">{rotulo}</SharedTextoCaptionComponent>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  atalhos: {flexDirection: 'row', gap: 20, marginBottom: 20},
  atalho: {alignItems: 'center', gap: 4},
  invisivel: {opacity: 0},
  icone: {
    width: 56,
    height: 56,
    borderRadius: 28,
    borderWidth: 1,
    borderColor: Colors.frost,
    backgroundColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
