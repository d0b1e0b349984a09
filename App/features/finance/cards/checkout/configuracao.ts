/*
 * Builds the configuration of the payment form from an opened session and an amount. The card
 * rules in `CARTAO` go both into `card` and into `METODOS_DO_FORMULARIO`, which a caller passes in
 * only when it needs it. Other code takes its type from the return value, so a change of shape
 * here reaches `CheckoutProps` as well.
 */
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import type {SessaoAberta} from './sessao';

const PAIS = 'BR';
const CARTAO = {
  hasHolderName: true,
  holderNameRequired: true,
  billingAddressRequired: true,
  billingAddressMode: 'full',
  billingAddressAllowedCountries: [PAIS],
  showInstallmentAmounts: true,
};
/**
 * Colours of the input fields, the same for a new card and for a stored one.
 */
const CAMPOS = {
  base: {color: '#333333', backgroundColor: '#FFFFFF', borderRadius: 0},
  error: {color: '#F0213B', backgroundColor: '#FDECEE'},
};

/** For a form that charges an amount, not for one that only registers a card. */
export const METODOS_DO_FORMULARIO = {
  card: {
    ...CARTAO,
    brands: ['mc', 'visa', 'amex', 'hipercard', 'elo', 'maestro'],
    styles: CAMPOS,
  },
  storedCard: {styles: CAMPOS},
};

/**
 * `value` is in centavos, so 990 stands for R$ 9,90. A missing or empty `environment` becomes
 * 'test'.
 */
export const configuracaoCheckout = (
  {environment, sessionId, sessionData}: SessaoAberta,
  value: number,
  paymentMethodsConfiguration?: typeof METODOS_DO_FORMULARIO,
) => ({
  environment: environment || 'test',
  clientKey: EnvironmentConfig.adyenClientKey,
  analytics: {enabled: false},
  amount: {currency: 'BRL', value},
  session: {id: sessionId, sessionData},
  paymentMethodsConfiguration,
  locale: 'pt-BR',
  returnUrl: 'norvelapp://',
  countryCode: PAIS,
  showPayButton: true,
  card: {
    ...CARTAO,
    locale: 'pt-BR',
    enableStoreDetails: false,
    showPayButton: true,
    countryCode: PAIS,
    data: {billingAddress: {country: PAIS}},
  },
  dropin: {
    locale: 'pt-BR',
    showPayButton: true,
    instantPaymentTypes: ['scheme'],
    skipListWhenSinglePaymentMethod: true,
    showRemovePaymentMethodButton: false,
  },
});

export type ConfiguracaoCheckoutCartao = ReturnType<typeof configuracaoCheckout>;
