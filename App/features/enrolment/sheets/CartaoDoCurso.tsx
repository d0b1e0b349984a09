/*
 * Draws the card with the course's name, its fees, some facts as rows of label and value, and two
 * buttons. `CartaoDoCurso` builds the rows and passes the price on to `Mensalidades`, which sets
 * the first fee beside the later ones. Neither keeps state: the data and the three actions come in
 * as props.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {PainelInformacoesCurso, PoloCaptacao, PrecoCursoPolo} from '@/api/gateway/captacaoTypes';
import {formatarCep} from '@/core/texts/documents';
import {joinPresent} from '@/core/texts/joinPresent';
import {sentenceCase} from '@/core/texts/names';
import {demaisMensalidades, isComDesconto, primeiraMensalidade} from '@/features/recruitment/public/curso';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {useTemaService} from '@/theme/useTemaService';

/**
 * The sheet spreads its whole hook state into these props, so the optional data and the handlers
 * must keep the names that the hook returns.
 */
interface Props {
  inscricao: InscricaoCaptacao;
  meuCurso: PainelInformacoesCurso;
  precoCursoPolo?: PrecoCursoPolo;
  /**
   * While this is undefined, the address row is left out and the other rows still show.
   */
  polo?: PoloCaptacao;
  onComoChegarClick: () => void;
  onDuvidasPress: () => void;
  onInformacoesDescontoPress: () => void;
}

/**
 * Replaces each plain space with a no-break space, so a price can't be split between two lines:
 * `Por 10*` becomes one unbreakable piece.
 */
const semQuebra = (valor: string) => valor.replaceAll(' ', '\u00a0');

/**
 * The inner join puts commas between street, number and district, and the outer one sets the
 * postcode off with a dash, as in `Rua A, 10, Centro - ` followed by the formatted postcode. The
 * sentence case is applied last, to the whole text.
 */
const endereco = ({dsEndereco, nmNumero, nmBairro, cdCep}: PoloCaptacao) =>
  sentenceCase(joinPresent(' - ', joinPresent(', ', dsEndereco, nmNumero, nmBairro), formatarCep(cdCep)));

/**
 * `acoes` gathers whatever isn't named before it. Because of the spread in the sheet, that
 * includes other hook fields at run time, so pick handlers from it by name and don't spread it
 * into a child.
 */
export function CartaoDoCurso({inscricao, meuCurso, precoCursoPolo, polo, ...acoes}: Props) {
  const {colors} = useTemaService();
  // The labels also serve as React keys below, so no two rows may share one. Each label ends in a
  // space, which separates it from the value in the same line of text.
  const dados = [
    ['Polo: ', inscricao.nomePolo],
    ['Tipo de Formação: ', sentenceCase(inscricao.tpIngresso)],
    ['Duração: ', sentenceCase(meuCurso.dsDuracao)],
    ...(polo ? [['Endereço: ', endereco(polo)]] : []),
  ];
  return (
    <View style={[styles.cartao, {backgroundColor: colors.surface}]}>
      <SharedTextoH6Component accessibilityRole="header" textAlign="center" style={styles.negrito}>
        {sentenceCase(inscricao.nmCurso)}
      </SharedTextoH6Component>
      <Mensalidades preco={precoCursoPolo} onInformacoes={acoes.onInformacoesDescontoPress} />
      <SharedSeparatorComponent marginVertical={0} />
      {dados.map(([rotulo, valor]) => (
        <SharedTextoBody1Component key={rotulo}>
          <SharedTextoBody1Component style={styles.negrito}>{rotulo}</SharedTextoBody1Component>
          {valor}
        </SharedTextoBody1Component>
      ))}
      <SharedSeparatorComponent marginVertical={0} />
      <View style={styles.acoes}>
        <SharedButtonComponent mode="text" icon="map-marker" onPress={acoes.onComoChegarClick}>
          Como chegar?
        </SharedButtonComponent>
        <SharedButtonComponent mode="text" icon="whatsapp" onPress={acoes.onDuvidasPress}>
          Dúvidas?
        </SharedButtonComponent>
      </View>
    </View>
  );
}

/**
 * Puts the first fee in one column and the later fees in a second one, which is dropped if
 * `demaisMensalidades` returns nothing. With a discount the second column shows the old price
 * struck through, then the new one; otherwise it shows just the `Por` price.
 */
function Mensalidades({preco, onInformacoes}: {preco?: PrecoCursoPolo; onInformacoes: () => void}) {
  const {colors} = useTemaService();
  const demais = demaisMensalidades(preco);
  // One flag governs the struck price, the asterisk after the later fees and the information
  // button, so the asterisk there comes together with the button that explains it.
  const flDesconto = isComDesconto(preco);
  return (
    <View style={styles.mensalidades}>
      <View style={styles.coluna}>
        <SharedTextoBody1Component>1° Mensalidade*</SharedTextoBody1Component>
        <SharedTextoH6Component style={styles.negrito}>{primeiraMensalidade(preco)}</SharedTextoH6Component>
      </View>
      {demais && (
        <View style={[styles.coluna, styles.larga]}>
          <SharedTextoBody1Component>Demais mensalidades</SharedTextoBody1Component>
          <View style={styles.demais}>
            <SharedTextoBody1Component style={styles.texto}>
              {flDesconto ? (
                <>
                  De{' '}
                  <SharedTextoBody1Component style={styles.riscado}>
                    {semQuebra(demais.de ?? '')}
                  </SharedTextoBody1Component>
                  <SharedTextoH6Component style={styles.negrito}>
                    {' '}
                    {semQuebra(`Por ${demais.por}*`)}
                  </SharedTextoH6Component>
                </>
              ) : (
                `Por ${demais.por}`
              )}
            </SharedTextoBody1Component>
            {flDesconto && (
              <IconButton
                icon="alert-circle-outline"
                iconColor={colors.onSurface}
                accessibilityLabel="Informações sobre o desconto"
                style={styles.informacoes}
                onPress={onInformacoes}
              />
            )}
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * `larga` asks for a width of 180 and grows from there; if that doesn't fit beside the first fee,
 * the wrapping row moves it to the next line. `texto` may shrink, so a long price wraps within its
 * row and leaves room for the information button.
 */
const styles = StyleSheet.create({
  cartao: {borderRadius: 10, padding: 16, gap: 12, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)'},
  negrito: {fontWeight: 'bold'},
  mensalidades: {flexDirection: 'row', flexWrap: 'wrap', gap: 16},
  coluna: {flexShrink: 1, gap: 4},
  larga: {flexGrow: 1, flexBasis: 180},
  demais: {flexDirection: 'row', alignItems: 'center'},
  texto: {flexShrink: 1},
  riscado: {textDecorationLine: 'line-through'},
  informacoes: {margin: 0},
  acoes: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly'},
});
