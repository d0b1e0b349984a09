/*
 * Shows the NuPay logo, a fixed title marked as a header for screen readers, and a description
 * that the caller supplies, so that NuPay sheets can open alike.
 */
import {View} from 'react-native';

import {LogoNupay} from '@/Assets/Graphics/Images/financeiro/LogoNupay';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';

export const CabecalhoNuPay = ({descricao}: {descricao: string}) => (
  <View style={{gap: 8}}>
    <LogoNupay width={64} height={48} />
    <SharedTextoH6Component accessibilityRole="header">Pagar em 1 clique com NuPay</SharedTextoH6Component>
    <SharedTextoCaptionComponent>{descricao}</SharedTextoCaptionComponent>
  </View>
);
