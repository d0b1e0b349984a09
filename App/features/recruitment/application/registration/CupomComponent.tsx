/*
 * Lets the applicant type a coupon, apply it and remove it again, with one button for both
 * actions. The state lives in `cadastro`: `useCupom` writes it, and the selectors here turn it
 * into the label, the locks and the messages. A refused coupon gets a plain message, whereas a
 * failed lookup offers another try through the same `onAplicarCupom`.
 */
import {StyleSheet, View} from 'react-native';

import {Appeared} from '@/core/touch/Appeared';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {useCadastro, type ValorDoCadastro} from './Cadastro';
import {CampoDoCadastro} from './CampoDoCadastro';
import {TentarNovamente} from './TentarNovamente';
import type {useCupom} from './useCupom';

interface Props extends ReturnType<typeof useCupom> {
  cadastro: ValorDoCadastro;
  /**
   * True while the registration is being sent. It locks the field and the button and hides the
   * retry link, so the coupon can't change under a request that is already out.
   */
  flTravado: boolean;
}

export function CupomComponent({cadastro, flTravado, flInserindoCupom, onDigitar, onAplicarCupom}: Props) {
  // Once there is coupon data, the field is locked and the button reads "remover", so another code
  // can be typed after removal. The changed key also remounts `Appeared`.
  const aplicado = useCadastro(cadastro, ({dadosCupom}) => dadosCupom);
  const flInvalido = useCadastro(cadastro, ({flCupomInvalido}) => flCupomInvalido);
  const hasFailed = useCadastro(cadastro, ({flCupomFalhou}) => flCupomFalhou);
  // An applied coupon keeps its text, so this stays true and the button remains enabled for
  // removing it.
  const flDigitado = useCadastro(cadastro, ({cupom}) => cupom !== '');
  return (
    <View>
      <SharedTextoBody1Component>Caso possua cupom de desconto, insira aqui:</SharedTextoBody1Component>
      <View style={styles.linha}>
        <View style={styles.campo}>
          <CampoDoCadastro
            cadastro={cadastro}
            campo="cupom"
            rotulo="Cupom"
            placeholder="Cupom"
            onMudar={onDigitar}
            autoCapitalize="characters"
            disabled={flTravado || flInserindoCupom || Boolean(aplicado)}
          />
        </View>
        <SharedButtonComponent
          mode="text"
          loading={flInserindoCupom}
          disabled={flTravado || flInserindoCupom || !flDigitado}
          onPress={onAplicarCupom}>
          {aplicado ? 'remover' : 'aplicar'}
        </SharedButtonComponent>
        <Appeared key={aplicado ? 'remover' : 'aplicar'} />
      </View>
      {flInvalido && (
        <SharedTextoBody1Component accessibilityLiveRegion="polite" cor={Colors.redRibbon}>
          cupom inválido
        </SharedTextoBody1Component>
      )}
      {hasFailed && !flTravado && (
        <TentarNovamente texto="não conseguimos consultar o cupom," onPress={onAplicarCupom} />
      )}
      {aplicado?.cuponagemAcao?.dsInformacao && (
        <SharedTextoBody1Component accessibilityLiveRegion="polite" cor={Colors.green}>
          {aplicado.cuponagemAcao.dsInformacao}
        </SharedTextoBody1Component>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 8},
  campo: {flex: 1},
});
