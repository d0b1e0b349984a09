/*
 * Shows how much of a requirement the student has met, as a sentence, a bar and a closing remark.
 * CartaoDoPasso composes the texts and hands them to MedidaDoPasso, which picks between failure,
 * loading and result. MedidaDoPasso and AcesseAqui are exported because CartaoExtensao combines
 * them with texts of its own.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ProgressBar} from 'react-native-paper';

import {percentage} from '@/core/texts/percentage';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {CartaoElevado} from './CartaoElevado';
import type {CargaInsistente} from './useCargaInsistente';
import {corDoValor, type Valor} from './valores';

interface Props {
  titulo: string;
  carga: CargaInsistente;
  valor: Valor;
  /** The end of the sentence that begins with "Você tem 40%". */
  frase: string;
  onAcessar: () => void;
}

/**
 * An undefined value reads as 0 in the sentence, but reaches situacaoDaCarga as undefined, so that
 * no remark claims the student has no hours.
 */
export const CartaoDoPasso = ({titulo, carga, valor, frase, onAcessar}: Props) => (
  <CartaoElevado titulo={titulo}>
    <MedidaDoPasso
      carga={carga}
      valor={valor}
      sentenca={`Você tem ${percentage(valor ?? 0)} ${frase}`}
      situacao={situacaoDaCarga(valor, frase)}
    />
    <AcesseAqui onPress={onAcessar} />
  </CartaoElevado>
);

/**
 * The remark exists for 0, for 100 and for what lies between: 40 gives the text for incomplete
 * hours, while undefined, a negative figure or 120 gives none.
 */
function situacaoDaCarga(valor: Valor, frase: string): string | undefined {
  if (valor === 100) return `Você completou a carga horária ${frase}.`;
  if (valor === 0) return `Você ainda não possui carga horária em ${frase}.`;
  return valor !== undefined && valor > 0 && valor < 100
    ? `Você não completou a carga horária de ${frase}.`
    : undefined;
}

interface MedidaProps {
  carga: CargaInsistente;
  valor: Valor;
  sentenca: string;
  situacao?: string;
  children?: ReactNode;
}

/**
 * Failure is tested before loading because useCargaInsistente keeps hasFailed true during a retry:
 * the message stays, and its button shows the progress. The children are drawn in all three
 * branches, so a link passed in them stays on the screen whatever the load does.
 */
export function MedidaDoPasso({carga, valor, sentenca, situacao, children}: MedidaProps) {
  if (carga.hasFailed)
    return (
      <>
        <SemConteudoComponentRefresh
          texto="Ocorreu um problema ao carregar os dados"
          buttonProps={{loading: carga.flFetching}}
          onRefresh={() => void carga.recarregar()}
        />
        {children}
      </>
    );
  // On a slow connection the student would read "0%".
  if (carga.flFetching)
    return (
      <>
        <SharedActivityIndicatorComponent />
        {children}
      </>
    );
  // The bar takes a share from 0 to 1, so 40 becomes 0.4 and 120 is cut to 1. An undefined value
  // leaves it empty, though corDoValor still gets the undefined and not a 0.
  return (
    <>
      <SharedTextoBody1Component>{sentenca}</SharedTextoBody1Component>
      <View style={styles.barra}>
        <ProgressBar
          aria-label={sentenca}
          progress={Math.min(Math.max((valor ?? 0) / 100, 0), 1)}
          color={corDoValor(valor)}
          style={styles.barra}
        />
      </View>
      {children}
      {situacao && <SharedTextoCaptionComponent textAlign="center">{situacao}</SharedTextoCaptionComponent>}
    </>
  );
}

export const AcesseAqui = ({onPress}: {onPress: () => void}) => (
  <SharedButtonComponent mode="text" onPress={onPress}>
    Acesse aqui
  </SharedButtonComponent>
);

const styles = StyleSheet.create({
  barra: {height: 8, borderRadius: 4},
});
